import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';

import { dragOnto } from './dragging';
import { expect, type Person, test } from './person';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const question = (page: Page) => page.getByRole('dialog', { name: 'Go Back?' });

async function openEditor(person: Person) {
  const { page } = person;
  await person.arrive({ recipes: 1 });
  await button(page, 'Add').click();
  await button(page, /Manual/).click();
  await expect(page.getByRole('heading', { name: 'Create Recipe' })).toBeInViewport();
  // The sheet that led here has a Close button too, until it has slid away.
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

async function addPhotos(page: Page, ...dishes: string[]) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add Photo').first().click();
  await (await chooser).setFiles(
    dishes.map((dish) => ({
      name: `${dish}.webp`,
      mimeType: 'image/webp',
      buffer: readFileSync(`backend/seed/pictures/${dish}_300x300.webp`),
    })),
  );
}

/** Runs in the page: how much of a person's work still waits on this phone. */
const countUnsent = () =>
  new Promise<number>((resolve) => {
    indexedDB.open('tavo').onsuccess = ({ target }) => {
      const { result } = target as IDBOpenDBRequest;
      const asked = result.transaction('values').objectStore('values').getAllKeys();
      asked.onsuccess = () => {
        result.close();
        resolve(asked.result.filter((key) => String(key).startsWith('unsent_work/')).length);
      };
    };
  });

/** A line ends with Return; "⇥" is the Tab key. */
async function type(page: Page, ...lines: string[]) {
  for (const line of lines) {
    if (line === '⇥') await page.keyboard.press('Tab');
    else await page.keyboard.type(`${line}\n`);
  }
}

