import { type TextKey, useTranslation } from '#/i18n';

import type { IconName } from './Icon';

const labels: Partial<Record<IconName, TextKey>> = {
  BackArrow: 'Reviews.WriteReview.Back',
  ChevronLeft: 'Reviews.WriteReview.Back',
  Close: 'Creator.Settings.CreatorAccount.Earnings.AddPayoutMethod.Close',
  CloseGrey: 'Creator.Settings.CreatorAccount.Earnings.AddPayoutMethod.Close',
  AddFriends: 'Social.FriendsSection.AddFriendButton',
  MoreMiddle: 'Common.Controls.More',
  MoreMiddleGrey: 'Common.Controls.More',
  PauseFill: 'Common.Controls.Pause',
  Play: 'Common.Controls.Play',
  PlayFill: 'Common.Controls.Play',
  Search: 'Common.Controls.Search',
  Translate: 'Common.Controls.Translate',
  CloseX: 'Creator.Settings.CreatorAccount.Earnings.AddPayoutMethod.Close',
  Delete: 'PlateActionsMenu.Delete',
  Trash: 'PlateActionsMenu.Delete',
  Edit: 'PlateActionsMenu.Edit',
  FriendsIcon: 'UserProfile.Friends',
  GearShape: 'Settings.title',
  ActiveBell: 'Settings.Account.Notifications.title',
  Bell: 'Settings.Account.Notifications.title',
  Plus: 'AddRecipeToGroceryList.AddButton',
  PlusSmall: 'AddRecipeToGroceryList.AddButton',
  Share: 'RecipeInfo.Share',
};

/** "MoreMiddle" reads "More". */
const spoken = (name: IconName) =>
  name.replace(/(Grey|Middle|Small|Icon|Circle|Fill)/g, '').replace(/([a-z])([A-Z])/g, '$1 $2');

/** What a button that shows only an icon is called, unless its screen has a better name for it. */
export function useIconLabel(name: IconName, given?: string): string {
  const { t } = useTranslation();
  const key = labels[name];
  return given ?? (key ? t(key) : spoken(name));
}
