import { button, test, visit } from './folderWorld';
import { expect } from './person';

const RECIPES = 60;

/** The list draws only the rows near the screen; this one is high enough for all. */
test.use({ viewport: { width: 412, height: 6000 } });

/** In the page: sixty clicks by mouse take longer than all the rest. */
async function tickAll() {
  const next = () => document.querySelector<HTMLElement>('[role=checkbox][aria-checked=false]');
  for (let box = next(); box; box = next()) {
    box.click();
    await new Promise(requestAnimationFrame);
  }
}

test('sixty recipes go on a grocery list over a slow line', async ({ world }) => {
  test.slow();
  const anna = await world.person('anna', RECIPES);
  const { page } = anna;
  world.store.set('groceryList/week', {
    listName: 'Week',
    owner_uid: anna.uid,
    collaborators: [anna.uid],
    permissions: { [anna.uid]: 'admin' },
  });
  await visit(anna, 'grocery-list');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await button(anna, 'Add a recipe to this list').click();
  await expect(async () => {
    await page.evaluate(tickAll);
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(RECIPES, {
      timeout: 1,
    });
  }).toPass();

  const line = await page.context().newCDPSession(page);
  await line.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 400,
    downloadThroughput: 80_000,
    uploadThroughput: 40_000,
  });
  await button(anna, 'Add').click();
  await expect(button(anna, 'Add a recipe to this list')).toBeVisible({ timeout: 240_000 });
  const onList = () =>
    new Set(
      world.store.query({ from: 'groceryList/week/items' }).map(({ fields }) => fields.recipeId),
    ).size;
  await expect.poll(onList, { timeout: 60_000 }).toBe(RECIPES);
});
