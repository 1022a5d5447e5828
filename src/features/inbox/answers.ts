import { CommonActions } from '@react-navigation/native';

import { eventBus } from '#/app/events';
import { getCurrentRouteName, navigate, navigationRef } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { withTimeLimit } from '#/core/async/timeLimit';
import { isPermissionDeniedError } from '#/core/backend/errors';
import { showGeneralErrorModal } from '#/core/errorModal';
import { processFolderInvite } from '#/core/folders/members';
import { processGroceryInvite } from '#/core/grocery/invitations';
import { getGroceryListDetails } from '#/core/grocery/lists';
import { processMealPlanInvite } from '#/core/mealPlans/members';
import { followUser, runFriendMutation, type UserNotification } from '#/features/accounts';
import { type TextKey, t } from '#/i18n';
import { createLogger } from '#/platform/logger';

import { UserNotificationType as Type } from './notificationTypes';

const logger = createLogger({ component: 'UserNotificationList' });

const LOOK_UP_MS = 3000;

const tell = (text: TextKey) => eventBus.publish('SHOW_ALERT', { message: t(text) });

/** Does what the button of a waiting notification offers, and tells whether that worked. */
export async function acceptNotification(notification: UserNotification): Promise<boolean> {
  const { uid, type } = notification;
  // Not the whole record: it holds the invitation's token.
  logger.info('notification', { uid, type });
  try {
    await accept(notification);
    return true;
  } catch (error) {
    logger.errorNoReport('A notification could not be accepted', { error, uid, type });
    if (type === Type.FOLDER_INVITATION) tell('FolderPresenter.ShareInvite.error');
    else if (type === Type.GROCERY_LIST_INVITATION)
      tell('GroceryListScreen.invitationError.generic');
    else if (type === Type.ADD_FRIEND) showGeneralErrorModal(error);
    return false;
  }
}

async function accept({ uid, type, metadata }: UserNotification): Promise<void> {
  const { folderId = '', listId = '', planId = '', userId = '', token = '' } = metadata ?? {};
  switch (type) {
    case Type.FOLDER_INVITATION:
      await processFolderInvite(folderId, token, uid);
      return tell('FolderPresenter.ShareInvite.success');
    case Type.GROCERY_LIST_INVITATION:
      await processGroceryInvite({ groceryListId: listId, token, notificationId: uid });
      eventBus.publishEventGroceryListsUpdated({ listId });
      return tell('GroceryListScreen.invitationAccepted');
    case Type.MEAL_PLAN_INVITATION:
      return processMealPlanInvite(planId, token, uid);
    case Type.ADD_FRIEND:
      await runFriendMutation(() => followUser(userId));
      return;
    default:
      throw new Error(`Nothing to accept in ${type}`);
  }
}

/** What there is to say when the server knows that the person has no such list any more. */
async function whyListIsGone(listId: string): Promise<TextKey | false> {
  try {
    const list = await withTimeLimit(getGroceryListDetails(listId), LOOK_UP_MS);
    return !list && 'GroceryListScreen.invitationError.resourceMissing';
  } catch (error) {
    return isPermissionDeniedError(error) && 'FolderPresenter.AccessLost';
  }
}

/** Opens what an accepted invitation led to. Meal plans have no screen. */
export async function viewNotification({ type, metadata }: UserNotification): Promise<void> {
  const { folderId, listId } = metadata ?? {};
  if (type === Type.GROCERY_LIST_INVITATION) {
    const reason = listId && (await whyListIsGone(listId));
    // Whoever has gone on meanwhile stays where they are.
    if (getCurrentRouteName() !== SCREENS.APP.USER_NOTIFICATION_LIST) return;
    // The tab would show another list in its place.
    if (reason) return tell(reason);
    navigate(SCREENS.ROOT.MAIN_TABS, {
      screen: SCREENS.MAIN_TABS.GROCERY_LIST,
      params: { listId },
    });
  } else if (type === Type.FOLDER_INVITATION && folderId) {
    // Back from the folder are the tabs, as they were left.
    const tabs = navigationRef.getRootState()?.routes.slice(0, 1) ?? [];
    const routes = [...tabs, { name: 'Folder', params: { folderId } }];
    navigationRef.dispatch(CommonActions.reset({ index: 1, routes } as never));
  }
}
