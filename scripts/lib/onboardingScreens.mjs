// Screens of the app as it is, for the first-run pages that show what it does.
import { openApp, photograph, sendTo } from './openedApp.mjs';

/** As much of a screen as the drawn phones show. */
const HEIGHT = 800;

const button = (page, name) => page.getByRole('button', { name }).first();

/** A folder and a shopping list that several look after, a friend's recipes, and cheaper ingredients. */
export async function photographFeatures(browser, backend) {
  const page = await openApp(browser, backend, HEIGHT);
  const visit = (path) => sendTo(backend, '/open', { url: `${backend.urls.console}/${path}` });

  await visit('folders/noodle-club');
  await button(page, /miso ramen/i).waitFor();
  const folder = await photograph(page);

  await visit('grocery-list');
  await page.getByText(/milk/).first().waitFor();
  const groceries = await photograph(page);

  await visit('creators');
  await button(page, /jonaslind/).tap();
  await page.getByRole('tab', { name: 'Recipes' }).tap();
  await page.waitForTimeout(1000);
  const friend = await photograph(page);

  await visit('recipes/spaghetti-carbonara');
  await button(page, /^Recipe cost/).tap();
  await button(page, 'Find ways to save').tap();
  await page.getByText('Savings breakdown').waitFor();
  const savings = await photograph(page);
  await page.close();
  return { folder, groceries, friend, savings };
}
