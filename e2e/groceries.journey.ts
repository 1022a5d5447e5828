/*
 * Journeys through the grocery lists: filling them by hand or from a recipe, sorting, ticking,
 * correcting, clearing, sharing, and going on without reception. Items are found as checkboxes by
 * name, and `cardOf` tells from their place on the screen which card they stand in. `startList`
 * begins without a list and names one, while `arrive` with a number of groceries begins with a
 * list already filled. Where two devices show one list, a change made on one is awaited on the
 * other. The high viewport holds unless a group of tests sets its own.
 */
import type { Page } from '@playwright/test';
import { expect, type Person, test } from './person';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/**
 * Leaving out `checked` finds the item whether it is ticked or not; true or false also demands
 * that state.
 */
const item = (page: Page, name: string | RegExp, checked?: boolean) =>
  page.getByRole('checkbox', { name, exact: true, checked });
const field = (page: Page) => page.getByRole('textbox', { name: 'Add item to your list' });

async function declineSharing(page: Page) {
  const prompt = page.getByRole('dialog', { name: 'Get the house in sync.' });
  await prompt.getByRole('button', { name: 'Close' }).click();
  await expect(prompt).toHaveCount(0);
}

async function nameNewList(page: Page, name: string) {
  await page.getByRole('textbox', { name: 'List name' }).fill(name);
  await button(page, 'Create').click();
  await expect(page.getByRole('textbox', { name: 'List name' })).toHaveCount(0);
}

/** Arrives without a list, and is asked for one at the first try to add something. */
async function startList(person: Person, name: string, recipes = 0) {
  const { page } = person;
  // At most 11 characters: a "p" and the last ten of the person's name.
  await person.arrive({ username: `p${person.name.slice(-10)}`, recipes });
  await page.getByRole('tab', { name: 'Grocery List' }).click();
  await button(page, 'Add a recipe to this list').click();
  await nameNewList(page, name);
  await declineSharing(page);
}

/**
 * The first "Add" opens the field and the second sends the text. Escape has to wait until the
 * field is empty and the button ready again, because leaving with unsent text brings up the
 * question "Stop adding items?".
 */
async function type(page: Page, text: string) {
  await button(page, 'Add').click();
  await field(page).fill(text);
  await button(page, 'Add').click();
  await expect(field(page)).toHaveValue('');
  await expect(button(page, 'Add')).toBeEnabled();
  await page.keyboard.press('Escape');
}

test('a line that is added between others is typed there', async ({ person, page }) => {
  await startList(person, 'Weekend');
  await button(page, 'Add').click();
  await field(page).fill('milk\neggs');
  // `fill` leaves the caret behind "eggs". Up and End take it behind "milk", and Enter opens the
  // line between them. The keys then come one by one, so that a caret which jumps away while
  // typing would put letters in the wrong line.
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('End');
  await page.keyboard.press('Enter');
  await page.keyboard.type('salt', { delay: 50 });
  await expect(field(page)).toHaveValue('milk\nsalt\neggs');
});

type Box = { x: number; y: number; width: number; height: number };

/** The list draws only the rows near the screen; this one is high enough for all. */
const TALL = { width: 412, height: 2600 };
test.use({ viewport: TALL });

/** The title of the card in which the item stands. */
async function cardOf(page: Page, name: string) {
  // The card's title is the nearest heading above the item. With headings at 100, 400 and 900 and
  // an item at 520, the first two lie above, and sorting downwards puts 400 first. Without a
  // heading above, the result is undefined. Item and headings are measured one after the other, so
  // callers poll while rows may still be moving.
  const top = (await item(page, name).boundingBox())?.y ?? 0;
  const titles = await page
    .getByRole('heading')
    .evaluateAll((all) =>
      all.map((h) => ({ y: h.getBoundingClientRect().y, text: h.textContent })),
    );
  return titles.filter(({ y }) => y < top).sort((a, b) => b.y - a.y)[0]?.text;
}

