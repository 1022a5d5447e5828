import type { Page } from '@playwright/test';

import { expect, test } from './person';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const row = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });

async function chooseCard(page: Page, name: string) {
  await button(page, 'Recipe assistant').click();
  await button(page, name).click();
}

// The list draws only the rows near the screen: a missing one must be really missing.
test.use({ viewport: { width: 412, height: 2000 } });

test('a doubled recipe goes on a new list, and is replaced there by a halved one', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'recipes/beef-chilli');
  await button(page, 'Save this Recipe').click();
  await button(page, /Slow beef chilli/).click();

  // Escape closes the cards, and not the recipe under them.
  await button(page, 'Recipe assistant').click();
  await button(page, 'Scale and convert').click({ trial: true });
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await chooseCard(page, 'Scale and convert');
  await button(page, '2x').click();
  await button(page, 'Done').click();

  await chooseCard(page, 'Add to grocery list');
  await expect(row(page, '4 lb beef chuck')).toBeChecked();
  await row(page, '4 onions').click();
  await button(page, 'Add 12 items').click();
  await button(page, 'Create new list').click();
  await page.getByRole('textbox', { name: 'List name' }).fill('Weekend');
  await button(page, 'Create').click();
  await page
    .getByRole('dialog', { name: 'Get the house in sync.' })
    .getByRole('button', { name: 'Close' })
    .click();
  await expect(row(page, /beef chuck/)).toHaveAccessibleName('4 lb beef chuck');
  await expect(row(page, /onions/)).toHaveCount(0);

  await person.tapLink('kirorecipeapp://recipes/beef-chilli');
  await chooseCard(page, 'Add to grocery list');
  await page.getByRole('slider').press('ArrowLeft');
  await expect(row(page, '1 lb beef chuck')).toBeChecked();
  await button(page, 'Add 13 items').click();
  await page.getByRole('radio', { name: /Weekend/ }).click();
  await button(page, 'Replace').click();
  await expect(page).toHaveURL(/grocery-list/);
  await expect(row(page, /beef chuck/)).toHaveAccessibleName('1 lb beef chuck');
  await expect(row(page, '1 onion')).toHaveCount(1);
});
