/*
 * Shows the sheet of actions for one review, whose details arrive as the props of the
 * `REVIEW_ACTIONS` sheet. The writer gets edit and delete; others get report and, if the review
 * has a user, a friend request. Editing, deleting and reporting are handed to the screen by review
 * id, while the friend request is carried out here.
 */
import {
  checkRelationshipStatus,
  RelationshipStatus,
  runFriendMutation,
  sendFriendRequestMutation,
  useAuth,
} from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import type { IconName } from '#/ui/icon/Icon';
import { ActionMenuListItem } from '#/ui/menus/ActionMenuListItem';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useScreenSheet } from '#/ui/sheets/useScreenSheet';
import { useSheetProps } from '#/ui/sheets/useSheetProps';
import { mainTheme } from '#/ui/theme';

type Handler = (reviewId: string) => void;
/**
 * A missing handler doesn't hide its row; a press then just closes the sheet.
 */
type Props = { onEdit?: Handler; onDelete?: Handler; onReport?: Handler };

const logger = createLogger({ component: 'ReviewActionsMenu' });

/** Several screens may mount it at once: only that of the screen in front answers. */
export function ReviewActionsMenu({ onEdit, onDelete, onReport }: Props) {
  const { t } = useTranslation();
  const ownId = useAuth().user?.uid;
  const { close, frame } = useScreenSheet('REVIEW_ACTIONS');
  const review = useSheetProps('REVIEW_ACTIONS');
  if (!review) return null;
  const { reviewId, isOwnReview, reviewUserId } = review;

  // Builds each row the same way, so that none can skip the visibility check or the closing.
  const row = (text: string, name: IconName, onPress: () => unknown, textColor?: string) => (
    <ActionMenuListItem
      text={text}
      textColor={textColor}
      icon={{ name, size: 24 }}
      onPress={() => {
        // The rows are still there while the sheet slides away.
        if (!frame.isVisible) return;
        // The press handlers hold the ids of this render, so they still work once the sheet is
        // closing.
        close();
        onPress();
      }}
    />
  );

  return (
    <CommonBottomSheet {...frame}>
      {isOwnReview ? (
        <>
          {row(t('Reviews.Actions.Edit'), 'Edit', () => onEdit?.(reviewId))}
          {row(
            t('Reviews.Actions.Delete'),
            'Trash',
            () => onDelete?.(reviewId),
            mainTheme.colors.error,
          )}
        </>
      ) : (
        <>
          {!!reviewUserId &&
            row(t('Reviews.Actions.SendFriendRequest'), 'PersonCropCircleBadgePlus', () =>
              befriend(ownId, reviewUserId),
            )}
          {row(t('Reviews.Actions.Report'), 'CirclePersonFill', () => onReport?.(reviewId))}
        </>
      )}
    </CommonBottomSheet>
  );
}

/**
 * The row doesn't wait for this, so errors have to be caught here.
 */
async function befriend(ownId: string | undefined, otherId: string) {
  // Nobody can befriend themselves, and without a signed-in user there is no sender.
  if (!ownId || ownId === otherId) return;
  const { FRIENDS, PENDING } = RelationshipStatus;
  try {
    // The menu doesn't know the relationship beforehand, so it is asked for at the press; friends
    // and pending requests end it without a new one.
    const status = await checkRelationshipStatus(ownId, otherId, { fromServer: true });
    if (status === FRIENDS || status === PENDING) return;
    await sendFriendRequestMutation(otherId, runFriendMutation);
  } catch (error) {
    logger.warn('A friend request was not sent', { error });
  }
}
