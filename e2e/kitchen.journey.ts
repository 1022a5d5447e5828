import { expect, test } from './person';

test('the last recipe of a large kitchen is a few flings away', async ({ person, page }) => {
  await person.arrive({ recipes: 70 });
  await expect(page.getByRole('button', { name: /apple pie/ })).toBeVisible();
  const last = page.getByRole('button', { name: 'Vegetable gyoza' });
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(last).toBeVisible({ timeout: 200 });
  }).toPass();
  for (const title of ['Folders', 'Recipes']) {
    await expect(page.getByRole('button', { name: title, exact: true })).toBeInViewport();
  }

  await last.click();
  await expect(page.getByRole('heading', { name: 'Vegetable gyoza' })).toBeVisible();
  await page.goBack();
  await expect(last).toBeInViewport();
});
