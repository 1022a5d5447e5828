/*
 * Brings recipes into the kitchen by shared link, clipboard, typed text, photo and the app's own
 * browser, and follows them until their card shows. Most of the work goes into timing: holdImports
 * stops the requests to the back end so that a passing state can be seen, and noteGlows records in
 * the page what a late look would miss. The order is the same throughout: the recorder is
 * installed before the app opens, and a hold is placed before the import that it should catch.
 * Other tests reload or leave the page to see what outlasts it.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FrameLocator, Page } from '@playwright/test';

import { startBackend } from '../backend/main';
import { contentFilterScript } from '../src/features/import/browser/contentFilterScript';
import { expect, type Person, test } from './person';

const LEMON_ORZO = /Lemon Orzo/;
const CUCUMBER_SALAD =
  'Cucumber salad\n\nIngredients\n2 cucumbers\n1 tsp salt\n\nDirections\n1. Salt.\n2. Serve.';

/**
 * Matches the end of the address for links, text and images alike: process_recipe_async,
 * process_recipe_text_async and process_recipe_image_async.
 */
const IMPORTS = /process_recipe_(text_|image_)?async$/;

const overlay = (page: Page) => page.getByText('Don’t want to wait?');
const recipe = (page: Page, name: RegExp) => page.getByRole('button', { name });
const photos = join(__dirname, '../backend/samples/photos');
const photo = (name: string) =>
  `data:image/jpeg;base64,${readFileSync(join(photos, name)).toString('base64')}`;

// A busy machine asks too late for what shows only for a moment, so the page notes a glow, and an overlay
// is held up until it has been seen.

/** Runs in the page: notes each card that glows because it has just arrived. */
function noteGlows() {
  // Lives on the window, so a reload begins with an empty set. Names are never taken out, which is
  // why a glow that has already faded still counts.
  const glowing = new Set<string>();
  Object.assign(window, { glowing });
  new MutationObserver(() => {
    for (const gradient of document.querySelectorAll('[role="button"] radialGradient')) {
      glowing.add(gradient.closest('[role="button"]')?.textContent ?? '');
    }
  }).observe(document, { childList: true, subtree: true });
}

/**
 * Reads the names noted in the page, one per line, until one matches. It needs noteGlows to have
 * been installed before the document loaded; otherwise there is no set to spread and the
 * evaluation throws. It takes a frame as well as a page, because the console shows the app in an
 * iframe.
 */
const expectGlow = (app: Page | FrameLocator, card: RegExp) =>
  expect
    .poll(() =>
      app
        .locator('body')
        .evaluate(() => [...(window as unknown as { glowing: Set<string> }).glowing].join('\n')),
    )
    .toMatch(card);

/**
 * Stops import requests until the returned function is called. After that the promise stays
 * resolved, so later requests pass straight through and the route need not be removed. A test that
 * never calls it leaves its imports hanging.
 */
async function holdImports(page: Page) {
  let release = () => {};
  // The executor runs at once, so release is already the real resolver by the time it is returned.
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Awaited, so that the route is in place before the caller shares anything. Otherwise a quick
  // request could slip past.
  await page.route(IMPORTS, async (route) => {
    await held;
    await route.continue();
  });
  return release;
}

async function arriveInKitchen(person: Person) {
  // An init script only affects documents loaded later, so it has to be added before the person
  // arrives. It also runs again after each reload.
  await person.page.addInitScript(noteGlows);
  await person.arrive();
  await expect(person.page.getByText('Recipes', { exact: true })).toBeVisible();
}

async function addWith(page: Page, way: string) {
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await page.getByRole('button', { name: way, exact: true }).click();
}

/** What the next start of the app would find. */
const kindsKept = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string[]>((resolve) => {
        // Reads the database beside the running app. Nothing handles an error here, so a failed
        // opening leaves the promise pending until the test times out.
        const opening = indexedDB.open('tavo', 1);
        opening.onsuccess = () => {
          const database = opening.result;
          const reading = database.transaction('values').objectStore('values').getAllKeys();
          reading.onsuccess = () => {
            // An open connection could block a later upgrade or removal of the database, and this
            // function is polled, so each call closes its own.
            database.close();
            // The kind is the third part of a key: one shaped like a/b/imports gives imports.
            // Duplicates stay, so the result also tells how many there are of each kind, and
            // sorting makes it independent of the order of the keys.
            resolve(reading.result.map((key) => String(key).split('/')[2] ?? '').sort());
          };
        };
      }),
  );

