/*
 * Draws one member's row: picture, name, role and, where `mayManage` allows it for this viewer, a
 * button that hands the member back to the parent. It keeps no state, and the parent decides what
 * the press opens.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { IconButton } from '#/ui/icon/IconButton';
import { Subtitle3, Title5 } from '#/ui/text';

import {
  type CollaboratorProfile,
  formatNameToSentenceCase,
  mayManage,
  ROLE_TEXTS,
  type Viewpoint,
} from './collaborators';

type Props = Viewpoint & {
  collaborator: CollaboratorProfile;
  onSelectCollaborator: (collaborator: CollaboratorProfile) => void;
};

/**
 * The owner's text comes from comparing ids, not from `permissions`, so the owner reads as such
 * whatever role is stored for them.
 */
export function CollaboratorPermissionItem({
  collaborator,
  onSelectCollaborator,
  ...viewpoint
}: Props) {
  const { t } = useTranslation();
  const { uid, username, permissions } = collaborator;
  // Everything after the first letter is lowered: "anna MARIA" becomes "Anna maria". A missing
  // name gives an empty string.
  const name = formatNameToSentenceCase(username);
  return (
    <View role="listitem" style={styles.row}>
      <ProfileRoundedImage profile={collaborator} size={76} />
      <View style={styles.texts}>
        <Title5 numberOfLines={1}>{name}</Title5>
        <Subtitle3>
          {t(uid === viewpoint.ownerId ? 'Common.Owner' : ROLE_TEXTS[permissions])}
        </Subtitle3>
      </View>
      {mayManage(uid, viewpoint) && (
        <IconButton
          name="MoreMiddle"
          accessibilityLabel={t('Common.Controls.MoreName', { name })}
          size={24}
          hitSlop={12}
          onPress={() => onSelectCollaborator(collaborator)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 2 },
});
