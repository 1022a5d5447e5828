import { expect, test } from './person';

test.use({ expectedErrors: /ERR_FAILED|Loading module/ });

test('a screen that fails makes way for an apology, is reported, and opens the next time', async ({
  person,
  page,
}) => {
  await person.arrive();
  await page.getByRole('tab').last().click();
  const code = '**/Settings-*.js';
  await page.route(code, (route) => route.abort());
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible();

  await page.screenshot({ path: '/tmp/shell/fallback.png' });
  const reports = await person.reports({ call: 'captureError' });
  expect(reports).toContainEqual(
    expect.objectContaining({ text: expect.stringContaining('Settings-') }),
  );

  await page.unroute(code);
  await page.getByRole('button', { name: 'Back to home page' }).click();
  await page.getByRole('tab').last().click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
});
