import { type BuildProfile, getDeeplinkDomain } from '#/core/appLinks';
import { arrayRemove, getDocument, getFieldDelete, updateDocument } from '#/core/backend/documents';
import type { CollaboratorRole } from '#/core/folders/records';
import { post } from '#/core/http/post';
import { createInvitation } from '#/core/invitations';
import { MEAL_PLANS, type MealPlan } from './records';

export const createMealPlanInvitation = (planId: string, inviterUid: string, name: string) =>
  createInvitation(`${MEAL_PLANS}/${planId}`, { name, inviterUid });

export async function createAndGetMealPlanInvitationDeepLink(
  planId: string,
  inviterUid: string,
  name: string,
  profile: BuildProfile,
): Promise<string | null> {
  const invitation = await createMealPlanInvitation(planId, inviterUid, name);
  const page = `${getDeeplinkDomain(profile)}/mealplan/invite`;
  return invitation && `${page}?planId=${planId}&token=${invitation.token}`;
}

/** Null when the friend didn't get the invitation. */
export async function sendMealPlanInvitationToFriend(
  planId: string,
  inviterUid: string,
  name: string,
  friendId: string,
) {
  const invitation = await createMealPlanInvitation(planId, inviterUid, name);
  if (!invitation) return null;
  const { token } = invitation;
  const { ok } = await post('/send_meal_plan_invitation', { planId, token, friendId });
  return ok ? invitation : null;
}

export async function processMealPlanInvite(
  planId: string,
  token: string,
  notificationId = '',
  action = 'accept',
): Promise<boolean> {
  if (!planId || !token) return false;
  const body = { planId, token, action, notificationId };
  return (await post('process_meal_plan_invitation', body)).success === true;
}

export async function removeMyselfFromMealPlan(planId: string): Promise<boolean> {
  if (!planId) return false;
  return (await post('/remove_myself_from_meal_plan', { planId })).success === true;
}

/** The fields name one member alone, so that changes by others meanwhile stay. */
async function changeMember(planId: string, fields: Record<string, unknown>): Promise<boolean> {
  const plan = await getDocument<MealPlan>(MEAL_PLANS, planId);
  return Boolean(plan?.collaborators?.length) && updateDocument(MEAL_PLANS, planId, fields);
}

export async function updateCollaboratorRole(change: {
  listId: string;
  collaboratorId: string;
  newRole: CollaboratorRole;
}): Promise<void> {
  await changeMember(change.listId, { [`permissions.${change.collaboratorId}`]: change.newRole });
}

export const removeCollaborator = (planId: string, userId: string): Promise<boolean> =>
  changeMember(planId, {
    collaborators: arrayRemove(userId),
    [`permissions.${userId}`]: getFieldDelete(),
  }).catch(() => false);
