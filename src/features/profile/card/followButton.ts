/*
 * Sorts the relationship statuses into what the follow button shows and what a press on it does.
 * The look and the action are worked out by separate functions over the same statuses, so a new
 * status has to be placed in both. The card uses the two group tests as well, for the recipe count
 * and for offering the button.
 */
import { RelationshipStatus } from '#/features/accounts';
import type { Translate } from '#/i18n';
import type { IconName } from '#/ui/icon/Icon';
import type { Theme } from '#/ui/theme';

type FollowButtonLook = {
  text: string;
  backgroundColor: string;
  fontColor: string;
  icon?: IconName;
  /** Whatever else goes on: an open request can't be taken back here. */
  disabled: boolean;
};

const { FRIENDS, ACCEPTED, FOLLOWING, REQUESTED, PENDING } = RelationshipStatus;
const { NOT_FRIENDS, REJECTED, DEFAULT } = RelationshipStatus;

const isOneOf = (status: RelationshipStatus, ...statuses: RelationshipStatus[]) =>
  statuses.includes(status);

export const areFriends = (status: RelationshipStatus) => isOneOf(status, FRIENDS, ACCEPTED);

export const hasNoRelationship = (status: RelationshipStatus) =>
  isOneOf(status, NOT_FRIENDS, REJECTED, DEFAULT);

/** What a press asks for; nothing while the relationship isn't known or a request is open. */
export function followActionFor(status: RelationshipStatus): 'follow' | 'unfollow' | null {
  // FOLLOWING can be undone like a friendship, although areFriends leaves it out.
  if (isOneOf(status, FRIENDS, ACCEPTED, FOLLOWING)) return 'unfollow';
  return isOneOf(status, NOT_FRIENDS, REJECTED) ? 'follow' : null;
}

export function getButtonPropsByRelationship(
  t: Translate,
  status: RelationshipStatus,
  { colors }: Theme,
): FollowButtonLook {
  const quiet = { backgroundColor: colors.neutral_1, fontColor: colors.neutral_7 };
  if (areFriends(status)) {
    return { ...quiet, text: t('UserProfile.Friends'), icon: 'Check', disabled: false };
  }
  if (status === FOLLOWING) {
    return { ...quiet, text: t('UserProfile.FollowingLabel'), icon: 'Check', disabled: false };
  }
  if (isOneOf(status, REQUESTED, PENDING)) {
    return { ...quiet, text: t('UserProfile.FollowingLabel'), disabled: true };
  }
  // What is left is NOT_FRIENDS, REJECTED and DEFAULT. DEFAULT looks the same as the other two,
  // but followActionFor returns null for it.
  return {
    text: t('UserProfile.Follow'),
    backgroundColor: colors.shade_2,
    fontColor: colors.shade_1,
    disabled: false,
  };
}
