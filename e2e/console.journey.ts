/*
 * Plays a bundler still at work: the app's page is answered at once and its script held back, so
 * that the console's notice can be seen to come and go.
 */
import { expect, test } from '@playwright/test';

test('the phone on the console says that the app is being built, and then shows it', async ({
  page,
}) => {
  // As the bundler does: its page comes at once, and the app in it when it is ready.
  let finish = () => {};
  const bundle = new Promise<void>((resolve) => {
    finish = resolve;
  });
  await page.route('**/app/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<script src="bundle.js" defer></script><div id="root"></div>',
    }),
  );
  await page.route('**/app/bundle.js', async (route) => {
    await bundle;
    await route.fulfill({ body: 'document.getElementById("root").textContent = "Get started"' });
  });

  // Waiting for the load event, as is the default, could hang here: the held script may delay it
  // until finish is called further down.
  await page.goto(process.env.TAVO_CONSOLE_URL ?? '', { waitUntil: 'commit' });
  const notice = page.getByText('The app is being built');
  await expect(notice).toBeVisible();
  finish();
  await expect(page.frameLocator('#app').getByText('Get started')).toBeVisible();
  await expect(notice).toBeHidden();
});
