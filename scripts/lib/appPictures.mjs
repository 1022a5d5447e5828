// Screens of the app as it is, for the pictures that explain it. Needs a build in dist/ (npm run journeys makes one).
import { NEW_RECIPE, SCREEN } from './tutorialScreens.ts';

const PHONE = 'pictures';
const WIDTH = 412;

/** Opens the app as the person of the demo data whose kitchen is full; a high phone shows a lot. */
async function openApp(browser, backend, height = 1500) {
  const { console: address } = backend.urls;
  const page = await browser.newPage({
    viewport: { width: WIDTH, height },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'en-US',
  });
  backend.services.store.update('users/mia/profile/preferences', {
    hide_profile_plates_education_modal: true,
  });
  await page.addInitScript((name) => {
    window.name = name;
  }, PHONE);
  await page.goto(`${address}/app/`);
  await fetch(`${address}/accounts/mia/sign-in`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ to: PHONE }),
  });
  await page.getByRole('tab').last().tap({ timeout: 180_000 });
  return page;
}

/** Images are there, and nothing counts up any more. */
async function settle(page) {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(4000);
}

const asAddress = (png) => `data:image/png;base64,${png.toString('base64')}`;

/** A recipe that has just come into the kitchen, and the same recipe opened. */
async function photographNewRecipe(browser, backend) {
  const { Reference } = await import('../../backend/types.ts');
  const now = new Date();
  backend.services.store.set(`users/mia/recipes/${NEW_RECIPE.id}`, {
    name: NEW_RECIPE.name.toLowerCase(),
    recipeRef: new Reference(`recipes/${NEW_RECIPE.id}`),
    created_at: now,
    updated_at: now,
  });
  const page = await openApp(browser, backend, SCREEN.height);
  await page.getByRole('tab').first().tap();
  const card = page.getByRole('button', { name: NEW_RECIPE.name }).first();
  await card.waitFor({ timeout: 120_000 });
  await settle(page);
  const kitchen = asAddress(await page.screenshot());
  const place = await card.boundingBox();
  await card.tap();
  await page.getByText('Ingredients', { exact: true }).first().waitFor({ timeout: 60_000 });
  await settle(page);
  const recipe = asAddress(await page.screenshot());
  await page.close();
  return { kitchen, newCard: place, recipe };
}

/** The parts of the screens that the pictures show, as addresses of images. */
export async function photographApp(browser) {
  const { startBackend } = await import('../../backend/main.ts');
  const ports = { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 };
  const backend = await startBackend({ ports });
  try {
    const page = await openApp(browser, backend);
    const cut = async (first, height, above = 14) => {
      const { y } = await first.boundingBox();
      const clip = { x: 0, y: Math.max(0, y - above), width: WIDTH, height };
      const png = await page.screenshot({ clip });
      return asAddress(png);
    };

    const more = page.getByRole('button', { name: 'Show more' });
    await more.waitFor({ timeout: 120_000 });
    await settle(page);
    const parts = {
      profile: await cut(more, 345, 288),
      favorites: await cut(page.getByText('Favorites', { exact: true }).first(), 202),
      plates: await cut(page.getByText('Your Plates', { exact: true }).first(), 330),
    };
    await page.getByRole('tab', { name: 'Social' }).tap();
    const friends = page.getByText("Friend's plates", { exact: true });
    await friends.waitFor({ timeout: 60_000 });
    await settle(page);
    parts.social = await cut(friends, 330);
    await page.getByRole('tab').last().tap();
    await more.tap();
    const umami = page.getByText('Umami', { exact: true }).last();
    await umami.waitFor({ timeout: 60_000 });
    await settle(page);
    parts.taste = await cut(umami, 330, 40);
    await page.close();
    return { ...parts, ...(await photographNewRecipe(browser, backend)) };
  } finally {
    await backend.close();
  }
}
