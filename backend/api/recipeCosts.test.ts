import type { RecipeCostEstimate, RecipeCostReduction } from '#/core/recipes/cost';
import type { Recipe } from '#/core/recipes/records';
import { pricedFood } from '../costs/prices';
import { singularWords } from '../recipes/ingredients/foods';
import { FOOD_TABLE } from '../recipes/ingredients/foodTable';
import { startTestBackend, type TestBackend } from '../testing';
import { signedIn, type TestCaller } from './testCalls';

let backend: TestBackend;
let uid: string;
let anna: TestCaller;
beforeAll(async () => {
  backend = await startTestBackend();
  uid = backend.createAccount({ username: 'anna' }).uid;
  anna = await signedIn(backend, uid);
});
afterAll(() => backend.close());

const SALAD = {
  title: 'Caesar salad',
  servings: 2,
  times: { cook_time: 10 },
  ingredients: [
    '2 chicken breasts, sliced',
    '4 tbsp olive oil',
    '40 g Parmesan, shaved',
    '1 unicorn horn',
    'salt',
  ].map((line) => ({ user_input: line, name: line })),
  directions: ['Fry the breasts in olive oil.', 'Parmesan goes on top.'].map((text) => ({ text })),
};

async function write(recipe: object): Promise<string> {
  const { body } = await anna('POST process_manual_recipe', recipe as Record<string, unknown>);
  return (body.data as { recipe_id: string }).recipe_id;
}
async function estimate(recipe_id: string) {
  const { body } = await anna('POST estimate_recipe_cost', { recipe_id, country_alpha2: 'US' });
  return body as { estimate: Required<RecipeCostEstimate>; cached: boolean };
}
async function search(recipe_id: string) {
  const request = { recipe_id, session_id: 'recipe-cost-1', country_alpha2: 'US' };
  const { body } = await anna('POST find_recipe_cost_savings', request);
  return body.reduction as Required<RecipeCostReduction>;
}
const save = (recipe_id: string, selected_original_ingredients?: string[]) =>
  anna('POST save_budget_recipe_version', {
    recipe_id,
    session_id: 'unknown',
    ...(selected_original_ingredients && { selected_original_ingredients }),
  });
const stored = (path: string) => backend.services.store.get(path)?.fields;

test('every food whose weight is known has a price', () => {
  const names = FOOD_TABLE.split('\n')
    .filter((line) => line.includes(' | '))
    .flatMap((line) => line.split(' | ')[0]?.split(', ') ?? []);
  expect(names.length).toBeGreaterThan(300);
  expect(names.filter((name) => pricedFood(name) !== singularWords(name).join(' '))).toEqual([]);
});

test('the lines add up to the total, and what can’t be weighed has no price', async () => {
  const { estimate: found } = await estimate(await write(SALAD));
  const cents = found.breakdown.map(({ amount_base_usd = 0 }) => Math.round(amount_base_usd * 100));
  expect(cents.reduce((sum, line) => sum + line, 0)).toBe(
    Math.round(found.total_amount_base_usd * 100),
  );
  expect(found.breakdown.map(({ parseable }) => parseable)).toEqual([
    true,
    true,
    true,
    false,
    false,
  ]);
  expect(found).toMatchObject({ status: 'completed', parseable_ratio: 0.6, total_count: 5 });
});

test('what only looks like an English food has no price and no nutrition', async () => {
  const id = await write({
    title: 'Paprika mit Oregano',
    servings: 2,
    ingredients: ['2 rote Paprika', '1 TL Oregano', '1 Chili'].map((name) => ({ name })),
    directions: [{ text: 'Die Paprika mit dem Oregano und der Chili braten.' }],
  });
  expect((await estimate(id)).estimate).toMatchObject({ parseable_count: 0 });
  expect(stored(`recipes/${id}`)?.nutrition).toBeUndefined();
});

test('a changed recipe is priced anew, and only then', async () => {
  const id = await write(SALAD);
  const { estimate: first } = await estimate(id);
  await search(id);
  expect((await estimate(id)).cached).toBe(true);

  await write({ ...SALAD, uid: id, ingredients: SALAD.ingredients.slice(1) });
  expect(stored(`recipes/${id}/cost_estimate/latest`)).toBeUndefined();
  expect(stored(`recipes/${id}/cost_reduction/latest`)).toBeUndefined();
  const { estimate: second, cached } = await estimate(id);
  expect(cached).toBe(false);
  expect(second.content_hash).not.toBe(first.content_hash);
  expect(second.total_amount_base_usd).toBeLessThan(first.total_amount_base_usd);
});

