/*
 * Browser journeys that fill, edit, sort, share and delete recipe folders, with the `world`
 * fixture giving a test its own back end. The tests write people and folders straight into the
 * store, sign in through the app, act by the names of buttons, and compare the screen with what
 * the store then holds. Positions in the result of `world.recipesOf` follow the kitchen's order,
 * which the expected lists are built on. A click returns before its save is through, so the store
 * is read after the screen has moved on, or is polled.
 */
import { dragOnto, POINTERS } from './dragging';
import { button, test, visit } from './folderWorld';
import { expect, type Person } from './person';

const count = ({ page }: Person, recipes: number) =>
  page.getByText(`${recipes} ${recipes === 1 ? 'Recipe' : 'Recipes'}`, { exact: true });
/**
 * An undefined name, which `c?.name` allows, falls back to the empty default, so "Move undefined"
 * is not what gets looked for.
 */
const grip = (person: Person, name = '') => button(person, `Move ${name}`);

/**
 * The second click waits until the menu has brought up its button, so the opening needs no wait of
 * its own.
 */
async function choose(person: Person, action: string) {
  await button(person, 'Folder Actions').click();
  await button(person, action).click();
}

test('a folder is filled, searched, renamed, thinned out and deleted', async ({ world }) => {
  const anna = await world.person('anna', 4);
  const { page } = anna;
  // The third name is skipped. The cast promises four strings to the compiler, which holds because
  // `anna` was made with 4 recipes.
  const [first, second, , last] = world.recipesOf(anna).map(({ name }) => name) as [
    string,
    string,
    string,
    string,
  ];
  world.folder('suppers', anna);
  await visit(anna, 'folders/suppers');

  await button(anna, 'Add recipes').click();
  await button(anna, first).click();
  await expect(page.getByText('Added 1 recipe to Suppers')).toBeVisible();
  await expect(button(anna, first)).toHaveCount(0);
  // The filter stays on `last` while that recipe is added. An added recipe leaves the chooser, so
  // the filter then has nothing left to match.
  await page.getByPlaceholder('Search your recipes...').fill(last);
  await expect(button(anna, second)).toHaveCount(0);
  await button(anna, last).click();
  await expect(page.getByText('No results found')).toBeVisible();
  await button(anna, 'Close').click();
  await expect(count(anna, 2)).toBeVisible();

  // The search field lies above the place where the list rests.
  const search = button(anna, 'Search for recipes...');
  await expect(search).not.toBeInViewport();
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  // The wheel call also returns before the scrolling is done, hence the poll for the resting place
  // before the click.
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, -70);
  await expect.poll(async () => (await search.boundingBox())?.y).toBe(76);
  await search.click();
  // A pattern that is open at the end, because a row's name may go on after the recipe's.
  await expect(button(anna, new RegExp(`^${first}`))).toBeVisible();
  await page.getByPlaceholder('Search this folder').fill(last);
  await expect(button(anna, new RegExp(`^${first}`))).toHaveCount(0);
  await expect(button(anna, new RegExp(`^${last}`))).toBeVisible();
  await button(anna, 'Cancel').click();
  // Whoever comes back finds the folder as it was opened.
  await expect(search).not.toBeInViewport();
  // Scrolled once more before leaving, so that a position kept during the visit to the recipe
  // would show up after `goBack`.
  await page.mouse.move(200, 300);
  await page.mouse.wheel(0, -70);
  await expect(search).toBeInViewport();
  await button(anna, new RegExp(`^${first}`)).click();
  await expect(page).toHaveURL(/recipes/);
  await page.goBack();
  await expect(search).not.toBeInViewport();

  await choose(anna, 'Edit');
  const name = page.getByPlaceholder('Folder name');
  // These are 40 characters where 30 are allowed, so Save keeps the screen open with "40/30", and
  // the store must still say "Suppers".
  await name.fill('A name that is far too long for a folder');
  await button(anna, 'Save').click();
  await expect(page.getByText('40/30')).toBeVisible();
  // Cancelling with a changed name brings up a question. "Keep editing" stays on the screen, so
  // the same field can be filled again below.
  await button(anna, 'Cancel').click();
  await button(anna, 'Keep editing').click();
  expect(world.stored('suppers')?.name).toBe('Suppers');
  await name.fill('Sundays');
  // The wait has to begin before the click that causes the event, and is awaited after it:
  // awaiting it here would block the click.
  const chooser = page.waitForEvent('filechooser');
  await button(anna, 'Change Photo').click();
  await (await chooser).setFiles('backend/samples/photos/flowers.jpg');
  await expect(page.locator('img[src^="blob:"], img[src^="data:image/jpeg"]')).toBeVisible();
  await button(anna, 'Save').click();
  // The field goes when the edit screen closes. That marks the end of the save, so the store can
  // be read below without polling.
  await expect(name).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Sundays' })).toBeVisible();
  expect(world.stored('suppers')?.display_media).toMatchObject([
    { storage_path: expect.stringMatching(/^folders\/suppers\//) },
  ]);

  // Which of the two recipes goes doesn't matter, for what is checked is the count falling from 2
  // to 1.
  await button(anna, /^More for /)
    .first()
    .click();
  await button(anna, 'Remove Recipe from this Folder').click();
  await button(anna, 'Yes, I want to remove').click();
  await expect(count(anna, 1)).toBeVisible();

  await choose(anna, 'Delete folder');
  await button(anna, 'Yes, I want to delete').click();
  await expect(page).toHaveURL(/\/home$/);
  await expect(page.getByText('Folder deleted')).toHaveCount(0);
  expect(world.stored('suppers')).toBeUndefined();
});

test.describe('when two saves meet', () => {
  // The later one is turned back and sent again, which the browser reports.
  test.use({ expectedErrors: /status of 400/ });

  test('two people edit one folder at once, and neither loses anything', async ({ world }) => {
    const [anna, ben] = [await world.person('anna', 3), await world.person('ben', 5)];
    const [a, b, c] = world.recipesOf(anna);
    // The last of Ben's five, from his own kitchen, so it can't be mistaken for one that the
    // folder already holds.
    const bens = world.recipesOf(ben)[4];
    world.folder('suppers', anna, [[ben, 'admin']], {
      recipes: world.recipesOf(anna).map(({ id }) => id),
    });
    await Promise.all([visit(anna, 'folders/suppers'), visit(ben, 'folders/suppers')]);

    await choose(anna, 'Edit');
    // On Anna's screen [a, b, c] becomes [c, a, b], which stays unsaved until both press Save
    // together.
    await dragOnto(grip(anna, c?.name), grip(anna, a?.name), 'mouse');

    await button(ben, 'Add recipes').click();
    await button(ben, bens?.name ?? '').click();
    await button(ben, 'Close').click();
    // Adding takes effect without a Save, so the folder counts 3 + 1 recipes before Ben begins to
    // edit.
    await expect(count(ben, 4)).toBeVisible();
    await choose(ben, 'Edit');
    await button(ben, `Remove ${b?.name}`).click();
    await expect(grip(ben, b?.name)).toHaveCount(0);

    await Promise.all([button(anna, 'Save').click(), button(ben, 'Save').click()]);
    // Anna's move gives [c, a, b], Ben's addition goes to the end and his removal takes out b,
    // which leaves c, a and Ben's recipe. The result must be the same whichever save comes first.
    await expect.poll(() => world.stored('suppers')?.recipes).toEqual([c?.id, a?.id, bens?.id]);
    for (const person of [anna, ben]) {
      await expect(button(person, 'Save')).toHaveCount(0);
      await expect(count(person, 3)).toBeVisible();
    }
  });
});

test('a row that is still folding away when Save is pressed leaves too', async ({ world }) => {
  const anna = await world.person('anna', 2);
  const [gone, kept] = world.recipesOf(anna);
  world.folder('suppers', anna, [], { recipes: world.recipesOf(anna).map(({ id }) => id) });
  await visit(anna, 'folders/suppers');
  await choose(anna, 'Edit');
  await anna.page.getByPlaceholder('Folder name').fill('Sundays');
  await button(anna, `Remove ${gone?.name}`).click();
  // A dispatched event skips the waiting that `click` does for a button to be ready and still, so
  // the press lands while the removed row is folding away.
  await button(anna, 'Save').dispatchEvent('click');
  await expect(button(anna, 'Save')).toHaveCount(0);
  expect(world.stored('suppers')).toMatchObject({ name: 'Sundays', recipes: [kept?.id] });
});

for (const pointer of POINTERS) {
  test(`a folder of 300 reads one page to open, and is sorted by ${pointer}`, async ({ world }) => {
    const [anna, ben] = [await world.person('anna', 300), await world.person('ben')];
    const recipes = world.recipesOf(anna);
    const ids = recipes.map(({ id }) => id);
    world.folder('suppers', anna, [[ben, 'admin']], { recipes: ids });
    // Ben's own kitchen is empty, so every recipe that his app asks for is the folder's.
    const read = new Set<string>();
    // Listening starts before the visit, or the first reads would be missed. The body is decoded
    // because the slashes that the pattern looks for may be escaped in it.
    ben.page.on('request', (request) => {
      const asked = decodeURIComponent(request.postData() ?? '');
      for (const [, id = ''] of asked.matchAll(/documents\/recipes\/([^"/]+)/g)) read.add(id);
    });
    await visit(ben, 'folders/suppers');
    await expect(button(ben, new RegExp(`^${recipes[0]?.name}`))).toBeVisible();
    await button(ben, 'Folder Actions').click();
    await expect(button(ben, 'Leave this folder')).toBeVisible();
    // Both sides are sorted because the order of the reads doesn't matter. `slice` makes a copy,
    // so `ids` keeps the order that the expected result is built from below.
    expect([...read].sort()).toEqual(ids.slice(0, 10).sort());

    await button(ben, 'Edit').click();
    const [upper, lower] = [grip(ben, recipes[60]?.name), grip(ben, recipes[62]?.name)];
    // Rows are added as the list is scrolled, so the last grip present is brought into view again
    // and again until row 70 exists, well past the rows to be dragged.
    await expect(async () => {
      await button(ben, /^Move /)
        .last()
        .scrollIntoViewIfNeeded();
      await expect(grip(ben, recipes[70]?.name)).toBeAttached({ timeout: 1000 });
    }).toPass();
    await upper.evaluate((node) => node.scrollIntoView({ block: 'center' }));
    await dragOnto(lower, upper, pointer);
    await button(ben, 'Save').click();
    // Row 62 is dropped on row 60 and pushes 60 and 61 down by one. Rows 0 to 59 and those from 63
    // on keep their places.
    const sorted = [...ids.slice(0, 60), ids[62], ids[60], ids[61], ...ids.slice(63)];
    await expect.poll(() => world.stored('suppers')?.recipes).toEqual(sorted);
  });
}

test('what the back end refuses is seen, and nothing on the screen is lost', async ({ world }) => {
  const [anna, ben] = [await world.person('anna', 1), await world.person('ben')];
  const { page } = anna;
  const recipe = world.recipesOf(anna)[0]?.name ?? '';
  // Both functions write the same folder anew under the open page. `owned` makes Anna its admin,
  // and `lost` gives it to Ben and leaves her a viewer, who can see it but is refused changes.
  // Calling `lost` between opening a screen and pressing its button makes the refusal come from
  // the back end.
  const owned = () => world.folder('suppers', anna);
  const lost = () => world.folder('suppers', ben, [[anna, 'viewer']]);
  owned();
  await visit(anna, 'folders/suppers');

  await button(anna, 'Add recipes').click();
  await expect(button(anna, recipe)).toBeVisible();
  lost();
  await button(anna, recipe).click();
  await expect(page.getByText(`Could not add ${recipe}`)).toBeVisible();
  await expect(button(anna, recipe)).toBeEnabled();
  await button(anna, 'Close').click();

  owned();
  await choose(anna, 'Delete folder');
  lost();
  await button(anna, 'Yes, I want to delete').click();
  await expect(page.getByText('Please try again later')).toBeVisible();
  await button(anna, 'OK').click();
  await expect(page.getByRole('heading', { name: 'Suppers' })).toBeVisible();

  // The edit screen also opens straight from a folder's menu in the kitchen.
  owned();
  await button(anna, 'Back').click();
  // Held for a second, which opens the folder's menu where a short click would open the folder.
  await button(anna, /^Suppers/).click({ delay: 1000 });
  await button(anna, 'Edit').click();
  await page.getByPlaceholder('Folder name').fill('Sundays');
  lost();
  await button(anna, 'Save').click();
  await expect(page.getByText('Save', { exact: true })).toHaveCount(0);
  await button(anna, 'OK').click();
  await expect(button(anna, 'Save')).toHaveAttribute('aria-busy', 'false');
  await expect(page.getByPlaceholder('Folder name')).toHaveValue('Sundays');
  owned();
  // The button ignores a press that follows another too closely.
  await expect(async () => {
    // Once a save has gone through, the button is gone and the click fails. That failure is
    // swallowed, and the name in the store decides whether to try again.
    await button(anna, 'Save')
      .click({ timeout: 1000 })
      .catch(() => {});
    expect(world.stored('suppers')?.name).toBe('Sundays');
  }).toPass();
  await expect(button(anna, 'Save')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Sundays' })).toBeVisible();
});
