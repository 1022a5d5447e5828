/*
 * Holds the sheets with which a folder is shared: picking friends, the success message, and a
 * prompt that offers the link. Picked friends come back to handleInvite, which invites them one
 * after another and then opens the success sheet through the store. The prompt is separate from
 * this and ends in the share link instead.
 */
import { useNavigation } from '@react-navigation/native';

import { FeatureGroup, FeatureName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { sharefoldermodal } from '#/assets/images';
import { sendFolderInvitationToFriend } from '#/core/folders/folders';
import { CollaboratorRole } from '#/core/folders/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { usePreferences } from '#/features/accounts';
import {
  AddCollaborators,
  type CachedFriend,
  InviteSuccessModal,
  InviteSuccessModalType,
  ShareModal,
  SourceScreen,
  useShareModalSession,
} from '#/features/sharing';
import { useTranslation } from '#/i18n';

import type { OpenFolder } from '../stack/liveFolder';
import { roleIn } from '../view/displayMode';
import { useShareFolderLink } from './useShareFolderLink';

type Props = { folder: OpenFolder; userId: string; suggestsSharing: boolean };

/** Inviting friends to the folder, and the prompt that suggests sharing it, once. */
export function FolderSharingSheets({ folder, userId, suggestsSharing }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const shareLink = useShareFolderLink(folder);
  // Whether the prompt shows is left to this session. It gets the stored preference and also the
  // key of that preference, which must name the same field.
  const prompt = useShareModalSession({
    shouldShow: suggestsSharing,
    isPersistentlyHidden: usePreferences().userPreferences.hideFolderShareModal,
    currentUserId: userId,
    preferenceKey: 'hideFolderShareModal',
  });

  // The event is tracked before the role is looked at, so a viewer's refused attempt counts as
  // well. The refusal returns before anything is sent.
  async function handleInvite(friends: CachedFriend[]) {
    trackEvent('feature_used', {
      feature_name: FeatureName.FOLDER_INVITE_COLLABORATOR,
      feature_group: FeatureGroup.FOLDER_MANAGEMENT,
    });
    // Whoever is invited becomes an editor, so the back end would refuse.
    if (roleIn(folder, userId) === CollaboratorRole.VIEWER) {
      return eventBus.publish('SHOW_ALERT', {
        message: t('FolderActionsMenu.ViewersCannotInvite'),
      });
    }
    // One at a time, so a rejection ends the loop: with carl and dora picked and dora's request
    // failing, carl is invited, and neither the success sheet nor COLLABORATOR_ID follows.
    for (const { uid } of friends) {
      await sendFolderInvitationToFriend(folder.uid, userId, folder.name, uid);
    }
    // A friend without a username still takes a place in the list, as an empty name.
    const props = {
      invitedNames: friends.map(({ username = '' }) => username),
      type: InviteSuccessModalType.FOLDER,
    };
    // Later it would come up in another folder.
    if (navigation.isFocused()) dispatch(setActiveSheet({ sheet: 'INVITE_SUCCESS_MODAL', props }));
    // Published even if the user has left the screen; only the sheet depends on focus.
    eventBus.publish('COLLABORATOR_ID', folder);
  }

  return (
    <>
      <AddCollaborators
        existingCollaborators={folder.collaborators}
        sourceScreen={SourceScreen.Folder}
        onInvite={handleInvite}
      />
      <InviteSuccessModal />
      <ShareModal
        isVisible={prompt.isVisible}
        title={t('FolderPresenter.ShareModal.title')}
        subtitle={t('FolderPresenter.ShareModal.subtitle')}
        buttonText={t('FolderPresenter.ShareModal.buttonText')}
        backgroundImage={sharefoldermodal}
        onClose={prompt.dismiss}
        onSharePress={() => {
          // The prompt is dismissed first, and neither call is awaited, so sharing does not wait
          // for the dismissal to finish.
          void prompt.dismiss();
          void shareLink();
        }}
      />
    </>
  );
}
