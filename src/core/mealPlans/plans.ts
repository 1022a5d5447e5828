import {
  createDocRef,
  getCollectionWithWhere,
  removeDocument,
  setDoc,
} from '#/core/backend/documents';
import { CollaboratorRole } from '#/core/folders/records';
import { MEAL_PLANS, type MealPlan } from './records';

// No screen calls these operations yet.

/** `uid` is the creator, who starts as the plan's admin. */
export async function createMealPlan({ name, uid }: { name: string; uid: string }) {
  const { id } = createDocRef(MEAL_PLANS);
  const permissions = { [uid]: CollaboratorRole.ADMIN };
  const plan = { name, owner_uid: uid, collaborators: [uid], permissions };
  await setDoc(MEAL_PLANS, id, plan);
  const now = new Date().toISOString();
  return { ...plan, uid: id, created_at: now, updated_at: now };
}

export const getCollaboratingMealPlans = (userId: string) =>
  getCollectionWithWhere<MealPlan>(MEAL_PLANS, ['collaborators', 'array-contains', userId]);

/** The back end clears its months and invitations. */
export const deleteMealPlan = async (planId: string): Promise<boolean> =>
  Boolean(planId) && removeDocument(MEAL_PLANS, planId);
