import type { Locator, Page } from '@playwright/test';

import { expect, test } from './person';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const cents = (text: string) => Math.round(Number(text.replace(/[^\d.]/g, '')) * 100);
const sumOf = (texts: string[]) => texts.reduce((sum, text) => sum + cents(text), 0);

/** Tells what the recipe costs and opens the breakdown. */
async function openBreakdown(page: Page): Promise<string> {
  const card = button(page, /^Recipe cost/);
  const total = (await card.getByText(/^\$/).first().innerText()) ?? '';
  await card.click();
  await expect(page.getByText('Cost breakdown')).toBeVisible();
  await expect(card).toBeHidden();
  return total;
}

async function findSwaps(page: Page): Promise<Locator> {
  await button(page, 'Find ways to save').click();
  await expect(page.getByText('Finding your best savings')).toBeVisible();
  await expect(page.getByText('Savings breakdown')).toBeVisible();
  return page.getByRole('switch');
}

async function slide(page: Page, track: Locator, share = 1) {
  const { x = 0, y = 0, width = 0 } = (await track.boundingBox()) ?? {};
  await page.mouse.move(x + 30, y + 28);
  await page.mouse.down();
  await page.mouse.move(x + 30 + (width - 60) * share, y + 28, { steps: 12 });
  // Held still, it isn't flung.
  await page.waitForTimeout(200);
  await page.mouse.up();
}

test('a recipe is cooked cheaper, and what that saves adds up', async ({ person, page }) => {
  await person.arrive({ newcomer: true }, 'recipes/lamb-tagine');
  await button(page, 'Try it now').click();
  await expect(button(page, /^Recipe cost/)).toBeInViewport();

  const total = await openBreakdown(page);
  const prices = await page
    .getByText(/^~?\$[\d.]+$/)
    .filter({ visible: true })
    .allInnerTexts();
  const [shownTotal = '', perServing = '', ...lines] = prices;
  expect(shownTotal).toBe(total);
  expect(cents(perServing)).toBe(Math.round(cents(total) / 6));
  expect(sumOf(lines)).toBe(cents(total));

  // Two of three swaps.
  const swaps = await findSwaps(page);
  await expect(swaps).toHaveCount(3);
  await swaps.filter({ hasText: 'turmeric' }).click();
  await expect(swaps.filter({ hasText: 'turmeric' })).not.toBeChecked();
  const badges = await page
    .getByText(/^Save ~/)
    .filter({ visible: true })
    .allInnerTexts();
  expect(badges).toHaveLength(2);
  const saved = `$${(sumOf(badges) / 100).toFixed(2)}`;
  await expect(page.getByText(`~${saved}`, { exact: true })).toBeVisible();

  // A slide that stops half-way saves nothing.
  const track = button(page, 'Slide to save 2 swaps');
  await slide(page, track, 0.6);
  await slide(page, track);
  await expect(page.getByText('Crunching the numbers...')).toBeVisible();

  const version = button(page, /Budget Lamb tagine with apricots/);
  await version.click();
  await expect(page.getByRole('checkbox', { name: /lamb neck/ })).toBeVisible();
  await expect(page.getByRole('checkbox', { name: /sunflower seeds/ })).toBeVisible();
  await expect(page.getByRole('checkbox', { name: /saffron/ })).toBeVisible();
  await expect(button(page, /^Nutrition/)).toBeVisible();
  await expect(button(page, /^Recipe cost/)).toBeHidden();

  // Saved again by keyboard with one swap less, it counts once.
  await person.tapLink(`${new URL(page.url()).origin}/recipes/lamb-tagine`);
  await openBreakdown(page);
  const again = await findSwaps(page);
  await again.filter({ hasText: 'lamb neck' }).press('Space');
  await again.filter({ hasText: 'turmeric' }).press('Space');
  const left = cents((await page.getByText(/^Save ~/).innerText()) ?? '');
  await button(page, 'Slide to save 1 swap').press('Enter');
  await expect(version).toHaveCount(1);
  await page.goto(page.url().replace(/app\/.*/, 'app/settings'));
  await expect(page.getByText(`$${(left / 100).toFixed(2)}`, { exact: true })).toBeVisible();
  await button(page, /See all savings/).click();
  await expect(version).toContainText(`$${(left / 100).toFixed(2)}`);
});

test.describe('a connection that breaks', () => {
  test.use({ expectedErrors: /Failed to load resource|ERR_INTERNET_DISCONNECTED|offline/i });
  test('a search or a save that fails says so and can be tried again', async ({ person, page }) => {
    const failOnce = (path: string, message: string) =>
      page.route(`**/${path}`, (route) => route.fulfill({ json: { message } }), { times: 1 });
    // A recipe of one's own: savings that somebody has found are there for everybody.
    await person.arrive({ recipes: 2 });
    await button(page, /Aubergine/).click();
    await openBreakdown(page);

    const step = () => page.evaluate(() => history.state.place);
    const breakdown = await step();
    await failOnce('find_recipe_cost_savings', 'The market is closed');
    await button(page, 'Find ways to save').click();
    await expect(page.getByText('The market is closed')).toBeVisible();
    await expect.poll(step).toBe(breakdown);
    // Somebody who turns back in the middle of the next search can start another.
    await button(page, 'Find ways to save').click();
    await expect(page.getByText('Finding your best savings')).toBeVisible();
    await page.goBack();
    await expect(page.getByText('The market is closed')).toBeHidden();
    const swaps = await findSwaps(page);

    await swaps.first().click();
    await failOnce('save_budget_recipe_version', 'The kitchen is closed');
    await slide(page, button(page, 'Slide to save 1 swap'));
    await expect(page.getByText('The kitchen is closed')).toBeVisible();
    await expect(swaps.first()).not.toBeChecked();
    await page.context().setOffline(true);
    await slide(page, button(page, 'Slide to save 1 swap'));
    await expect(page.getByText(/check your internet connection/)).toBeVisible();
    await page.context().setOffline(false);

    // Once a save is on its way, going back doesn't leave it.
    await slide(page, button(page, 'Slide to save 1 swap'));
    await expect(page.getByText('Crunching the numbers...')).toBeVisible();
    await page.goBack();
    await expect(button(page, /^Budget /)).toBeVisible();
  });
});

test('where nothing costs less, the recipe says so and doesn’t offer it again', async ({
  person,
  page,
}) => {
  const nothing = page.getByText('We found no cheaper ingredients for this recipe.');
  await person.arrive({}, 'recipes/apple-pie');
  await openBreakdown(page);
  await button(page, 'Find ways to save').click();
  await expect(nothing.last()).toBeVisible();
  await expect(page.getByText('Slide to save')).toHaveCount(0);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(button(page, 'Find ways to save')).toHaveCount(0);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(button(page, /^Recipe cost.*no cheaper/)).toBeVisible();
});