test.describe('at a desk, with a mouse', () => {
  test.use({ viewport: { width: 1440, height: 1000 }, deviceScaleFactor: 1, hasTouch: false });

  test('from the console’s share box to the last ticked step', async ({ page, watch }) => {
    // The console's phone has one name, so it gets a back end of its own.
    const ports = { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 };
    const backend = await startBackend({ ports, importDelayMs: 1500 });
    try {
      watch(page);
      await page.addInitScript(noteGlows);
      await page.goto(backend.urls.console);
      const app = page.frameLocator('iframe');
      const mia = page.getByRole('listitem').filter({ hasText: /^mia@/ });
      await mia.getByRole('button', { name: 'Sign in' }).click();
      await expect(app.getByText('Recipes', { exact: true })).toBeVisible();
      // The time origin belongs to one loaded document. If it is the same at the end as at the
      // start, the app went from share to last step without being reloaded.
      const startedAt = () => app.locator('body').evaluate(() => performance.timeOrigin);
      const start = await startedAt();

      // The hold is set on the outer page, whose routes also catch requests made inside its
      // frames.
      const release = await holdImports(page);
      await page.getByLabel('Link or text').fill(`${backend.urls.console}/samples/lemon-orzo`);
      await page.getByRole('button', { name: 'Share', exact: true }).click();
      await expect(app.getByText('Don’t want to wait?')).toBeVisible();
      release();
      await expectGlow(app, LEMON_ORZO);
      await app.getByRole('button', { name: LEMON_ORZO }).click();

      await expect(app.getByRole('heading', { name: LEMON_ORZO })).toBeVisible();
      const orzo = app.getByRole('checkbox', { name: /orzo/ }).first();
      await orzo.click();
      await expect(orzo).toBeChecked();
      await app.getByRole('tab', { name: 'Directions' }).click();
      const steps = app.getByRole('checkbox', { name: /\.$/ });
      // The call to all() below takes what is there without waiting, so the steps must have been
      // rendered first. Otherwise the loop could run over an empty list and prove nothing.
      await expect(steps.last()).toBeAttached();
      for (const step of await steps.all()) {
        await step.click();
        await expect(step).toBeChecked();
      }
      expect(await startedAt()).toBe(start);
      // Leaves the app before its back end is closed, so that the page does not lose its
      // connection while it is still being watched.
      await page.goto('about:blank');
    } finally {
      // Also runs when an expectation fails, so that this extra back end does not outlive the
      // test.
      await backend.close();
    }
  });
});

test('a shared link becomes a recipe in the kitchen, also from another tab', async ({
  person,
  page,
}) => {
  await arriveInKitchen(person);
  // Moves away from the recipes first, so the share also has to lead back to them.
  await page.getByRole('tab').last().tap();
  const release = await holdImports(page);
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(overlay(page)).toBeVisible();
  // Released only after the overlay has been seen. Without the hold, a fast import could be over
  // before the first look.
  release();
  await expectGlow(page, LEMON_ORZO);
  await expect(overlay(page)).toBeHidden();
  await recipe(page, LEMON_ORZO).tap();
  await expect(page.getByRole('heading', { name: LEMON_ORZO })).toBeVisible();
});

