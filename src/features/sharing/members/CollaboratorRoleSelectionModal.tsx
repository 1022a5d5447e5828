/*
 * Shows a bottom sheet for one member, with the roles as radio rows and a separate row for
 * removal. It holds no state: the parent gives the member and the visibility, and hears of each
 * choice through the callbacks. Choosing a role doesn't close the sheet here, so the parent does
 * that when it sees fit. A press on removal only asks for the confirmation and removes nobody yet.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CollaboratorRole } from '#/core/folders/records';
import { useTranslation } from '#/i18n';
import { pressedByKey } from '#/platform/screen/pressKey';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { Icon } from '#/ui/icon/Icon';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { Subtitle2, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { type CollaboratorProfile, ROLE_TEXTS } from './collaborators';

const { colors } = mainTheme;
/**
 * The rows appear in this order. A role left out here could not be chosen, even with a text in
 * `ROLE_TEXTS`.
 */
const ROLES = [CollaboratorRole.EDITOR, CollaboratorRole.VIEWER, CollaboratorRole.ADMIN];

type Props = {
  showRoleModal: boolean;
  setShowRoleModal: (isShown: boolean) => void;
  selectedUser: CollaboratorProfile;
  /**
   * Also called when the current role is pressed again, since no row is disabled.
   */
  handleRoleChange: (userId: string, role: CollaboratorRole) => void;
  /**
   * Receives only true from this sheet; taking the confirmation away again is up to the parent.
   */
  setShowRemoveConfirmation: (isShown: boolean) => void;
};

export function CollaboratorRoleSelectionModal({
  showRoleModal,
  setShowRoleModal,
  selectedUser,
  handleRoleChange,
  setShowRemoveConfirmation,
}: Props) {
  const { t } = useTranslation();
  // Serves both the dismissal and a press on the backdrop, so the parent's flag follows the sheet
  // either way.
  const close = () => setShowRoleModal(false);
  return (
    <CommonBottomSheet
      isVisible={showRoleModal}
      shouldShowIndicator
      onDismiss={close}
      onPressBackdrop={close}
    >
      <View style={styles.header}>
        <ProfileRoundedImage profile={selectedUser} size={48} />
        <Title4 accessibilityRole="header" numberOfLines={1} style={styles.name}>
          {selectedUser.username || t('Common.Unknown')}
        </Title4>
      </View>
      <View accessibilityRole="radiogroup" style={styles.roles}>
        {ROLES.map((role) => {
          // The check mark follows the member passed in, not the press, so it moves once the
          // parent supplies the new role.
          const isCurrent = role === selectedUser.permissions;
          // The space key is given the same change as a press, as keyboard users expect of a radio
          // button.
          return (
            <TouchableOpacity
              key={role}
              accessibilityRole="radio"
              aria-checked={isCurrent}
              onPress={() => handleRoleChange(selectedUser.uid, role)}
              {...pressedByKey(' ', () => handleRoleChange(selectedUser.uid, role))}
              style={styles.row}
            >
              <Subtitle2 style={isCurrent ? styles.current : styles.other}>
                {t(ROLE_TEXTS[role])}
              </Subtitle2>
              {isCurrent && <Icon name="Check" size={20} color={colors.primary} />}
            </TouchableOpacity>
          );
        })}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => setShowRemoveConfirmation(true)}
        style={styles.row}
      >
        <Subtitle2>{t('FolderPresenter.FolderInfo.Remove')}</Subtitle2>
        <Icon name="Trash" size={20} />
      </TouchableOpacity>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 24,
    paddingBottom: 16,
  },
  name: { flex: 1 },
  roles: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.neutral_2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 24,
  },
  current: { color: colors.primary },
  other: { color: colors.neutral_7 },
});
