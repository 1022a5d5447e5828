/*
 * Checks that pictures survive a reload, and that a failed import, save, deletion or page load
 * ends in a message and a screen that can still be used. Failures are made with page.route. Where
 * writes are cut off, the route is set right before the press that it should hit, because the
 * steps leading there need a working back end.
 */
import type { Page } from '@playwright/test';

import { expect, type Person, test } from './person';

/**
 * For a regular expression exact has no effect; for a string it rules out longer names.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const noConnection = (page: Page) => page.getByText(/Network or connection error/);
/**
 * Matches the calls that write, so that reading from the store goes on while saving fails.
 */
const WRITES = /google\.firestore\.v1\.Firestore\/Write/;

async function arriveInKitchen(person: Person, recipes = 0) {
  await person.arrive({ recipes });
  await expect(person.page.getByText('Recipes', { exact: true })).toBeVisible();
}

test('a signed-in reload shows every picture of Home', async ({ person, page }) => {
  // Lists the addresses of the stored pictures, without repeats and sorted, so that neither their
  // number on the page nor their order matters. One without a width has not loaded and counts as
  // "not shown": two copies of a.png and a broken b.png give two entries.
  const pictures = () =>
    page
      .locator('img[src*="appspot.com/"]')
      .evaluateAll((images) =>
        [
          ...new Set(
            (images as HTMLImageElement[]).map(({ src, naturalWidth }) =>
              naturalWidth ? src : 'not shown',
            ),
          ),
        ].sort(),
      );
  await arriveInKitchen(person, 4);
  // Waits for four loaded pictures first, since an empty list would also pass the check for "not
  // shown" below.
  await expect
    .poll(async () => (await pictures()).filter((src) => /720x720|300x300/.test(src)).length)
    .toBeGreaterThanOrEqual(4);
  await expect.poll(pictures).not.toContain('not shown');
  const first = await pictures();

  // Not every visit asks the storage again: the browser may still hold a picture in memory.
  for (let visit = 0; visit < 3; visit++) {
    await page.reload();
    await expect.poll(pictures).toEqual(first);
  }
});

test.describe('with a connection that fails', () => {
  test.use({ expectedErrors: /ERR_FAILED|Could not reach Cloud Firestore|503/ });

  test('a shared link whose answer got lost is tried again, and makes one recipe', async ({
    person,
    page,
  }) => {
    await arriveInKitchen(person, 1);
    const imports = '**/process_recipe_async';
    // The back end gets the request and does its work, but the app sees a failure instead of the
    // answer.
    await page.route(imports, async (route) => {
      await route.fetch();
      await route.abort();
    });
    await person.share({ url: person.sample('lemon-orzo') });
    await expect(noConnection(page)).toBeVisible();
    // Asks just that the recipe is in the page, not that it can be seen behind the message.
    await expect(button(page, /Lemon Orzo/)).toBeAttached();

    await page.unroute(imports);
    // Listens before the click, as a quick answer could otherwise be missed.
    const answer = page.waitForResponse(imports);
    await button(page, 'Try Again').click();
    expect((await (await answer).json()).data.status).toBe('completed');
    await expect(page.getByText('Don’t want to wait?')).toBeHidden();
    await expect(button(page, /Lemon Orzo/)).toHaveCount(1);
  });

  test('saving a recipe gives its button back', async ({ person, page }) => {
    await page.clock.install();
    await person.arrive({}, 'recipes/brownies');
    await expect(button(page, 'Save this Recipe')).toBeVisible();
    await page.route(WRITES, (route) => route.abort());
    await button(page, 'Save this Recipe').click();
    await person.outwait(10_000, noConnection(page));
    await button(page, 'OK').click();
    await expect(button(page, 'Save this Recipe')).toBeEnabled();
  });

  test('deleting a recipe gives the screen back', async ({ person, page }) => {
    await page.clock.install();
    await arriveInKitchen(person, 1);
    await person.share({ url: person.sample('lemon-orzo') });
    await button(page, /Lemon Orzo/).click();
    await button(page, 'More').click();
    await page.getByText('Delete Recipe').click();
    await page.route(WRITES, (route) => route.abort());
    await button(page, 'Yes, delete recipe').click();
    await person.outwait(20_000, noConnection(page));
    await button(page, 'OK').click();
    // The menu has to open once more, which shows that the failed deletion has not left the screen
    // blocked.
    await button(page, 'More').click();
    await expect(page.getByText('Delete Recipe')).toBeVisible();
  });

  test('the app’s own browser says when a page does not load', async ({ person, page }) => {
    await page.route('https://gone.example/**', (route) => route.abort());
    await arriveInKitchen(person);
    await button(page, 'Add').click();
    await button(page, 'Browser').click();
    const address = page.getByRole('textbox', { name: 'URL' });
    await address.fill('gone.example');
    await address.press('Enter');
    await expect(page.getByText(/technical error: Failed to load the page/)).toBeVisible();
    await button(page, 'OK').click();
    // Unlike the address before, this one does answer, but with an error status, and the message
    // has to name it.
    await address.fill(person.sample('overloaded'));
    await address.press('Enter');
    await expect(page.getByText(/Server Error \(503\)/)).toBeVisible();
  });
});
