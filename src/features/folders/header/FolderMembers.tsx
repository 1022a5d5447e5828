/*
 * Shows the avatars of known members beside the owner's name and the number of other members. The
 * folder, the people and the stored profile go through memberAvatars, which decides whose picture
 * appears. Pressing the pictures opens a sheet through the store, while pressing the names
 * navigates to another screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { HeaderRoundIconWithUserProfilePhoto } from '#/features/sharing';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { OpenFolder } from '../stack/liveFolder';
import { memberAvatars, type Person } from './memberAvatars';

export type FolderMembersProps = {
  folder: OpenFolder;
  /**
   * Without an owner, or with an empty username, the row shows the translated word for an owner
   * instead.
   */
  owner: Person | null;
  /**
   * The uid is required here because friends are matched by it against the folder's collaborators.
   */
  friends: readonly (Person & { uid: string })[];
  currentUserId: string;
};

/** The members' pictures, which lead to inviting more, and the owner's name, which lists them all. */
export function FolderMembers({ folder, owner, friends, currentUserId }: FolderMembersProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // The uid comes after the spread, so the one from the props wins. Spreading a missing profile
  // adds nothing, which leaves a user with just a uid.
  const user = { ...useAppSelector(selectCurrentUserProfile), uid: currentUserId };
  const avatars = memberAvatars(folder, { owner, user, friends });
  // The owner is named separately and so is taken off: four collaborators give 3 and the plural
  // text, two give 1 and the singular, one gives 0 and no text. When no member is known the count
  // is 0, however long the list.
  const count = avatars.length ? folder.collaborators.length - 1 : 0;

  return (
    <View style={styles.row}>
      <HeaderRoundIconWithUserProfilePhoto
        collaborators={avatars}
        onPress={() => dispatch(setActiveSheet({ sheet: 'ADD_COLLABORATORS' }))}
      />
      <ScaleButton
        scaleAmount={0.95}
        hitSlop={12}
        containerStyle={styles.names}
        onPress={() => navigation.navigate(SCREENS.FOLDER.FOLDER_COLLABORATORS)}
      >
        <Title5 numberOfLines={1} style={[styles.text, styles.owner]}>
          {owner?.username || t('Common.Owner')}
        </Title5>
        {count > 0 && (
          <Title5 style={[styles.text, styles.others]}>
            {count === 1
              ? t('FolderPresenter.CollaboratorsCount.oneOther')
              : t('FolderPresenter.CollaboratorsCount.manyOthers', { count })}
          </Title5>
        )}
      </ScaleButton>
    </View>
  );
}

/**
 * Only the owner's name may shrink, so a long one is cut off while the number of others stays
 * whole.
 */
const styles = StyleSheet.create({
  row: { height: 48, marginTop: 4, flexDirection: 'row', alignItems: 'center', gap: 16 },
  names: { flexShrink: 1, flexDirection: 'row', gap: 6 },
  text: { color: mainTheme.colors.neutral_7 },
  owner: { flexShrink: 1 },
  others: { flexShrink: 0 },
});