test('groceries: from a doubled recipe and typed lines to an empty list', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'recipes/shakshuka');
  await button(page, 'Save this Recipe').click();
  await button(page, /Shakshuka/).click();
  await button(page, 'Recipe assistant').click();
  await button(page, 'Add to grocery list').click();
  // One step doubles the servings, from which the 12 eggs further down come. The 12 on the next
  // button counts the recipe's lines, as "Shakshuka (12)" does later.
  await page.getByRole('slider', { name: 'Servings' }).press('ArrowRight');
  await button(page, 'Add 12 items').click();
  await button(page, 'Create new list').click();
  await nameNewList(page, 'Weekend');
  await declineSharing(page);
  await expect(item(page, '12 eggs')).toBeVisible();

  // Held until the question stands, which letting it go mustn't answer.
  await button(page, 'Add').click();
  // Text that hasn't been sent is what makes Escape ask before it closes the field.
  await field(page).fill('salt');
  await page.keyboard.down('Escape');
  await expect(page.getByText('Stop adding items?')).toBeVisible();
  await page.keyboard.up('Escape');
  await button(page, 'Yes, stop').click();
  await expect(field(page)).toHaveCount(0);

  // A comma between digits is a decimal sign and a comma before a space parts two items, so this
  // makes three: "1.5 kg flour", "5 onions" and "milk".
  await type(page, '1,5 kg flour, 5 onions, milk');
  await expect.poll(() => cardOf(page, '1.5 kg flour')).toMatch(/^Baking/);
  await expect.poll(() => cardOf(page, '5 onions')).toMatch(/^Produce/);
  await expect.poll(() => cardOf(page, 'milk')).toMatch(/^Dairy/);

  await item(page, 'milk').click();
  await expect.poll(() => cardOf(page, 'milk')).toBe('Completed items (1)');

  // A row that was only touched stays its recipe's.
  await button(page, 'Edit').click();
  await page.getByRole('textbox', { name: '12 eggs' }).click();
  await page.getByRole('textbox', { name: '5 onions' }).fill('3 leeks');
  await button(page, 'Done').click();
  await expect(item(page, '3 leeks')).toBeVisible();
  await expect(item(page, '5 onions')).toHaveCount(0);
  await button(page, 'By Aisle').click();
  await page.getByRole('radio', { name: 'By Recipe' }).click();
  await expect.poll(() => cardOf(page, '12 eggs')).toBe('Shakshuka (12)');
  // Of the three typed items milk is ticked and stands among the completed, which leaves the flour
  // and the leeks. No poll is needed, since the line above has already waited for the new sorting.
  expect(await cardOf(page, '3 leeks')).toBe('Others (2)');

  // "Clear" takes away what is ticked, here the milk. "Clear all" in edit mode empties the list
  // after a question, and the recipe's own button goes with it.
  await button(page, 'Clear').click();
  await expect(item(page, 'milk')).toHaveCount(0);
  await button(page, 'Edit').click();
  await button(page, 'Clear all').click();
  await button(page, 'Yes, delete').click();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(button(page, 'Shakshuka')).toHaveCount(0);
});

for (const [locale, clear, done] of [
  ['de-DE', 'Alles löschen', 'Fertig'],
  ['tr-TR', 'Tümünü temizle', 'Tamamlamak'],
] as const) {
  test.describe(locale, () => {
    test.use({ locale, viewport: { width: 360, height: 740 } });

    test('groceries: what deletes everything asks first, and stands away from "Edit" and "Done"', async ({
      person,
      page,
    }) => {
      await person.arrive({ groceries: 3 }, 'grocery-list');
      await expect(page.getByRole('checkbox')).toHaveCount(3);
      // Buttons in the dialogs are picked by their place because their names change with the
      // language. The first one closes this prompt; the last one, further down, answers the
      // question so that the three items stay.
      await page.getByRole('dialog').getByRole('button').first().click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
      const edit = page.getByRole('button', { name: /^(Bearbeiten|Düzenlemek)$/ });
      // Measured before the click, because "Edit" gives way to "Done" in edit mode.
      const before = (await edit.boundingBox()) as Box;
      await edit.click();
      await expect(button(page, done)).toBeInViewport({ ratio: 1 });
      const after = (await button(page, clear).boundingBox()) as Box;
      // A second tap on the spot where "Edit" was mustn't hit the deletion. With "Edit" at x 280,
      // y 60 and 40 high, a button from x 16 that is 200 wide ends at 216 and passes; one that
      // ends at 300 passes if it starts at y 100 or lower.
      const isBeside = after.x + after.width <= before.x || before.y + before.height <= after.y;
      expect(isBeside).toBe(true);

      await button(page, clear).click();
      await page.getByRole('dialog').getByRole('button').last().click();
      await button(page, done).click();
      await expect(page.getByRole('checkbox')).toHaveCount(3);
    });
  });
}

