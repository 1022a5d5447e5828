import type { Page } from '@playwright/test';
import { expect, type Person, test } from './person';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const item = (page: Page, name: string | RegExp, checked?: boolean) =>
  page.getByRole('checkbox', { name, exact: true, checked });
const openGroceries = (page: Page) => page.getByRole('tab', { name: 'Grocery List' }).click();

const HOURS = 60 * 60 * 1000;

/** Everything but the app itself, which a phone has on board. */
const services = (url: URL) => !url.pathname.startsWith('/app/');

/** There is none, or one that leads nowhere. */
const loseConnection = ({ page }: Person, how: 'none' | 'mute') =>
  page.route(services, (route) => how === 'none' && route.abort('internetdisconnected'));

async function findConnection({ page }: Person) {
  await page.unroute(services);
  await page.evaluate(() => dispatchEvent(new Event('online')));
}

async function type(page: Page, text: string) {
  const field = page.getByRole('textbox', { name: 'Add item to your list' });
  await button(page, 'Add').click();
  await field.fill(text);
  await button(page, 'Add').click();
  await expect(field).toHaveValue('');
  await page.keyboard.press('Escape');
}

// The list draws only the rows near the screen.
test.use({
  viewport: { width: 412, height: 2600 },
  expectedErrors: /ERR_INTERNET_DISCONNECTED|ERR_FAILED|Could not reach Cloud Firestore/,
});

const named = (page: Page, checked: boolean) =>
  page
    .getByRole('checkbox', { checked })
    .evaluateAll((all) =>
      all.map(({ ariaLabel }) => ariaLabel?.replace(/^[\d.]+ (k?g |tbsp |pinch )?/, '')).sort(),
    );

test('a shop without reception: recipe and list are there, and what is ticked arrives once', async ({
  person,
  page,
  meet,
}) => {
  await person.arrive({ recipes: 3, groceries: 8 });
  await button(page, /apple pie/).click();
  await page.getByText('plain flour').waitFor();
  await page.goBack();
  await openGroceries(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  const ben = await meet();
  const home = ben.page;
  await ben.arrive({ username: `ben${Date.now()}` });
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, 'More').click();
  await button(page, 'Copy link').click();
  await page.getByText('Link Copied!').waitFor();
  await ben.tapLink(await page.evaluate(() => navigator.clipboard.readText()));
  await button(home, 'Accept').click();
  await item(home, /egg/, false).waitFor();

  await loseConnection(person, 'mute');
  await page.clock.install({ time: Date.now() + 2 * HOURS });
  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, /apple pie/).click();
  await page.getByRole('tab', { name: 'Directions' }).click();
  await page
    .getByRole('checkbox', { name: /butter/ })
    .first()
    .waitFor();
  await page.goBack();
  await openGroceries(page);
  // A click could miss a row: each one that is ticked moves the others.
  for (const name of [/butter/, /apples/, /egg/]) await item(page, name).dispatchEvent('click');
  await type(page, 'matches');
  for (const name of [/butter/, /apples/, /egg/]) await item(page, name, true).waitFor();
  await item(page, 'matches').waitFor();

  // Whoever stayed at home finds some of it in the cupboard, and wants bread.
  await item(home, /brown sugar/).click();
  await button(home, 'Edit').click();
  await button(home, /^Delete .*cornflour/).click();
  await button(home, 'Done').click();
  await type(home, 'bread');

  // The newer rule counts. Without the older, what hangs would get through.
  await loseConnection(person, 'none');
  await page.reload();
  await expect.poll(() => named(page, true)).toEqual(['apples', 'cold butter', 'egg']);
  await expect(item(page, 'matches', false)).toBeVisible();
  await findConnection(person);
  for (const one of [page, home]) {
    await expect
      .poll(() => named(one, true))
      .toEqual(['apples', 'brown sugar', 'cold butter', 'egg']);
    await expect
      .poll(() => named(one, false))
      .toEqual(['bread', 'cold water', 'matches', 'plain flour', 'sugar']);
  }
});