test('the budget version holds the chosen swaps, and its steps speak of them', async () => {
  const id = await write(SALAD);
  const { estimate: priced } = await estimate(id);
  const reduction = await search(id);
  const swaps = reduction.swaps.filter(({ has_swap }) => has_swap);
  expect(reduction.content_hash).toBe(priced.content_hash);
  expect(swaps.map(({ original_ingredient }) => original_ingredient)).toEqual(
    priced.breakdown.slice(0, 3).map(({ quantity_label }) => quantity_label),
  );

  const chosen = swaps.slice(0, 2).map((swap) => swap.original_ingredient ?? '');
  const { body } = await save(id, chosen);
  const version = stored(`recipes/${body.recipe_id}`) as unknown as Recipe;
  expect(version.ingredients?.map(({ sentence }) => sentence)).toEqual([
    '3 chicken thighs, sliced',
    '4 tbsp sunflower oil',
    '40 g Parmesan, shaved',
    '1 unicorn horn',
    'salt',
  ]);
  expect(version.directions?.map(({ text }) => text)).toEqual([
    'Fry the thighs in sunflower oil.',
    'Parmesan goes on top.',
  ]);
  expect(version).toMatchObject({ recipe_variant: 'budget', fork: { parent_recipe_id: id } });
  expect(stored(`users/${uid}/recipes/${body.recipe_id}`)).toBeDefined();
  expect(stored(`recipes/${id}`)?.name).toBe('Caesar salad');
});

test('the cheaper food doesn’t take over the size of the other one', async () => {
  const [, ...others] = SALAD.ingredients;
  const name = '2 chicken breasts, about 8 1/2 oz each, sliced';
  const id = await write({ ...SALAD, ingredients: [{ name }, ...others] });
  const { body } = await save(id);
  const version = stored(`recipes/${body.recipe_id}`) as unknown as Recipe;
  expect(version.ingredients?.[0]?.sentence).toBe('4 chicken thighs, sliced');
});

test('saving again changes the version unless the person has, and each version counts once', async () => {
  const usage = () => stored(`users/${uid}/metrics/usage`) ?? {};
  const before = Number(usage().user_lifetime_savings_usd ?? 0);
  const id = await write({ ...SALAD, title: 'Another salad' });
  const { swaps, savings_delta_base_usd: all } = await search(id);
  const { body: first } = await save(id);
  expect(first.overwrote_existing).toBe(false);
  expect(usage().user_lifetime_savings_usd).toBeCloseTo(before + all, 5);

  const { body: second } = await save(id, [swaps[1]?.original_ingredient ?? '']);
  expect(second).toMatchObject({ recipe_id: first.recipe_id, overwrote_existing: true });
  const one = swaps[1]?.estimated_savings_usd ?? 0;
  expect(usage().user_lifetime_savings_usd).toBeCloseTo(before + one, 5);

  await write({ ...SALAD, uid: first.recipe_id, title: 'My own cheap salad' });
  const { body: third } = await save(id);
  expect(third.overwrote_existing).toBe(false);
  expect(stored(`recipes/${first.recipe_id}`)?.name).toBe('My own cheap salad');
  expect((await save(id)).body.recipe_id).toBe(third.recipe_id);
  expect(usage().user_lifetime_savings_usd).toBeCloseTo(before + one + all, 5);
  const savingOf = (version: unknown) =>
    stored(`users/${uid}/recipe_cost_savings/${version}`)?.savings_delta;
  expect([first, third].map((version) => savingOf(version.recipe_id))).toEqual([one, all]);
});

test.each([
  ['an ingredient that is no longer in it', ['1 kg truffles'], 409],
  ['nothing', [], 400],
])('choosing %s is refused with a reason', async (_, chosen, status) => {
  const answer = await save(await write(SALAD), chosen);
  expect(answer).toMatchObject({ status, body: { message: expect.stringMatching(/\w+ \w+/) } });
});

test('nobody learns what a hidden recipe costs', async () => {
  const id = await write(SALAD);
  const stranger = await signedIn(backend, backend.createAccount().uid);
  for (const path of ['estimate_recipe_cost', 'find_recipe_cost_savings']) {
    expect((await stranger(`POST ${path}`, { recipe_id: id })).status).toBe(404);
  }
});