test('a link on the clipboard is offered when the person comes back, and imported', async ({
  person,
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await arriveInKitchen(person);
  const copied = `Look what I found: ${person.sample('lemon-orzo')} so good!`;
  // Writing to the clipboard raises no event in the app. The focus event stands for the person
  // coming back to it, and has to follow the writing, or there would be nothing to offer yet.
  await page.evaluate(async (link) => {
    await navigator.clipboard.writeText(link);
    dispatchEvent(new Event('focus'));
  }, copied);
  await page.getByRole('button', { name: 'Paste', exact: true }).tap();
  // The field gets the whole message, with the words around the link. The import that follows has
  // to find the link in it.
  await expect(page.getByLabel('Paste a recipe url')).toHaveValue(copied);
  await page.getByRole('button', { name: 'Import', exact: true }).tap();
  await expectGlow(page, LEMON_ORZO);
  await expect(page.getByText('Save your recipe')).toBeHidden();
});

test('an import without end is cancelled, and the one behind it has its turn', async ({
  person,
  page,
}) => {
  await arriveInKitchen(person);
  await person.share({ url: person.sample('stays-in-processing') });
  await expect(page.getByText('Processing...')).toBeAttached();
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(page.getByText('Up next...')).toBeVisible();
  await expect(overlay(page)).toBeHidden();
  const cancel = page.getByRole('button', { name: 'Cancel Import' });
  // Each div around the running import matches too, as it holds the same text and button. The last
  // match in document order is the innermost, which keeps the tap away from the import that is
  // waiting.
  const running = page.locator('div', { hasText: 'Processing...', has: cancel }).last();
  await running.locator(cancel).tap();
  // The first tap only asks. The button of the same name in the dialogue is the one that confirms.
  await page.getByRole('dialog').locator(cancel).tap();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('a pasted link brings the overlay with the next frame', async ({ person, page }) => {
  await arriveInKitchen(person);
  await addWith(page, 'Links (URL)');
  const field = page.getByLabel('Paste a recipe url');
  const start = page.getByRole('button', { name: 'Import', exact: true });
  await field.fill(person.sample('lemon-orzo'));
  // Click and look happen in one call inside the page. With separate calls, several frames could
  // pass in between, and a late overlay would go unnoticed.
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
  // Words without a link are refused with an explanation.
  await field.fill('lemon orzo');
  await start.click();
  await expect(page.getByText("This link doesn't look quite right")).toBeVisible();
});

test('a failed import says why and how to go on', async ({ person, page }) => {
  await arriveInKitchen(person);
  await person.share({ url: person.sample('no-recipe') });
  // With no recipe there is no title either, so the failed card is found by a general name.
  await recipe(page, /Website Import/).click();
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
  const release = await holdImports(page);
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(overlay(page)).toBeVisible();
  await person.share({ url: person.sample('plum-cake') });
  await person.share({ url: person.sample('bean-soup') });
  release();
  // The order in which they arrive is left open: each look waits for its own card, and one that
  // came earlier is still there.
  for (const name of [LEMON_ORZO, /Zwetschgenkuchen/, /White bean soup/]) {
    await expect(recipe(page, name)).toBeVisible();
  }
});

test('what was handed over when the app was closed arrives with the next start', async ({
  person,
  page,
}) => {
  await arriveInKitchen(person);
  // Nothing gets through until the app has started anew. On a busy machine it may have lost patience before.
  await page.route(IMPORTS, () => {});
  // Runs whenever the button is in the way of an action or a check on the page, at whatever point
  // that happens. Blocked requests may time out on a slow machine, and the test could not foresee
  // where.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Try Again' }), (again) =>
    again.click(),
  );
  await person.share({ url: person.sample('lemon-orzo') });
  // This one waits for its turn.
  await person.share({ url: person.sample('bean-soup') });
  // The first link has become an import, while the second is still kept as a share behind it.
  await expect.poll(() => kindsKept(page)).toEqual(['imports', 'shares']);
  await page.reload();
  // After the restart the second link has been taken over as well, and the first has not been lost
  // or doubled.
  await expect.poll(() => kindsKept(page)).toEqual(['imports', 'imports']);
  await person.share({ images: [photo('printed-recipe.jpg')] });
  await expect.poll(() => kindsKept(page)).toEqual(['imports', 'imports', 'shares']);
  await page.reload();
  await expect(page.getByText('Recipes', { exact: true })).toBeVisible();
  await addWith(page, 'Text');
  const text = page.getByRole('textbox');
  await text.fill(CUCUMBER_SALAD);
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('button', { name: 'Import', exact: true }).click();
  // Two links, one photo and one text make four. The photo, still a share before the last reload,
  // has been taken over too.
  await expect.poll(() => kindsKept(page)).toEqual(Array(4).fill('imports'));
  // The way is opened before the reload, so the next start finds a back end that answers.
  await page.unroute(IMPORTS);
  await page.reload();
  for (const name of [LEMON_ORZO, /White bean/, /Baked Oat Squares/, /Cucumber salad/]) {
    // Counts instead of merely looking: after several restarts, an import sent twice would show as
    // a second card.
    await expect(recipe(page, name)).toHaveCount(1);
  }
});

test('a link shared while the app is closed waits for it', async ({ person, page }) => {
  await arriveInKitchen(person);
  // Unloads the app but keeps the browser context and what it has stored.
  await page.goto('about:blank');
  await person.share({ url: person.sample('lemon-orzo') });
  await person.open();
  await expectGlow(page, LEMON_ORZO);
});

test('links shared while nobody is signed in wait for them', async ({ person, page }) => {
  await person.open();
  // Waits until the app has started without an account, so the links reach a running app and not
  // one still loading.
  await expect(page.getByRole('button').first()).toBeVisible();
  await person.share({ url: person.sample('lemon-orzo') });
  await person.share({ url: person.sample('bean-soup') });
  await person.signIn();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
  await expect(recipe(page, /White bean soup/)).toBeVisible();
});

test('photos are dropped when the question about them is closed, and the next share goes on', async ({
  person,
  page,
}) => {
  await arriveInKitchen(person);
  await person.share({ images: [photo('printed-recipe.jpg'), photo('flowers.jpg')] });
  await expect(page.getByText('Multiple Images Detected')).toBeVisible();
  // Closes the question without an answer. The link shared next would not arrive if the photos
  // still held up the queue.
  await page.keyboard.press('Escape');
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
});

test('photos of different recipes are imported one by one', async ({ person, page }) => {
  await arriveInKitchen(person);
  await person.share({ images: [photo('printed-recipe.jpg'), photo('flowers.jpg')] });
  const separately = page.getByRole('button', { name: 'Different Recipes' });
  await expect(separately).toBeVisible();
  // A phone may end the app before the question is answered.
  await page.reload();
  // Placed before the answer, because the answer is what starts the imports.
  const release = await holdImports(page);
  await separately.click();
  await expect(overlay(page)).toBeVisible();
  release();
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
  // The address is met with a message that has to be confirmed before the bar can be used again.
  await page.getByRole('button', { name: 'OK' }).click();
  await address.click();
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(address).toHaveValue('');
  await address.fill(person.sample('lemon-orzo'));
  await address.press('Enter');
  await page.getByRole('button', { name: 'Save this recipe on Tavo' }).click();
  await expect(recipe(page, LEMON_ORZO)).toBeVisible();
  await expect(address).toBeHidden();
});

test.describe('a site that forbids frames', () => {
  test.use({ expectedErrors: /X-Frame-Options|ERR_BLOCKED_BY_RESPONSE/ });

  test('says so in the app’s own browser', async ({ person, page }) => {
    // Serves the site from the test itself with a header that makes the browser refuse to frame
    // it, so no real site is needed.
    await page.route('https://closed.example/**', (route) =>
      route.fulfill({ headers: { 'X-Frame-Options': 'DENY' }, contentType: 'text/html', body: '' }),
    );
    // The back end can't look for itself at a site that isn't there.
    await page.route('**/framing?url=*closed.example*', (route) =>
      route.fulfill({ json: { mayBeFramed: false } }),
    );
    await arriveInKitchen(person);
    await addWith(page, 'Browser');
    const address = page.getByRole('textbox', { name: 'URL' });
    await address.fill('closed.example/soup');
    await address.press('Enter');
    await expect(page.getByText(/only opens in a browser tab of its own/)).toBeVisible();
    // The notice belongs to one address only, and has to go when the next page can be shown.
    await address.fill(person.sample('lemon-orzo'));
    await address.press('Enter');
    await expect(page.getByText(/only opens in a browser tab of its own/)).toBeHidden();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(address).toBeHidden();
  });
});

test('a typed recipe outlasts a share, and is imported', async ({ person, page }) => {
  await arriveInKitchen(person);
  await addWith(page, 'Text');
  const text = page.getByRole('textbox');
  await text.fill(CUCUMBER_SALAD);
  await page.getByRole('button', { name: 'Done' }).click();
  // This leads home, where the recipe is.
  await person.share({ url: person.sample('lemon-orzo') });
  // Closes what the share has brought up and leads back to the form, where the typed text must
  // still stand.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(text).toHaveValue(CUCUMBER_SALAD);
  await page.getByRole('button', { name: 'Import', exact: true }).click();
  await expectGlow(page, /Cucumber salad/);
});

test('a photo from the library becomes a recipe', async ({ person, page }) => {
  await arriveInKitchen(person);
  await addWith(page, 'Image');
  const release = await holdImports(page);
  // Starts waiting before the click and is awaited only afterwards. Awaiting it here would block
  // the click that opens the chooser, and waiting after the click could miss it.
  const library = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: /Select from Gallery/ }).click();
  await (await library).setFiles(join(photos, 'printed-recipe.jpg'));
  await expect(overlay(page)).toBeVisible();
  release();
  await expect(overlay(page)).toBeHidden();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(recipe(page, /Baked Oat Squares/)).toBeVisible();
});

test('pages lose what is marked as adult, and blocked searches are not sent', async ({ page }) => {
  // The form writes its own submission into the title, so the title tells whether a search got
  // through. Returning false keeps the page from navigating away.
  await page.setContent(`
    <img alt="adult content"><img alt="soup">
    <form onsubmit="document.title = 'sent'; return false"><input name="q"></form>`);
  await page.evaluate(contentFilterScript);
  await expect(page.getByAltText('adult content')).toBeHidden();
  const search = page.getByRole('textbox');
  // The mixed case and the words around it show that a blocked word is found anywhere in the
  // search, however it is written.
  await search.fill('Free MOVIE tonight');
  await search.press('Enter');
  expect(await page.title()).toBe('');
  // A harmless search still goes out, which shows that the form works and that the first one was
  // really stopped.
  await search.fill('soup');
  await search.press('Enter');
  expect(await page.title()).toBe('sent');
});
