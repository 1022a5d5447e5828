// Screens of the app as it is, for the pictures that explain it. Needs a build in dist/ (npm run journeys makes one).
import { asAddress, openApp, photograph, settle, WIDTH } from './openedApp.mjs';
import { FROM_PAGE, FROM_VIDEO, SCREEN } from './tutorialScreens.ts';

/** A recipe that has just come into the kitchen, and the same recipe opened. */
async function photographNewRecipe(browser, backend, { id, name }) {
  const { Reference } = await import('../../backend/types.ts');
  const now = new Date().toISOString();
  const entry = `users/mia/recipes/${id}`;
  backend.services.store.set(entry, {
    name: name.toLowerCase(),
    recipeRef: new Reference(`recipes/${id}`),
    created_at: now,
    updated_at: now,
  });
  const page = await openApp(browser, backend, SCREEN.height);
  await page.getByRole('tab', { name: 'Home' }).tap();
  const card = page.getByRole('button', { name }).first();
  await card.waitFor({ timeout: 120_000 });
  const kitchen = await photograph(page);
  const place = await card.boundingBox();
  await card.tap();
  await page.getByText('Ingredients', { exact: true }).first().waitFor({ timeout: 60_000 });
  const recipe = await photograph(page);
  await page.close();
  backend.services.store.delete(entry);
  return { kitchen, newCard: place, recipe };
}

/** The parts of the screens that the pictures show, as addresses of images. */
export async function photographApp(browser, backend) {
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
  const fromVideo = await photographNewRecipe(browser, backend, FROM_VIDEO);
  const fromPage = await photographNewRecipe(browser, backend, FROM_PAGE);
  return { ...parts, fromVideo, fromPage };
}
