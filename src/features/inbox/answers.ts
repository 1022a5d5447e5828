import { CommonActions } from '@react-navigation/native';

import { eventBus } from '#/app/events';
import { navigate, navigationRef } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { showGeneralErrorModal } from '#/core/errorModal';
import { processFolderInvite } from '#/core/folders/members';
import { processGroceryInvite } from '#/core/grocery/invitations';
import { processMealPlanInvite } from '#/core/mealPlans/members';
import { followUser, runFriendMutation, type UserNotification } from '#/features/accounts';
import { type TextKey, t } from '#/i18n';
import { createLogger } from '#/platform/logger';

import { UserNotificationType as Type } from './notificationTypes';

const logger = createLogger({ component: 'UserNotificationList' });

const tell = (text: TextKey) => eventBus.publish('SHOW_ALERT', { message: t(text) });

/** Does what the button of a waiting notification offers, and tells whether that worked. */
export async function acceptNotification({ uid, type, metadata }: UserNotification) {
  // Not the whole record: it holds the invitation's token.
  logger.info('notification', { uid, type });
  const { folderId = '', listId = '', planId = '', userId = '', token = '' } = metadata ?? {};
  switch (type) {
    case Type.FOLDER_INVITATION: {
      const hasJoined = await processFolderInvite(folderId, token, uid);
      tell(`FolderPresenter.ShareInvite.${hasJoined ? 'success' : 'error'}`);
      return hasJoined;
    }
    case Type.GROCERY_LIST_INVITATION:
      return joinGroceryList(listId, token, uid);
    case Type.MEAL_PLAN_INVITATION:
      return processMealPlanInvite(planId, token, uid);
    case Type.ADD_FRIEND: {
      const { ok } = await runFriendMutation(() => followUser(userId));
      if (!ok) showGeneralErrorModal();
      return ok;
    }
    default:
      return false;
  }
}

async function joinGroceryList(listId: string, token: string, notificationId: string) {
  try {
    await processGroceryInvite({ groceryListId: listId, token, notificationId });
  } catch (error) {
    logger.errorNoReport('Error accepting grocery list invitation', { error });
    tell('GroceryListScreen.invitationError.generic');
    return false;
  }
  eventBus.publishEventGroceryListsUpdated({ listId });
  tell('GroceryListScreen.invitationAccepted');
  return true;
}

/** Opens what an accepted invitation led to. Meal plans have no screen. */
export function viewNotification({ type, metadata }: UserNotification): void {
  const { folderId, listId } = metadata ?? {};
  if (type === Type.GROCERY_LIST_INVITATION) {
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
