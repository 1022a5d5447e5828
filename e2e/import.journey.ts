import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';

import { expect, type Person, test } from './person';

const LEMON_ORZO = /Lemon Orzo/;

const overlay = (page: Page) => page.getByText('Don’t want to wait?');
const recipe = (page: Page, name: RegExp) => page.getByRole('button', { name });
const photo = (name: string) => {
  const bytes = readFileSync(join(__dirname, '../backend/samples/photos', name));
  return `data:image/jpeg;base64,${bytes.toString('base64')}`;
};

async function arriveInKitchen(person: Person) {
  await person.arrive();
  await expect(person.page.getByText('Recipes', { exact: true })).toBeVisible();
}

test('a shared link becomes a recipe in the kitchen', async ({ person, page }) => {
  await arriveInKitchen(person);
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(overlay(page)).toBeVisible();
  await expect(overlay(page)).toBeHidden();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
});

test('a pasted link shows the overlay at once', async ({ person, page }) => {
  await arriveInKitchen(person);
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByRole('button', { name: 'Links (URL)' }).click();
  const field = page.getByLabel('Paste a recipe url');
  const start = page.getByRole('button', { name: 'Import', exact: true });
  await field.fill('lemon orzo');
  await start.click();
  await expect(page.getByText("This link doesn't look quite right")).toBeVisible();
  await field.fill(person.sample('lemon-orzo'));
  await start.click();
  await expect(overlay(page)).toBeVisible();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
  await expect(field).toBeHidden();
});

test('a failed import says why and how to go on', async ({ person, page }) => {
  await arriveInKitchen(person);
  await person.share({ url: person.sample('no-recipe') });
  await recipe(page, /website Import/).click();
  await expect(page.getByText('No ingredients found on this page')).toBeVisible();
  await page.getByRole('button', { name: 'Why this happened' }).first().click();
  const explanation = page.getByRole('dialog');
  await expect(explanation.getByText('What happened on website')).toBeVisible();
  await expect(explanation.getByText(/Use the exact recipe page URL/)).toBeVisible();
});

test('three imports at once all arrive, each link handed over after the other', async ({
  person,
  page,
}) => {
  await arriveInKitchen(person);
  // The first one is held up until the others have been shared.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/process_recipe_async', async (route) => {
    await held;
    await route.continue();
  });
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(overlay(page)).toBeVisible();
  await person.share({ url: person.sample('plum-cake') });
  await person.share({ url: person.sample('bean-soup') });
  release();
  for (const name of [LEMON_ORZO, /Zwetschgenkuchen/, /White bean soup/]) {
    await expect(recipe(page, name)).toBeVisible();
  }
});

test('a link shared while the app is closed waits for it', async ({ person, page }) => {
  await arriveInKitchen(person);
  await page.goto('about:blank');
  await person.share({ url: person.sample('lemon-orzo') });
  await person.open();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
});

test('a link shared while nobody is signed in waits for them', async ({ person, page }) => {
  await person.open();
  await expect(page.getByRole('button').first()).toBeVisible();
  await person.share({ url: person.sample('lemon-orzo') });
  await person.signIn();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
});

test('photos are dropped when the question about them is closed, and the next share goes on', async ({
  person,
  page,
}) => {
  await arriveInKitchen(person);
  await person.share({ images: [photo('printed-recipe.jpg'), photo('flowers.jpg')] });
  await expect(page.getByText('Multiple Images Detected')).toBeVisible();
  await page.keyboard.press('Escape');
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
});

test('photos of different recipes are imported one by one', async ({ person, page }) => {
  await arriveInKitchen(person);
  await person.share({ images: [photo('printed-recipe.jpg'), photo('flowers.jpg')] });
  await page.getByRole('button', { name: 'Different Recipes' }).click();
  await expect(overlay(page)).toBeVisible();
  await expect(recipe(page, /Baked Oat Squares/)).toBeVisible();
  // The flowers are no recipe.
  await expect(page.getByText('Import', { exact: true })).toBeVisible();
});
