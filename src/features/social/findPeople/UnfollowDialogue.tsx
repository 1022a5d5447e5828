/*
 * Asks before an unfollow, in different words for a friend and for somebody merely followed. It
 * holds no state: a user opens it, null closes it, and both answers go to the callbacks.
 */
import { type PublicProfile, RelationshipStatus } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

import type { ShownStatus } from './relationshipBook';

type Props = {
  user: PublicProfile | null;
  status: ShownStatus | undefined;
  onConfirm: () => void;
  onCancel: () => void;
};

/** Whoever unfollows a friend loses the friend, and should know. */
export function UnfollowDialogue({ user, status, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  const isFriend = status === RelationshipStatus.FRIENDS || status === RelationshipStatus.ACCEPTED;
  // An empty username falls through to the name as well, which ?? would not do.
  const username = user?.username || user?.name || '';
  return (
    <DialogueModal
      visible={user !== null}
      title={t(isFriend ? 'Friends.RemoveFriendTitle' : 'Friends.UnfollowTitle', { username })}
      primaryButtonText={t(isFriend ? 'Friends.RemoveFriendAction' : 'Friends.UnfollowAction')}
      primaryButtonAction={onConfirm}
      secondaryButtonText={t('Friends.RemoveFollowerSecondary')}
      secondaryButtonAction={onCancel}
    />
  );
}
