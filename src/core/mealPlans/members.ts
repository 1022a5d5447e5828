/*
 * Manages who belongs to a meal plan. Invitations are stored from here but answered through the
 * back end, as is leaving a plan; roles and removals are written straight to the plan's document.
 * Inviting creates the invitation first and then uses its token, in a link or in a request to the
 * back end.
 */
import { type BuildProfile, getDeeplinkDomain } from '#/core/appLinks';
import { arrayRemove, getDocument, getFieldDelete, updateDocument } from '#/core/backend/documents';
import type { CollaboratorRole } from '#/core/folders/records';
import { postChange } from '#/core/http/post';
import { createInvitation } from '#/core/invitations';
import { MEAL_PLANS, type MealPlan } from './records';

// No screen calls createAndGetMealPlanInvitationDeepLink, sendMealPlanInvitationToFriend,
// removeMyselfFromMealPlan, updateCollaboratorRole and removeCollaborator yet.

export const createMealPlanInvitation = (planId: string, inviterUid: string, name: string) =>
  createInvitation(`${MEAL_PLANS}/${planId}`, { name, inviterUid });

export async function createAndGetMealPlanInvitationDeepLink(
  planId: string,
  inviterUid: string,
  name: string,
  profile: BuildProfile,
): Promise<string> {
  const { token } = await createMealPlanInvitation(planId, inviterUid, name);
  return `${getDeeplinkDomain(profile)}/mealplan/invite?planId=${planId}&token=${token}`;
}

export async function sendMealPlanInvitationToFriend(
  planId: string,
  inviterUid: string,
  name: string,
  friendId: string,
) {
  const invitation = await createMealPlanInvitation(planId, inviterUid, name);
  const { token } = invitation;
  // This may be sent twice; the token, made once above, is the same both times.
  await postChange('/send_meal_plan_invitation', { planId, token, friendId });
  return invitation;
}

export async function processMealPlanInvite(
  planId: string,
  token: string,
  notificationId = '',
  action = 'accept',
): Promise<void> {
  await postChange('process_meal_plan_invitation', { planId, token, action, notificationId });
}

export async function removeMyselfFromMealPlan(planId: string): Promise<void> {
  await postChange('/remove_myself_from_meal_plan', { planId });
}

/** The fields name one member alone, so that changes by others meanwhile stay. */
async function changeMember(planId: string, fields: Record<string, unknown>): Promise<boolean> {
  // Read only to see that the plan has members; without any the result is false and nothing is
  // written. The new values don't come from this reading, so a stale one overwrites nobody.
  const plan = await getDocument<MealPlan>(MEAL_PLANS, planId);
  return Boolean(plan?.collaborators?.length) && updateDocument(MEAL_PLANS, planId, fields);
}

export async function updateCollaboratorRole(change: {
  listId: string;
  collaboratorId: string;
  newRole: CollaboratorRole;
}): Promise<void> {
  // The dotted path reaches one entry of `permissions` and leaves the others. `listId` holds the
  // plan's id.
  await changeMember(change.listId, { [`permissions.${change.collaboratorId}`]: change.newRole });
}

/**
 * Member and role go in one write, so neither stays behind without the other. A failure gives
 * false, where a role change would reject.
 */
export const removeCollaborator = (planId: string, userId: string): Promise<boolean> =>
  changeMember(planId, {
    collaborators: arrayRemove(userId),
    [`permissions.${userId}`]: getFieldDelete(),
  }).catch(() => false);
