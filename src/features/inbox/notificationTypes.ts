/**
 * Names the notification types that the inbox tells apart by their stored strings; other strings
 * can still arrive.
 */
export const UserNotificationType = {
  WELCOME: 'welcome',
  ADD_FRIEND: 'add_friend',
  SEND_FRIEND_REQUEST: 'send_friend_request',
  FRIEND_REQUEST: 'friend_request',
  FRIEND_REQUEST_PAGE: 'friend_request_page',
  FOLLOW: 'follow',
  FOLDER_INVITATION: 'folder_invitation',
  GROCERY_LIST_INVITATION: 'grocery_list_invitation',
  MEAL_PLAN_INVITATION: 'meal_plan_invitation',
  MEAL_PLAN: 'meal_plan',
} as const;