test.describe('on a phone', () => {
  test.use({ viewport: { width: 412, height: 915 } });

  test('groceries: the keyboard alone reaches each of sixty, and ticks the ones it is on', async ({
    person,
    page,
  }) => {
    await person.arrive({ groceries: 60 }, 'grocery-list');
    await expect(page.getByRole('dialog')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);

    // Looked up anew at each use, so it follows the focus from element to element.
    const focus = page.locator(':focus');
    // Presses Tab at least once, and goes on past whatever isn't a checkbox. It fails if the item
    // reached isn't in the expected state, and otherwise returns its name.
    async function goToItem(isTicked: boolean) {
      do await page.keyboard.press('Tab');
      while ((await focus.getAttribute('role')) !== 'checkbox');
      expect(await focus.isChecked()).toBe(isTicked);
      return String(await focus.getAttribute('aria-label'));
    }

    const reached: string[] = [];
    const ticked: string[] = [];
    while (reached.length < 60) {
      const name = await goToItem(false);
      reached.push(name);
      // Items are ticked near the start, in the middle and at the very end, where no unticked row
      // is left to take the place.
      if (![10, 30, 60].includes(reached.length)) continue;
      ticked.push(name);
      await page.keyboard.press('Space');
      // The focus goes on to what takes the place of the row, from where the next Tab would skip it.
      await expect(focus).not.toHaveAccessibleName(name);
      // After the 10th is ticked the focus is already on its successor. One step back lets the
      // next Tab land on that row, so it is counted as the 11th.
      await page.keyboard.press('Shift+Tab');
    }
    // Sixty different names in sixty steps: no item was reached twice, so none was left out.
    expect(new Set(reached).size).toBe(60);
    const completed = [await goToItem(true), await goToItem(true), await goToItem(true)];
    expect(completed.sort()).toEqual(ticked.sort());

    // Far from the row that had the focus, the keys still scroll.
    const start = page.getByRole('button', { name: 'Add a recipe to this list' });
    await expect(start).not.toBeInViewport();
    // One PageUp moves about a screen, so the key is pressed until the top of the list has come
    // into view.
    await expect(async () => {
      await page.keyboard.press('PageUp');
      await expect(start).toBeInViewport({ timeout: 300 });
    }).toPass();

    const add = button(page, 'Add');
    await add.press('Enter');
    await expect(field(page)).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(add).toBeFocused();
  });
});

