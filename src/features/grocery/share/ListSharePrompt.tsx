/*
 * Decides when the suggestion to share a list may appear, and starts the sharing if the person
 * agrees. The session hook combines the momentary conditions with the stored preference and
 * returns the visibility and the way to dismiss it.
 */
import { sharegrocerylistmodal } from '#/assets/images';
import { roleInList } from '#/core/grocery/members';
import type { GroceryList } from '#/core/grocery/records';
import { selectIsSheetOpen } from '#/core/store/bottomSheetSlice';
import { useAppSelector } from '#/core/store/store';
import { usePreferences } from '#/features/accounts';
import { ShareModal, useShareModalSession } from '#/features/sharing';
import { useTranslation } from '#/i18n';

import { handleShareList } from './shareActions';

type Props = { list: GroceryList; userId: string; mayPrompt: boolean };

/** Suggests once that the list be shared, but not over a sheet that the person is busy with. */
export function ListSharePrompt({ list, userId, mayPrompt }: Props) {
  const { t } = useTranslation();
  const isSheetOpen = useAppSelector(selectIsSheetOpen);
  // The caller's permission, no open sheet and a role other than viewer must all hold at once.
  const { isVisible, dismiss } = useShareModalSession({
    shouldShow: mayPrompt && !isSheetOpen && roleInList(list, userId) !== 'viewer',
    isPersistentlyHidden: usePreferences().userPreferences.hideGroceryListShareModal,
    currentUserId: userId,
    preferenceKey: 'hideGroceryListShareModal',
  });
  return (
    <ShareModal
      isVisible={isVisible}
      title={t('GroceryListScreen.ShareModal.title')}
      subtitle={t('GroceryListScreen.ShareModal.subtitle')}
      buttonText={t('GroceryListScreen.ShareModal.buttonText')}
      backgroundImage={sharegrocerylistmodal}
      onClose={dismiss}
      onSharePress={() => {
        // Neither call is awaited, so creating the link doesn't wait for the dismissal to finish.
        void dismiss();
        void handleShareList(list);
      }}
    />
  );
}
