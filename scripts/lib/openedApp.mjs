// The app as somebody with a full kitchen has it before them, to be photographed.
const PHONE = 'pictures';
export const WIDTH = 412;

/** Asks the console for something that concerns the phone. */
export const sendTo = (backend, path, details = {}) =>
  fetch(backend.urls.console + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ ...details, to: PHONE }),
  });

/** Opens the app as the person of the demo data whose kitchen is full; a high phone shows a lot. */
export async function openApp(browser, backend, height = 1500) {
  const page = await browser.newPage({
    viewport: { width: WIDTH, height },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'en-US',
  });
  backend.services.store.update('users/mia/profile/preferences', {
    hide_profile_plates_education_modal: true,
    hide_folder_share_modal: true,
    hide_grocery_list_share_modal: true,
    hide_reduce_recipe_cost_education_modal: true,
  });
  await page.addInitScript((name) => {
    window.name = name;
  }, PHONE);
  await page.goto(`${backend.urls.console}/app/`);
  await sendTo(backend, '/accounts/mia/sign-in');
  await page.getByRole('tab').last().tap({ timeout: 180_000 });
  return page;
}

/** Images are there, and nothing counts up any more. */
export async function settle(page) {
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(4000);
}

export const asAddress = (png) => `data:image/png;base64,${png.toString('base64')}`;

/** The whole screen once it has come to rest, as the address of an image. */
export async function photograph(page) {
  await settle(page);
  return asAddress(await page.screenshot());
}