test('groceries: whoever corrects a line that somebody else ticks deletes nothing by typing on', async ({
  person,
  meet,
  page,
}) => {
  await person.arrive({ groceries: 6 }, 'grocery-list');
  await declineSharing(page);
  const other = await meet();
  await other.open('grocery-list');
  // Signed in to the same account, so both devices work on one list.
  await other.signInAs(person.uid);
  const boxes = other.page.getByRole('checkbox', { checked: false });
  const bins = button(page, /^Delete /);
  await expect(boxes).toHaveCount(6);

  // In one card, so that a row takes the place of the other.
  await button(page, 'By Aisle').click();
  await page.getByRole('radio', { name: 'By Recipe' }).click();
  await button(page, 'Edit').click();
  // The second row has neighbours on both sides, so another one can move into its place when it
  // goes.
  const line = page.getByRole('textbox').nth(1);
  const name = String(await line.getAttribute('aria-label'));
  await line.press('End');
  await item(other.page, name).click();
  await expect(bins).toHaveCount(5);
  // The space bar presses a button that has the focus. Had the focus slipped to a bin when the row
  // left, the leading spaces would delete a further item.
  await page.keyboard.type('   and more', { delay: 50 });
  // What leaves takes half a second.
  await page.waitForTimeout(1000);
  await expect(bins).toHaveCount(5);
  await expect(boxes).toHaveCount(5);

  // The same after a bin: then the space bar scrolls.
  await bins.nth(1).click();
  await expect(bins).toHaveCount(4);
  await page.keyboard.type('   ', { delay: 50 });
  // The count is already 4, so checking at once would pass too early; a deletion by the spaces
  // needs time to show.
  await page.waitForTimeout(1000);
  await expect(bins).toHaveCount(4);
});

/**
 * Ends in "apple pie" with no colon before it, which leaves out longer labels that contain one.
 */
const APPLE_PIE = /^[^:]*apple pie$/i;

test('groceries: two people change one list at once, until one is taken off it', async ({
  person: anna,
  meet,
}) => {
  const ben = await meet();
  const [a, b] = [anna.page, ben.page];
  await Promise.all([startList(anna, 'Home', 1), startList(ben, 'Mine')]);
  await type(a, 'milk, eggs, rice, salt, tea');

  // Without these permissions the page couldn't read back the link that it has just copied.
  await a.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(a, 'More').click();
  await button(a, 'Copy link').click();
  await expect(a.getByText('Link Copied!')).toBeVisible();
  await ben.tapLink(await a.evaluate(() => navigator.clipboard.readText()));
  await button(b, 'Accept').click();
  await expect(button(b, 'Home')).toBeVisible();

  // Nobody else can read Anna's recipe, except while it is on the list.
  await button(a, 'Add a recipe to this list').click();
  await item(a, APPLE_PIE).click();
  await button(a, 'Add').click();
  await button(b, APPLE_PIE).click();
  await expect(b.getByRole('tab', { name: 'Directions' })).toBeVisible();
  await b.goBack();
  await button(a, 'Edit').click();
  await button(a, /^Delete .*apple pie/i).click();
  await button(a, 'Yes, delete').click();
  await button(a, 'Done').click();
  await expect(button(b, APPLE_PIE)).toHaveCount(0);

  // One person's round of shopping. The dispatched clicks don't wait for a row to come to rest,
  // which it may not do while the other person's changes move the list.
  async function shop(page: Page, tick: string, remove: string, add: string) {
    await item(page, tick).dispatchEvent('click');
    await button(page, 'Edit').click();
    await button(page, `Delete ${remove}`).dispatchEvent('click');
    await button(page, 'Done').click();
    await type(page, add);
  }
  await expect(item(b, 'milk', false)).toBeVisible();
  // Both tick the milk before either hears of the other.
  await Promise.all([a, b].map((page) => page.clock.install()));
  // Stops the timers of both pages. The clock can be moved forward but not back, so the moment to
  // stop at is set a minute ahead.
  await Promise.all([a, b].map((page) => page.clock.pauseAt(Date.now() + 60_000)));
  for (const page of [a, b]) {
    await item(page, 'milk').dispatchEvent('click');
    await expect(item(page, 'milk', true)).toBeVisible();
  }
  // Time has to run again before `shop`, whose steps wait for the pages to respond.
  await Promise.all([a, b].map((page) => page.clock.resume()));
  await Promise.all([shop(a, 'eggs', 'salt', 'apples'), shop(b, 'rice', 'tea', 'bananas')]);

  for (const page of [a, b]) {
    const named = (checked: boolean) =>
      page
        .getByRole('checkbox', { checked })
        .evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel).sort());
    // Of milk, eggs, rice, salt and tea, Anna ticks eggs and Ben rice, while salt and tea are
    // deleted. The milk that both ticked must stay ticked, not be turned back by the second tick.
    await expect.poll(() => named(true)).toEqual(['eggs', 'milk', 'rice']);
    await expect.poll(() => named(false)).toEqual(['apples', 'bananas']);
  }

  await button(a, 'More').click();
  await button(a, 'Manage access').click();
  await button(a, /^More for /).click();
  await button(a, /^Remove/).click();
  await button(a, 'Remove').last().click();
  await expect(a.getByText('1 Person')).toBeVisible();
  // Having lost the shared list, Ben's page goes to his own, which is empty, without an error on
  // the way.
  await expect(button(b, 'Mine')).toBeVisible();
  await expect(b.getByRole('checkbox')).toHaveCount(0);
  await expect(b.getByText('An error occurred')).toHaveCount(0);
});

