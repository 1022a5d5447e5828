import { ApiError, type ApiRequest, type ApiRoutes } from '../../types';
import { idIn } from '../input';
import { membersCircle } from './circles';
import { FOLDER, GROCERY_LIST, MEAL_PLAN, type SharedKind } from './kinds';
import { answerLink, createLink, describeLink, FOLDER_LINK, FRIEND_LINK, LIST_LINK } from './links';
import { removeMember } from './membership';
import { answerInvitation, sendInvitation } from './personal';

const leave =
  (kind: SharedKind, idName = kind.idName) =>
  ({ caller, body, services: { store } }: ApiRequest) => {
    const circle = membersCircle(store, kind, idIn(body, idName));
    if (kind === FOLDER && circle.fields.owner_uid === caller.uid) {
      throw new ApiError(400, 'The owner cannot leave the folder, only delete it.');
    }
    if (circle.has(caller.uid)) removeMember(store, circle.path, caller.uid);
    return { success: true };
  };

/** Every way into and out of a folder, a grocery list, a meal plan and a friendship by invitation. */
export const sharingRoutes: ApiRoutes = {
  'POST /create_share_folder_invite': createLink(FOLDER_LINK),
  'POST /get_share_folder_invite_info': describeLink(FOLDER_LINK),
  'POST /process_share_folder_invite': answerLink(FOLDER_LINK),
  'POST /send_folder_invitation': sendInvitation(FOLDER),
  'POST /process_folder_invitation': answerInvitation(FOLDER),
  'POST /remove_myself_from_folder': leave(FOLDER),

  'POST /create_share_list_invite': createLink(LIST_LINK),
  'POST /get_share_list_invite_info': describeLink(LIST_LINK),
  'POST /process_share_list_invite': answerLink(LIST_LINK),
  'POST /send_grocery_list_invitation': sendInvitation(GROCERY_LIST),
  'POST /process_grocery_list_invitation': answerInvitation(GROCERY_LIST),
  'POST /remove_myself_from_grocery_list': leave(GROCERY_LIST, 'grocery_list_id'),

  'POST /send_meal_plan_invitation': sendInvitation(MEAL_PLAN),
  'POST /process_meal_plan_invitation': answerInvitation(MEAL_PLAN),
  'POST /remove_myself_from_meal_plan': leave(MEAL_PLAN),

  'POST /create_friend_invite': createLink(FRIEND_LINK),
  'POST /get_friend_invite_info': describeLink(FRIEND_LINK),
  'POST /process_friend_invite': answerLink(FRIEND_LINK),
};
