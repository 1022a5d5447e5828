/*
 * Defines the share menu in one table and derives from it the id type, the options for each role
 * and a shorter set for meal plans. The table's order is the order on screen.
 */
import type { TextKey } from '#/i18n';
import type { IconName } from '#/ui/icon/Icon';

/** "member" is for those who are no admins. */
type AccessLevel = 'all' | 'admin' | 'member';

/**
 * The type parameter keeps each id as its literal; with a plain `string` the union
 * `ShareMenuOptionId` would be lost.
 */
const option = <Id extends string>(
  id: Id,
  text: TextKey,
  icon: IconName,
  accessLevel: AccessLevel = 'all',
) => ({ id, text, icon, accessLevel });

const SHARE = 'GroceryListScreen.ShareList';
const INFO = 'GroceryHeader.InfoMenu';

const GROCERYY_LIST_SHARE_MENU_OPTIONS = [
  option('invite_friend', `${SHARE}.InviteFriend`, 'PersonCropCircleBadgePlus'),
  option('copy_link', `${SHARE}.CopyLink`, 'Link'),
  option('send_sms', `${SHARE}.SendInvitationViaSms`, 'Message'),
  option('rename', `${SHARE}.Rename`, 'Edit', 'admin'),
  option('manage_access', `${SHARE}.ManageAccess`, 'PeopleCircle'),
  option('copy_to_clipboard', `${INFO}.CopyToClipboard.title`, 'Clipboard'),
  option('mark_all_completed', `${INFO}.MarkAllAsCompleted.title`, 'DiamondCheck'),
  option('delete', `${INFO}.Delete.title`, 'CrossCircle', 'admin'),
  option('leave', `${INFO}.Leave.title`, 'BackArrow', 'member'),
];

export type ShareMenuOptionId = (typeof GROCERYY_LIST_SHARE_MENU_OPTIONS)[number]['id'];

const OF_MEAL_PLANS: ShareMenuOptionId[] = [
  'invite_friend',
  'copy_link',
  'send_sms',
  'manage_access',
];

/**
 * Filtering the table keeps its order, whatever the order of the ids above. Only text and icon are
 * passed on.
 */
export const MEAL_PLAN_SHARE_MENU_OPTIONS = GROCERYY_LIST_SHARE_MENU_OPTIONS.filter(({ id }) =>
  OF_MEAL_PLANS.includes(id),
).map(({ text, icon }) => ({ text, icon }));

/**
 * Drops the options meant for the other group: an admin gets eight of the nine, without "leave",
 * and others get seven, without "rename" and "delete".
 */
export const shareMenuOptions = (isListAdmin: boolean) =>
  GROCERYY_LIST_SHARE_MENU_OPTIONS.filter(
    ({ accessLevel }) => accessLevel !== (isListAdmin ? 'member' : 'admin'),
  );
