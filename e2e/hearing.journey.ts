/*
 * Follows what a screen reader would say by itself while someone cooks, imports, reorders,
 * deletes, searches and follows. Each test calls listen first and gets an array that the page
 * keeps pushing to. The test acts, polls until the array equals the expected sentences, and
 * empties it before the next stretch. Because whole arrays are compared, a sentence said twice
 * fails as surely as one left out.
 */
import type { Page } from '@playwright/test';

import { listen } from './hearing';
import { expect, test } from './person';

const setTabShown = (page: Page, isShown: boolean) =>
  page.evaluate(
    (visibilityState) => {
      // An own property on the document hides the browser's getter of the same name. It has to be
      // configurable, or the second call, which shows the tab again, would throw.
      Object.defineProperty(document, 'visibilityState', {
        value: visibilityState,
        configurable: true,
      });
      // Redefining the property fires nothing, so the app has to be told by hand.
      document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
    },
    isShown ? 'visible' : 'hidden',
  );

test('a timer that ends and imports that arrive or fail are heard, once each', async ({
  person,
  page,
}) => {
  const heard = await listen(page);
  // The clock is replaced before the app loads, so that the timer runs on time the test can wind
  // forward.
  await page.clock.install();
  await person.arrive({}, 'recipes/beef-chilli');
  await page.getByRole('tab', { name: 'Directions' }).click();
  await page.getByText('8 minutes', { exact: true }).click();
  await page.getByRole('button', { name: 'Play' }).click();
  await expect(page.getByRole('timer')).toContainText('07:5');

  // Of a tab in the background nothing is heard.
  await setTabShown(page, false);
  await page.clock.fastForward('08:00');
  await expect(page.getByRole('timer')).toContainText('00:00');
  // Gives a wrong announcement one more second of ticks to turn up before the silence is checked.
  await page.clock.runFor(1000);
  expect(heard).toEqual([]);
  await setTabShown(page, true);
  await expect.poll(() => heard).toEqual(['Step 2: time is up']);
  // Empties the very array that the page pushes to. A new array here would stay empty.
  heard.length = 0;

  await person.share({ url: person.sample('lemon-orzo') });
  await expect
    .poll(() => heard)
    .toEqual(['Processing request...', expect.stringMatching(/^Recipe saved: .*Lemon Orzo/)]);
  heard.length = 0;

  // Also from another tab.
  await person.share({ url: person.sample('no-recipe') });
  await page.getByRole('tab', { name: 'Grocery' }).click();
  await expect.poll(() => heard).toEqual(['Processing request...', 'The import has failed']);
});

test('what a person does is answered once', async ({ person, page }) => {
  const heard = await listen(page);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await person.open('gallery');
  // Pressed once too often: there is no fourth row.
  for (let press = 0; press < 3; press++) await button('Move Flour').press('ArrowDown');
  await button('With an icon').press('Enter');
  await button('With an icon').press('Enter');
  // Three presses give two answers, since the last one moves nothing. The two equal sentences show
  // that a repeated action is heard again although its words are unchanged.
  const answers = ['Place 2 of 3', 'Place 3 of 3', 'Link copied', 'Link copied'];
  await expect.poll(() => heard).toEqual(answers);
  heard.length = 0;

  await person.arrive({ recipes: 3, groceries: 2 });
  await button('Search saved recipes...').click();
  await page.getByRole('textbox').fill('pie');
  await expect.poll(() => heard).toEqual(['1 result']);
  heard.length = 0;
  await button('Cancel').click();

  await page.getByRole('tab', { name: 'Grocery List' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await button('More').click();
  await button('Delete list').click();
  await button('Yes, delete').click();
  await expect.poll(() => heard).toEqual(['Deleted: Big shop']);
});

test('whom one looks for and follows is heard', async ({ person, meet, page }) => {
  const heard = await listen(page);
  const friend = await meet();
  // The time makes the name unique, so that the search can count on exactly one result.
  const username = `friend${Date.now()}`;
  await friend.open();
  await friend.makeAccount({ username });

  await person.arrive();
  await page.getByRole('tab', { name: 'Social' }).click();
  await page.getByRole('button', { name: 'Friends', exact: true }).first().click();
  await page.getByRole('button', { name: 'Find friends', exact: true }).last().click();
  await page.getByRole('textbox').fill(username);
  await expect.poll(() => heard).toEqual(['1 result']);
  await page.getByRole('button', { name: `Follow ${username}` }).click();
  await expect.poll(() => heard).toEqual(['1 result', 'Following']);
});
