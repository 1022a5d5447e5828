// Screens of the app as it is, for the pictures that explain it. Needs a build in dist/ (npm run journeys makes one).
const PHONE = 'pictures';
const WIDTH = 412;

/** Opens the app as the person of the demo data whose kitchen is full, on a phone that shows a lot. */
async function openApp(browser, backend) {
  const { console: address } = backend.urls;
  const page = await browser.newPage({
    viewport: { width: WIDTH, height: 1500 },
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
      return `data:image/png;base64,${png.toString('base64')}`;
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
    return { ...parts, taste: await cut(umami, 330, 40) };
  } finally {
    await backend.close();
  }
}