async function setTime(page: Page, dial: string, wheel: string, steps: number) {
  await button(page, new RegExp(`${dial}$`)).click();
  for (let step = 0; step < steps; step++) {
    await page.getByRole('slider', { name: wheel }).press('ArrowUp');
  }
  await button(page, 'Save').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

test('a recipe is written from the keyboard, sorted, and opens as written', async ({
  person,
  page,
}) => {
  await openEditor(person);
  await field(page, 'Write your recipe name').fill('Oma’s apple pie');
  await field(page, 'Write a description').fill('For Sundays.');
  await addPhotos(page, 'brownies', 'apple-pie', 'focaccia');
  const photo = (number: number) => page.getByRole('group', { name: `Photo ${number}` });
  await expect(photo(3)).toBeVisible();
  const pie = await photo(2).locator('img').getAttribute('src');
  await dragOnto(photo(2), photo(1), 'mouse');
  await expect(photo(1).locator('img')).toHaveAttribute('src', pie ?? '');

  await button(page, 'More').click();
  await setTime(page, 'Prep', 'Minutes', 5);
  await setTime(page, 'Cook', 'Hours', 1);

  await field(page, 'Ingredients (Section)').fill('Dough');
  await type(page, '⇥', '125 g butter', '250 g flour', '⇥', '');
  // A new section's title is left with the Tab key, too.
  await page.keyboard.type('Filling');
  await type(page, '⇥', '4 apples', '⇥', '⇥', '⇥');
  await type(page, 'The day before', 'Knead and chill.', '⇥', '');
  await type(page, 'Baking', 'Bake it.', 'Fill the tin.', '⇥', '⇥', '⇥', 'Good with cream.');
  // The last line gets no Return.
  await page.keyboard.type('Keeps three days.');

  const handle = (line: string) => button(page, `Move ${line}`);
  for (const [line, place, pointer] of [
    ['250 g flour', '125 g butter', 'mouse'],
    ['Bake it.', 'Fill the tin.', 'finger'],
  ] as const) {
    await handle(line).evaluate((grip) => grip.scrollIntoView({ block: 'center' }));
    await dragOnto(handle(line), handle(place), pointer);
  }
  await button(page, 'Next').click();

  await expect(page.getByRole('heading', { name: 'Oma’s apple pie' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Create Recipe' })).toHaveCount(0);
  await page.reload();
  await expect(button(page, '2 servings')).toBeVisible();
  await expect(page.locator('body')).toContainText(/Prep: 5 mins.*Cook: 1 hr/s);
  await expect(page.locator('body')).toContainText(
    /Dough.*250 g flour.*125 g butter.*Filling.*4 apples/s,
  );
  await page.getByRole('tab', { name: 'Directions' }).click();
  await expect(page.locator('body')).toContainText(
    /The day before.*Knead and chill.*Baking.*Fill the tin.*Bake it/s,
  );
  await expect(page.locator('body')).toContainText(/Good with cream.*Keeps three days/s);

  await button(page, /1 ?\/ ?3/).click();
  await expect(page.getByRole('img', { name: /^Photo \d/ })).toHaveCount(3);
});

test('who changes a recipe while cooking goes on with the timer and the ticks', async ({
  person,
  page,
}) => {
  await person.arrive();
  await person.share({ url: person.sample('lemon-orzo') });
  await button(page, /Lemon Orzo/).click();
  const box = (name: string | RegExp) => page.getByRole('checkbox', { name });
  await box('2 lemons').click();
  await box('150 g feta').click();
  const cost = button(page, /^Recipe cost/).getByText(/^\$\d/);
  const costBefore = await cost.innerText();
  await page.getByRole('tab', { name: 'Directions' }).click();
  await box(/Heat the oven/).click();
  await page.getByText('30 minutes', { exact: true }).click();
  await button(page, 'Play').click();
  await expect(page.getByRole('timer')).toContainText('29:5');

  await page.getByRole('button', { name: 'More', exact: true, expanded: false }).click();
  await button(page, 'Edit Recipe').click();
  await button(page, 'Delete 300 g orzo').click();
  await button(page, '150 g feta').click();
  await field(page, 'Edit 150 g feta').fill('200 g feta');
  // Who taps a step goes on behind its last word.
  await button(page, /^Toss the chickpeas/).click();
  await page.keyboard.type(' Add salt.\n');
  await field(page, '+ Add direction...').first().fill('Open the window.');
  await button(page, 'Next').click();
  await expect(page.getByRole('heading', { name: 'Create Recipe' })).toHaveCount(0);

  await expect(box('Open the window.')).toBeVisible();
  await expect(page.locator('body')).toContainText('for 20 minutes. Add salt.');
  await expect(page.getByRole('timer')).toContainText(/2\d:/);
  await expect(box(/Heat the oven/)).toBeChecked();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await page.getByRole('tab', { name: 'Ingredients' }).click();
  await expect(box('200 g feta')).not.toBeChecked();
  await expect(box('2 lemons')).toBeChecked();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await expect(cost).not.toHaveText(costBefore);
  await page.evaluate(() => history.back());
  await button(page, 'Yes, leave').click();
  await expect(button(page, /Lemon Orzo/)).toBeInViewport();
});

test('a picture that the browser can’t draw keeps no other photo out', async ({ person, page }) => {
  await openEditor(person);
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add Photo').first().click();
  await (await chooser).setFiles([
    { name: 'dish.heic', mimeType: 'image/heic', buffer: Buffer.from('heic') },
    {
      name: 'dish.webp',
      mimeType: 'image/webp',
      buffer: readFileSync('backend/seed/pictures/brownies_300x300.webp'),
    },
  ]);
  await expect(page.getByRole('group', { name: 'Photo 1' })).toBeVisible();
  await expect(page.getByRole('group', { name: 'Photo 2' })).toHaveCount(0);
});

test('every way out asks before it drops what was typed', async ({ person, page }) => {
  await openEditor(person);
  await person.checkAccess();
  await field(page, '+ Add ingredient...').fill('2 eggs');
  await page.keyboard.press('Escape');
  for (const leave of [
    () => button(page, 'Close').click(),
    () => page.evaluate(() => history.back()),
  ]) {
    await leave();
    await question(page).getByRole('button', { name: 'Cancel' }).click();
    await expect(question(page)).toHaveCount(0);
    await expect(button(page, '2 eggs')).toHaveCount(1);
  }

  const asking = page.waitForEvent('dialog');
  await page.evaluate(() => void setTimeout(() => location.reload()));
  await (await asking).dismiss();

  await button(page, 'Close').click();
  await button(page, 'Yes, go back').click();
  await expect(page.getByRole('heading', { name: 'Create Recipe' })).toHaveCount(0);
});

test.describe('over a bad connection', () => {
  test.use({ expectedErrors: /Failed to load resource|Failed to fetch|upload|Sending failed/i });

  test('a save that fails keeps the form, and the tries make one recipe', async ({
    person,
    page,
  }) => {
    await openEditor(person);
    await field(page, 'Write your recipe name').fill('Stubborn soup');
    await addPhotos(page, 'minestrone');
    await field(page, '+ Add ingredient...').fill('1 leek');
    const next = () =>
      page.getByRole('button', { name: 'Next' }).filter({ hasText: 'Next' }).click();

    // The request arrives, and its answer doesn't.
    await page.route(
      '**/process_manual_recipe',
      (route) => route.fetch().then(() => route.abort()),
      { times: 1 },
    );
    await next();
    await expect(page.getByText(/Network or connection error/)).toBeVisible();

    const uploads = /\/o\?.*name=recipes/;
    await page.route(uploads, (route) => route.fulfill({ status: 403 }));
    await next();
    await expect(page.getByText(/photos failed to upload/)).toBeVisible();

    await page.unroute(uploads);
    await field(page, 'Write your recipe name').fill('Stubborn leek soup');
    await next();
    await expect(page.getByRole('heading', { name: 'Stubborn leek soup' })).toBeVisible();
    await button(page, 'Back').click();
    await expect(
      button(page, /Stubborn leek soup/)
        .locator('img')
        .first(),
    ).toBeVisible();
    await expect(button(page, /Stubborn/)).toHaveCount(1);
  });

  test('a changed recipe shows the words that arrived without their photos', async ({
    person,
    page,
  }) => {
    await person.arrive();
    await person.share({ url: person.sample('lemon-orzo') });
    await button(page, /Lemon Orzo/).click();
    await page.getByRole('button', { name: 'More', exact: true, expanded: false }).click();
    await button(page, 'Edit Recipe').click();
    await field(page, 'Write your recipe name').fill('Soup without a face');
    await addPhotos(page, 'minestrone');
    await page.route(/\/o\?.*name=recipes/, (route) => route.fulfill({ status: 403 }));
    await button(page, 'Next').click();
    await expect(page.getByText(/photos failed to upload/)).toBeVisible();
    await button(page, 'Close').click();
    await button(page, 'Yes, go back').click();
    await expect(page.getByRole('heading', { name: 'Soup without a face' })).toBeVisible();
  });

  test('what is on its way when the app is closed is saved by the next start', async ({
    person,
    page,
  }) => {
    page.on('dialog', (dialog) => dialog.accept());
    await openEditor(person);
    await field(page, 'Write your recipe name').fill('Midnight soup');
    await addPhotos(page, 'minestrone');
    await field(page, '+ Add ingredient...').fill('1 leek');
    const [form, uploads] = ['**/process_manual_recipe', /\/o\?.*name=recipes/] as const;
    const held = page.waitForRequest(form);
    await page.route(form, () => {});
    await button(page, 'Next').click();
    await held;

    // The next start gets as far as the photo, the one after it ends the work. Without another
    // route, the browser would let the held request go.
    const upload = page.waitForRequest(uploads);
    await page.route(uploads, () => {});
    await page.unroute(form);
    await page.reload();
    await upload;
    await page.unroute(uploads);
    await page.reload();
    const soup = button(page, /Midnight soup/);
    await expect(soup.locator('img').first()).toBeVisible();
    await expect(soup).toHaveCount(1);
  });

  test('what an earlier start has sent goes over no newer words', async ({
    person,
    page,
    meet,
  }) => {
    page.on('dialog', (dialog) => dialog.accept());
    await openEditor(person);
    await field(page, 'Write your recipe name').fill('Midnight soup');
    await field(page, '+ Add ingredient...').fill('1 leek');
    // It arrives, and the app is closed before the answer does.
    const arrived = new Promise<void>((resolve) =>
      page.route('**/process_manual_recipe', (route) => route.fetch().then(() => resolve())),
    );
    await button(page, 'Next').click();
    await arrived;
    await page.goto('about:blank');

    const other = await meet();
    await other.open();
    await other.signInAs(person.uid);
    await button(other.page, /Midnight soup/).click();
    await other.page.getByRole('button', { name: 'More', exact: true, expanded: false }).click();
    await button(other.page, 'Edit Recipe').click();
    await field(other.page, 'Write your recipe name').fill('Leek soup of my aunt');
    await field(other.page, '+ Add ingredient...').fill('3 potatoes');
    await button(other.page, 'Next').click();
    await expect(other.page.getByRole('heading', { name: 'Leek soup of my aunt' })).toBeVisible();

    await page.unrouteAll();
    await person.open();
    await expect.poll(() => page.evaluate(countUnsent)).toBe(0);
    const soup = button(page, /Midnight soup|Leek soup of my aunt/);
    await expect(soup).toHaveCount(1);
    await soup.click();
    await expect(page.getByRole('heading', { name: 'Leek soup of my aunt' })).toBeVisible();
    await expect(page.getByText('3 potatoes')).toBeVisible();
  });

  test('a recipe comes back as it was typed when its save fails behind the person’s back', async ({
    person,
    page,
  }) => {
    await openEditor(person);
    await field(page, 'Write your recipe name').fill('Patient pie');
    await field(page, '+ Add ingredient...').fill('1 kg patience');
    let lose = () => {};
    const lost = new Promise<void>((resolve) => {
      lose = resolve;
    });
    const saving = '**/process_manual_recipe';
    await page.route(saving, (route) => lost.then(() => route.abort()));
    const next = page.getByRole('button', { name: 'Next' }).filter({ hasText: 'Next' });
    await next.click();
    await expect(page.getByText('Tavo will save in the background')).toBeVisible();
    await page.keyboard.press('Escape');
    await button(page, 'Close').click();
    await expect(page.getByRole('heading', { name: 'Create Recipe' })).toHaveCount(0);

    // It comes over whatever is being written by then, and leaves it there.
    await button(page, 'Add').click();
    await button(page, /Manual/).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    const name = field(page, 'Write your recipe name');
    await name.fill('Next pie');
    lose();
    await expect(name).toHaveValue('Patient pie');
    await expect(button(page, '1 kg patience')).toBeVisible();
    await page.unroute(saving);
    await next.click();
    await expect(page.getByRole('heading', { name: 'Patient pie' })).toBeVisible();
    await button(page, 'Back').click();
    await expect(name).toHaveValue('Next pie');
  });
});
