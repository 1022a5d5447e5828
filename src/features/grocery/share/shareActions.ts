/*
 * Carries out the choices of the share menu: sharing or copying a link, sending it by text
 * message, copying the items, marking them as completed and inviting friends. The link actions
 * first create a link and stop with an alert if none comes back. Results are mostly told through
 * `tell`, and the menu closes through the store, so none of this needs a component. Where an
 * action can fail after the press, the menu stays open for another try, except when marking items,
 * which closes it at the start.
 */
import { FeatureName, ShareType } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus, type SnackBarAlert } from '#/app/events';
import { groceryList3dIcon } from '#/assets/images';
import { getBuildProfile } from '#/core/environment';
import { sendGroceryListInvitationToFriend } from '#/core/grocery/invitations';
import { waitBriefly } from '#/core/grocery/kept';
import type { GroceryItem, GroceryList } from '#/core/grocery/records';
import type { MeasurementSystem } from '#/core/recipes/records';
import { closeSheet, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import {
  type CachedFriend,
  createAndGetShareListDeepLink,
  InviteSuccessModalType,
} from '#/features/sharing';
import { type TextKey, t } from '#/i18n';
import { writeClipboard } from '#/platform/device/clipboard';
import { shareText } from '#/platform/device/share';
import { sendSms } from '#/platform/device/sms';
import { createLogger } from '#/platform/logger';
import { isIos } from '#/ui/layout';

import { handleError } from '../handleError';
import { checkAllItems } from '../items/itemActions';
import { getListContent } from '../items/itemText';
import { trackGroceryFeature } from '../tracking';

const logger = createLogger({ screen: 'GroceryListScreen' });
const TEXTS = 'GroceryListScreen.shareList';

/**
 * `more` replaces the default as a whole and isn't merged with it: passing `{ iconName:
 * 'Clipboard' }` also drops the list's image.
 */
const tell = (text: TextKey, more: SnackBarAlert = { itemImage: groceryList3dIcon }) =>
  eventBus.publish('SHOW_ALERT', { message: t(text), ...more });

export const closeShareMenu = () => void store.dispatch(closeSheet('SHARE_LIST_BOTTOM_SHEET'));

const createLink = ({ uid, listName }: GroceryList) =>
  createAndGetShareListDeepLink(uid, listName, getBuildProfile());

const invitationText = ({ listName }: GroceryList, link: string) =>
  t('GroceryListScreen.ShareList.shareMessage', { listName, link });

export async function handleShareList(list: GroceryList) {
  trackEvent('share_event', { share_type: ShareType.GroceryList });
  // Creating the link can take a moment, so callers guard against a second press meanwhile.
  const link = await createLink(list);
  if (!link) return tell(`${TEXTS}.generateLinkError`);
  // The text holds the link; only an iPhone takes it a second time without showing it twice.
  shareText({ message: invitationText(list, link).trim(), url: isIos ? link : undefined }).catch(
    (error) => logger.error('Error sharing grocery list:', { error }),
  );
}

async function copyLink(link: string) {
  try {
    await writeClipboard(link);
    tell(`${TEXTS}.linkCopied`);
    closeShareMenu();
  } catch (error) {
    logger.warn('The clipboard refused the link', { error });
    // A browser may refuse so long after the press; a new press is allowed.
    tell(`${TEXTS}.copyError`, {
      actionText: t('GroceryListScreen.ShareList.CopyLink'),
      // Tries again with the link that already exists. No new one has to be created, so the
      // clipboard is written to directly after the press.
      onActionPress: () => copyLink(link),
      duration: 8000,
    });
  }
}

export async function handleLinkCopy(list: GroceryList) {
  const link = await createLink(list);
  if (link) await copyLink(link);
  else tell(`${TEXTS}.generateLinkError`);
}

async function sendGroceryListSmsInvitation(list: GroceryList) {
  const link = await createLink(list);
  // Thrown rather than told here, so that a missing link and a failed message reach the same
  // handler in `handleSendViaSms` and give one alert.
  if (!link) throw new Error('Failed to create invitation link');
  await sendSms({ message: invitationText(list, link) });
}

/**
 * The failure handler is the second argument of `then`, so exactly one of the two runs: the menu
 * closes on success and stays open on failure. The returned promise is therefore settled without
 * passing the error on.
 */
export const handleSendViaSms = (list: GroceryList) =>
  sendGroceryListSmsInvitation(list).then(closeShareMenu, (error) => {
    logger.errorNoReport('Error in handleSendViaSms:', { error });
    tell(`${TEXTS}.smsError`);
  });

export async function handleCopyListContent(
  { listName }: GroceryList,
  items: GroceryItem[],
  units?: MeasurementSystem,
) {
  trackGroceryFeature(FeatureName.GROCERY_LIST_COPY_TO_CLIPBOARD);
  try {
    // The items are turned into text in the preferred units, if given. An error while building
    // that text is caught here as well.
    await writeClipboard(getListContent(listName, items, units));
    tell(`${TEXTS}.contentCopied`, { iconName: 'Clipboard' });
    closeShareMenu();
  } catch (error) {
    handleError(error);
  }
}

export async function markAllAsCompleted({ uid }: GroceryList, items: GroceryItem[]) {
  closeShareMenu();
  if (items.length === 0) return tell(`${TEXTS}.emptyList`);
  // Only an exact `false` counts as refused. Any other value that `waitBriefly` gives, undefined
  // included, is told as completed.
  const isRefused = (await waitBriefly(checkAllItems(uid, items))) === false;
  tell(isRefused ? `${TEXTS}.completeError` : `${TEXTS}.allItemsCompleted`);
}

/** Rejects at the first friend who doesn't get the invitation. */
export async function handleInvite(list: GroceryList, userId: string, friends: CachedFriend[]) {
  // Sent one after another. If the second of three fails, the first has been invited, the third
  // isn't tried and the success message below doesn't open.
  for (const { uid } of friends) {
    await sendGroceryListInvitationToFriend(list.uid, userId, list.listName, uid);
  }
  const props = {
    invitedNames: friends.map(({ username = '' }) => username),
    type: InviteSuccessModalType.GROCERY_LIST,
  };
  // A friend without a username is passed on as an empty string, so the names keep the number and
  // order of the friends.
  store.dispatch(setActiveSheet({ sheet: 'INVITE_SUCCESS_MODAL', props }));
}
