import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';

import { contentFilterScript } from '../src/features/import/browser/contentFilterScript';
import { expect, type Person, test } from './person';

const LEMON_ORZO = /Lemon Orzo/;

const overlay = (page: Page) => page.getByText('Don’t want to wait?');
const recipe = (page: Page, name: RegExp) => page.getByRole('button', { name });
const photos = join(__dirname, '../backend/samples/photos');
const photo = (name: string) =>
  `data:image/jpeg;base64,${readFileSync(join(photos, name)).toString('base64')}`;

async function arriveInKitchen(person: Person) {
  await person.arrive();
  await expect(person.page.getByText('Recipes', { exact: true })).toBeVisible();
}

async function addWith(page: Page, way: string) {
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByRole('button', { name: way, exact: true }).click();
}

test('a shared link becomes a recipe in the kitchen', async ({ person, page }) => {
  await arriveInKitchen(person);
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(overlay(page)).toBeVisible();
  await expect(overlay(page)).toBeHidden();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
});

test('a pasted link brings the overlay with the next frame', async ({ person, page }) => {
  await arriveInKitchen(person);
  await addWith(page, 'Links (URL)');
  const field = page.getByLabel('Paste a recipe url');
  const start = page.getByRole('button', { name: 'Import', exact: true });
  await field.fill(person.sample('lemon-orzo'));
  const nextFrame = await start.evaluate((button: HTMLElement) => {
    button.click();
    return new Promise((resolve) =>
      requestAnimationFrame(() => resolve(document.body.textContent)),
    );
  });
  expect(nextFrame).toContain('Processing request...');
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();

  await addWith(page, 'Links (URL)');
  await expect(field).toHaveValue('');
  await field.fill('lemon orzo');
  await start.click();
  await expect(page.getByText("This link doesn't look quite right")).toBeVisible();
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
  await explanation.getByRole('button', { name: 'Dismiss' }).click();

  await page.getByRole('button', { name: 'Report Missing Info' }).first().click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('Thank you for the report!')).toBeVisible();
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

test('a recipe is found and saved in the app’s own browser', async ({ person, page }) => {
  await arriveInKitchen(person);
  await addWith(page, 'Browser');
  const address = page.getByRole('textbox', { name: 'URL' });
  await address.fill('casino.example');
  await address.press('Enter');
  await page.getByRole('button', { name: 'OK' }).click();
  await address.fill(person.sample('lemon-orzo'));
  await address.press('Enter');
  await page.getByRole('button', { name: 'Save this recipe on Tavo' }).click();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
  await expect(address).toBeHidden();
});

test('a typed recipe is imported', async ({ person, page }) => {
  await arriveInKitchen(person);
  await addWith(page, 'Text');
  await page
    .getByRole('textbox')
    .fill(
      'Cucumber salad\n\nIngredients\n2 cucumbers\n1 tsp salt\n\nDirections\n1. Salt.\n2. Serve.',
    );
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('button', { name: 'Import', exact: true }).click();
  await expect(recipe(page, /Cucumber salad/)).toBeVisible();
});

test('a photo from the library becomes a recipe', async ({ person, page }) => {
  await arriveInKitchen(person);
  await addWith(page, 'Image');
  const library = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: /Select from Gallery/ }).click();
  await (await library).setFiles(join(photos, 'printed-recipe.jpg'));
  await expect(overlay(page)).toBeVisible();
  await expect(overlay(page)).toBeHidden();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(recipe(page, /Baked Oat Squares/)).toBeVisible();
});

test('pages lose what is marked as adult, and blocked searches are not sent', async ({ page }) => {
  await page.setContent(`
    <img alt="adult content"><img alt="soup">
    <form onsubmit="document.title = 'sent'; return false"><input name="q"></form>`);
  await page.evaluate(contentFilterScript);
  await expect(page.getByAltText('adult content')).toBeHidden();
  const search = page.getByRole('textbox');
  await search.fill('Free MOVIE tonight');
  await search.press('Enter');
  expect(await page.title()).toBe('');
  await search.fill('soup');
  await search.press('Enter');
  expect(await page.title()).toBe('sent');
});
