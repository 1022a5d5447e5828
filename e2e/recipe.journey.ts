import { expect, test } from './person';

test('a recipe is cooked to its last step', async ({ person, page }) => {
  await person.arrive({}, 'recipes/beef-chilli');
  const title = page.getByRole('heading', { name: 'Slow beef chilli' });
  await expect(title).toBeVisible();

  // Saved to the kitchen, it opens from there as one's own.
  await page.getByRole('button', { name: 'Save this Recipe' }).click();
  await expect(title).toBeHidden();
  await page.getByRole('button', { name: /Slow beef chilli/ }).click();
  await expect(page.getByRole('button', { name: 'More' })).toBeVisible();

  // For half as many people, in grams.
  const beef = page.getByRole('checkbox', { name: /beef chuck/ });
  await expect(beef).toContainText('2 lb beef chuck');
  await page.getByRole('button', { name: '8 servings' }).click();
  await page.getByRole('button', { name: '1/2x' }).click();
  await page.getByRole('tab', { name: 'Metric' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('button', { name: '4 servings' })).toBeVisible();
  await expect(beef).toContainText('0.45 kg beef chuck');
  await beef.click();
  await expect(beef).toBeChecked();

  // A time in a step starts the timer and leaves the step unticked.
  await page.getByRole('tab', { name: 'Directions' }).click();
  const steps = page.getByRole('checkbox', { name: /\.$/ });
  await page.getByText('8 minutes', { exact: true }).click();
  await page.getByRole('button', { name: 'Play' }).click();
  await expect(page.getByRole('timer')).toContainText('07:5');
  await expect(steps.nth(1)).not.toBeChecked();
  await page.getByRole('button', { name: 'Close' }).click();

  await expect(steps).toHaveCount(4);
  // On the number: the middle of a step may be a time.
  for (const step of await steps.all()) await step.click({ position: { x: 8, y: 30 } });
  await expect(steps.last()).toBeChecked();
});
