/*
 * Browses kitchens with real mouse movements: flinging through a long list, dragging across a
 * card, searching and switching to tiles. Scrolling is written as a turn of the wheel and a short
 * look, repeated until the card shows, so no test depends on the height of the list. Opening a
 * recipe at the end proves that the card found can really be used.
 */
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
  // The titles must stay in view even at the far end of the list.
  for (const title of ['Folders', 'Recipes']) {
    await expect(page.getByRole('button', { name: title, exact: true })).toBeInViewport();
  }

  await last.click();
  await expect(page.getByRole('heading', { name: 'Vegetable gyoza' })).toBeVisible();
  // The kitchen is put away once the recipe covers it, and has to keep its place all the same.
  await expect(page.getByText('Search saved recipes...')).toBeHidden();
  await page.goBack();
  await expect(last).toBeInViewport();
});

test('a mouse that is dragged across a card does not open it', async ({ person, page }) => {
  await person.arrive({ recipes: 2 });
  const card = page.getByRole('button', { name: /apple pie/ });
  await card.hover();
  const { x = 0, y = 0 } = (await card.boundingBox()) ?? {};
  // Presses near the left edge at the height of the card and lets go 100 pixels inside it. The
  // steps in between make it a drag and not a jump.
  await page.mouse.move(5, y + 50);
  await page.mouse.down();
  await page.mouse.move(x + 100, y + 50, { steps: 10 });
  await page.mouse.up();
  // Another card can only be clicked if the drag has left the kitchen open.
  await page.getByRole('button', { name: /Aubergine/ }).click();
  await expect(page.getByRole('heading', { name: /Aubergine/ })).toBeVisible();
});

test('the whole kitchen is browsed in rows and in tiles, and searched', async ({
  person,
  page,
}) => {
  await person.arrive({ recipes: 70 });
  await page.getByRole('button', { name: 'Search saved recipes...' }).click();
  const field = page.getByRole('textbox', { name: 'Search saved recipes...' });
  await expect(field).toBeFocused();
  const gyoza = page.getByRole('button', { name: 'Vegetable gyoza' });
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(gyoza).toBeVisible({ timeout: 200 });
  }).toPass();

  await field.fill('nothing like it');
  await expect(page.getByText('Could not find any recipe matching your search.')).toBeVisible();
  await page.getByText('Clear search').click();
  await expect(field).toHaveValue('');

  await field.fill('gyo');
  await expect(gyoza).toBeInViewport();
  await page.getByRole('switch', { name: 'Grid view' }).click();
  // The width tells a tile from a row. It is polled because the new layout may take a moment.
  await expect.poll(async () => (await gyoza.boundingBox())?.width).toBeLessThan(130);
  await gyoza.click();
  await expect(page.getByRole('heading', { name: 'Vegetable gyoza' })).toBeVisible();
});
