import { button, test, visit } from './folderWorld';
import { expect, type Person } from './person';

test.describe.configure({ mode: 'parallel' });

const RECIPES = 130;

async function openOwnRecipes(person: Person) {
  await person.page.getByRole('tab', { name: 'Profile' }).click();
  await button(person, 'View profile').click();
  await person.page.getByRole('tab', { name: 'Recipes' }).click();
}

/** Each place shows its hits in pages. */
const places = [
  { place: 'the kitchen', path: '', field: 'Search saved recipes...' },
  { place: 'a folder', path: 'folders/suppers', field: 'Search for recipes...' },
  { place: 'a creator’s page', path: 'creator/page-', field: 'Search' },
  { place: 'the own profile', path: '', approach: openOwnRecipes, field: 'Recipes' },
];

for (const { place, path, approach, field } of places) {
  test(`every hit in ${place} can be reached`, async ({ world }) => {
    const anna = await world.person('anna', RECIPES, true);
    const { page } = anna;
    const recipes = world.recipesOf(anna);
    for (const { id } of recipes) {
      world.store.update(`recipes/${id}`, {
        creator_id: `page-${anna.uid}`,
        visibility: 'public',
      });
    }
    world.folder('suppers', anna, [], { recipes: recipes.map(({ id }) => id) });
    // All but the first round have a number.
    const hits = recipes.filter(({ name }) => / no\. \d/.test(name)).length;
    expect(hits).toBeGreaterThan(50);

    await visit(anna, path.replace(/-$/, `-${anna.uid}`));
    await approach?.(anna);
    await button(anna, field).first().dispatchEvent('click');
    await page.getByRole('textbox').last().fill('no');

    const seen = new Set<string>();
    await page.mouse.move(200, 600);
    let steps = 0;
    await expect(async () => {
      // Back again after the end, for rows that were drawn too late to be seen in passing.
      await page.mouse.wheel(0, steps++ % 80 < 40 ? 500 : -500);
      for (const text of await page.getByRole('button').allTextContents()) {
        const [name] = /^.* no\. \d/.exec(text) ?? [];
        if (name) seen.add(name);
      }
      expect(seen.size).toBe(hits);
    }).toPass();
  });
}
