import { expect, test } from './person';

test('the app starts and greets a new person', async ({ person, page }) => {
  await person.open();
  await expect(page.getByRole('button').first()).toBeVisible();
});
