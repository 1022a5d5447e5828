// The row of phones at the head of the README, with the app's real screens.
import { openApp, photograph, WIDTH } from './openedApp.mjs';

const HEIGHT = 860;
const FRAME = 10;
const GAP = 26;

const STYLE = `<style>
  .row{display:flex;gap:${GAP}px;padding:${GAP}px;width:max-content}
  .row img{width:${WIDTH}px;height:${HEIGHT}px;border:${FRAME}px solid #222;border-radius:54px}
</style>`;

/**
 * The width adds up the drawn row: each phone takes WIDTH plus a frame on both sides plus one gap,
 * and one more gap closes the right edge. The height is 860 + 2 × (10 + 26) = 932. Whoever changes
 * the padding or border in STYLE changes these sums too, as both use the same constants.
 */
const row = (screens) => ({
  width: screens.length * (WIDTH + 2 * FRAME + GAP) + GAP,
  height: HEIGHT + 2 * (FRAME + GAP),
  scale: 1,
  html: `${STYLE}<div class="row">${screens.map((screen) => `<img src="${screen}">`).join('')}</div>`,
});

/** Kitchen, recipe, groceries, friends and profile. */
async function photographScreens(browser, backend) {
  const page = await openApp(browser, backend, HEIGHT);
  const screens = [];
  // Waits until the sight is there before the photo is taken. The order of these calls is the
  // order of the phones in the row.
  const show = async (sight) => {
    await sight.waitFor({ timeout: 60_000 });
    screens.push(await photograph(page));
  };
  const openTab = (name) => page.getByRole('tab', { name }).tap();

  await openTab('Home');
  const card = page.getByRole('button', { name: 'Prawn pad thai' }).first();
  await show(card);
  await card.tap();
  await show(page.getByText('Ingredients', { exact: true }).first());
  await page.goBack();
  await openTab('Grocery List');
  await show(page.getByRole('checkbox').first());
  await openTab('Social');
  await show(page.getByText("Friend's plates", { exact: true }));
  // Taken by its place as the last tab, not by a name.
  await page.getByRole('tab').last().tap();
  await show(page.getByRole('button', { name: 'Show more' }));
  await page.close();
  return screens;
}

/**
 * The function that lays out the row also carries the one that takes its photos, so a single
 * export offers both.
 */
export const readmeScreens = Object.assign(row, { photographer: photographScreens });
