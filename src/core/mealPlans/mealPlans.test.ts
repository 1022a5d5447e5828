/*
 * Runs the meal plan operations against a test backend with three people, anna signed in before
 * each test. The tests cover planning days and watching a month, joining and leaving by
 * invitation, and changing members at the same moment. Some steps reach into the backend's store
 * directly, to set up friends and members or to see what is left.
 */
import { until } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';
import { addMember, befriend } from '../../../backend/api/sharing/membership';
import {
  addRecipesToMultipleDates,
  addRecipeToMealPlan,
  getMealPlanForMonth,
  removeRecipeFromMealPlan,
  subscribeMealPlanForMonth,
} from './days';
import {
  processMealPlanInvite,
  removeCollaborator,
  removeMyselfFromMealPlan,
  sendMealPlanInvitationToFriend,
  updateCollaboratorRole,
} from './members';
import { createMealPlan, deleteMealPlan, getCollaboratingMealPlans } from './plans';

type People = Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben' | 'carl'>>>;
let { backend, uidOf, signIn } = {} as People;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben', 'carl'));
});
afterAll(() => backend.close());
beforeEach(() => signIn('anna'));

const newPlan = async () => (await createMealPlan({ name: 'May', uid: uidOf('anna') })).uid;

test('days that are planned at once all stay, each in its month and without repeats', async () => {
  const planId = await newPlan();
  const onMonth = jest.fn();
  // Starts before the month has a document, so the callback must stay silent until the first day
  // is planned.
  const stop = subscribeMealPlanForMonth(planId, '2026-05-20', onMonth);
  expect(await getMealPlanForMonth(planId, '2026-05-20')).toBeNull();

  await addRecipesToMultipleDates(planId, ['2026-05-01', '2026-05-02', '2026-06-01'], ['soup']);
  await addRecipeToMealPlan(planId, '2026-05-01', 'pie');
  // Soup is already on that day, so the union adds nothing and the order stays soup, pie.
  await addRecipeToMealPlan(planId, '2026-05-01', 'soup');
  await removeRecipeFromMealPlan(planId, '2026-05-02', 'soup');
  expect((await getMealPlanForMonth(planId, '2026-05-31'))?.plannedDates).toEqual({
    '2026-05-01': { recipeIds: ['soup', 'pie'], updated_at: expect.any(String) },
    '2026-05-02': { recipeIds: [], updated_at: expect.any(String) },
  });
  // Live updates arrive in their own time, so the test waits for the first call before it looks at
  // what was handed over.
  await until(() => onMonth.mock.calls.length);
  expect(onMonth).not.toHaveBeenCalledWith(null);
  stop();

  await deleteMealPlan(planId);
  // `deleteMealPlan` itself removes only the plan's document; the months must have gone by the
  // back end's doing.
  expect(backend.services.store.count({ from: `mealplan/${planId}/months` })).toBe(0);
});

test('a friend joins by invitation and leaves again; a stranger gets none', async () => {
  const planId = await newPlan();
  befriend(backend.services.store, uidOf('anna'), uidOf('ben'));
  const invite = (friend: string) =>
    sendMealPlanInvitationToFriend(planId, uidOf('anna'), 'May', friend);
  await expect(invite(uidOf('carl'))).rejects.toThrow();
  const { token } = await invite(uidOf('ben'));

  await signIn('ben');
  await expect(processMealPlanInvite(planId, 'guessed')).rejects.toThrow();
  await processMealPlanInvite(planId, token);
  expect(await getCollaboratingMealPlans(uidOf('ben'))).toMatchObject([{ uid: planId }]);
  await removeMyselfFromMealPlan(planId);
  expect(await getCollaboratingMealPlans(uidOf('ben'))).toEqual([]);
});

test('a new role and a removal at the same moment both hold', async () => {
  const { store } = backend.services;
  const planId = await newPlan();
  for (const name of ['ben', 'carl'] as const) addMember(store, `mealplan/${planId}`, uidOf(name));
  // Each call reads the plan and then writes; if either wrote back the whole member list from its
  // reading, the other's change could be lost.
  await Promise.all([
    removeCollaborator(planId, uidOf('ben')),
    updateCollaboratorRole({ listId: planId, collaboratorId: uidOf('carl'), newRole: 'viewer' }),
  ]);
  const { collaborators, permissions } = store.get(`mealplan/${planId}`)?.fields ?? {};
  expect(collaborators).toEqual([uidOf('anna'), uidOf('carl')]);
  expect(permissions).toEqual({ [uidOf('anna')]: 'admin', [uidOf('carl')]: 'viewer' });
  expect(await removeCollaborator('gone', uidOf('ben'))).toBe(false);
});