test.describe(() => {
  test.use({ expectedErrors: /ERR_INTERNET_DISCONNECTED|Could not reach Cloud Firestore/ });

  test('groceries: what is typed and ticked without reception is on the list, and stays', async ({
    person,
    page,
    meet,
  }) => {
    await startList(person, 'Home');
    await type(page, 'milk');
    await page.context().setOffline(true);
    await type(page, '5 onions');
    await type(page, 'rice');
    await item(page, 'milk').click();
    await expect.poll(() => cardOf(page, 'milk')).toBe('Completed items (1)');
    // A second press takes the tick off again, so the tablet must find the milk unticked later on.
    await item(page, 'milk').click();
    await expect.poll(() => cardOf(page, 'milk')).toMatch(/^Dairy/);
    await item(page, 'rice').press(' ');
    await expect.poll(() => cardOf(page, 'rice')).toBe('Completed items (1)');
    await button(page, 'Edit').click();
    await page.getByRole('textbox', { name: '5 onions' }).fill('3 leeks');
    await button(page, 'Done').click();
    await expect(item(page, '3 leeks')).toBeVisible();
    await button(page, 'Home').click();
    await button(page, 'Create new list').click();
    await nameNewList(page, 'Party');
    await expect(button(page, 'Party')).toBeVisible();
    await type(page, 'crisps');
    await expect(item(page, 'crisps')).toBeVisible();
    await page.context().setOffline(false);

    // This device was not there while the changes were made, so what it shows must have come
    // through the back end.
    const tablet = await meet();
    await tablet.open();
    await tablet.signInAs(person.uid);
    await tablet.page.getByRole('tab', { name: 'Grocery List' }).click();
    async function choose(list: string) {
      // The button that opens the choice carries the name of the current list, which may be either
      // of the two.
      await button(tablet.page, /^(Home|Party)$/).click();
      await tablet.page.getByRole('radio', { name: list }).click();
    }
    await choose('Party');
    await expect(item(tablet.page, 'crisps', false)).toBeVisible();
    await choose('Home');
    await expect(item(tablet.page, 'rice', true)).toBeVisible();
    await expect(item(tablet.page, 'milk', false)).toBeVisible();
    await expect(item(tablet.page, '3 leeks', false)).toBeVisible();
  });

  test('groceries: lines that were still on their way when the app closed are on the list', async ({
    person,
    page,
  }) => {
    await startList(person, 'Home');
    await type(page, 'milk');
    // A handler that does nothing leaves the request hanging, neither answered nor failed. So the
    // new lines stay on their way to the back end until the page is reloaded.
    await page.route('**/process_ingredient_ai', () => {});
    await page.route('**/Write/channel**', () => {});
    await type(page, '5 onions, rice');
    await expect(item(page, 'rice')).toBeVisible();

    await page.reload();
    // The routes still hold after the reload, so the writes remain blocked and the two later lines
    // have to come from what the browser kept. A count of 1 rules out both a lost and a doubled
    // line.
    for (const name of ['milk', '5 onions', 'rice']) await expect(item(page, name)).toHaveCount(1);
  });
});
