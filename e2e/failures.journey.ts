/*
 * Journeys through what a person sees when something fails: code that does not load, a recipe that
 * is gone, a refused query, a version that is too old, a build without settings. Each brings the
 * failure about and checks what the screen says. Where there is a way on, the cause is lifted and
 * the same person continues. Two journeys run on a back end of their own, which they close at the
 * end.
 */
import { startBackend } from '../backend/main';
import indexes from '../firestore.indexes.json';
import { expect, test } from './person';

// An aborted request shows up in the browser as ERR_FAILED, and the emptied script further down as
// an unknown module.
test.use({ expectedErrors: /ERR_FAILED|Loading module|unknown module|requires an index/ });

/** All screens that the start does without. */
const CODE = '**/later-*.js';

test('a screen whose code does not arrive can be asked for again', async ({ person, page }) => {
  // Set before the app opens, so that the code is missing whenever the page first asks for it.
  await page.route(CODE, (route) => route.abort());
  await person.arrive();
  await page.getByRole('tab').last().click();
  await expect(page.getByText('Something went wrong')).toBeVisible();

  await page.unroute(CODE);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByRole('button', { name: 'Settings' })).toBeVisible();
});

test('a screen that fails makes way for an apology, is reported, and opens the next time', async ({
  person,
  page,
}) => {
  // Unlike an aborted request, this one succeeds with an empty script. The failure comes only when
  // the module is looked for, and leads to the apology instead of the offer to try again.
  await page.route(CODE, (route) => route.fulfill({ contentType: 'text/javascript', body: '' }));
  await person.arrive();
  await page.getByRole('tab').last().click();
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible();

  // Polled, since the report may arrive after the apology is on the screen. Other reports may
  // stand beside it.
  await expect
    .poll(() => person.reports({ call: 'captureError' }))
    .toContainEqual(expect.objectContaining({ text: expect.stringContaining('unknown module') }));

  await page.unroute(CODE);
  await page.getByRole('button', { name: 'Back to home page' }).click();
  await expect(page.getByRole('tab')).toHaveCount(4);
  // The page has already taken in the empty script; starting over makes it load the real one.
  await page.reload();
  await page.getByRole('tab').last().click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
});

test('a recipe that is gone is explained, and the person is back where they were', async ({
  person,
  page,
}) => {
  await person.arrive();
  await expect(page.getByRole('tab')).toHaveCount(4);
  await person.tapLink('kirorecipeapp://recipes/gone');
  const modal = page.getByRole('dialog');
  await modal.getByRole('button').click();
  await expect(modal).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a kitchen that is refused is no empty one, leaves the folders alone, and can be asked for again', async ({
  meet,
}) => {
  // Port 0 lets the system choose a free port, so the addresses must be read from backend.urls.
  const backend = await startBackend({
    ports: { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 },
  });
  // A hosted store may lack an index.
  indexes.fieldOverrides.push({ collectionGroup: 'recipes', fieldPath: 'created_at', indexes: [] });
  const person = await meet(backend.urls.console);
  const { page } = person;
  await person.arrive({ recipes: 2 });
  const retry = page.getByRole('button', { name: 'Try Again' });
  await expect(retry).toBeVisible();
  await expect(page.getByText('Create your first folder!')).toBeVisible();
  await person.checkAccess();

  // This takes off the entry pushed above, so nothing else may be pushed in between. The back end
  // is not restarted: the retry succeeds because the change reaches it while it runs.
  indexes.fieldOverrides.pop();
  await retry.click();
  await expect(page.getByText('Deep-dish apple pie')).toBeVisible();
  await page.context().close();
  await backend.close();
});

test('a version that the back end no longer allows asks for its update, with no way past', async ({
  meet,
}) => {
  // The configuration holds for everybody, so this journey has a back end of its own.
  const backend = await startBackend({
    ports: { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 },
  });
  try {
    const person = await meet(backend.urls.console);
    const { page } = person;
    await person.arrive();
    await expect(page.getByRole('tab')).toHaveCount(4);
    const demand = page.getByRole('heading', { name: 'Update Required' });
    // Absent at first, or its appearance later would prove nothing.
    await expect(demand).toHaveCount(0);

    const setting = `${backend.urls.console}/config/min_required_version_android`;
    await fetch(setting, { method: 'PUT', body: '1.10.0' });
    await page.reload();
    await expect(page.getByText('(Minimum required: v1.10.0)')).toBeVisible();
    // Neither Escape nor a click near the corner may close the demand, which is checked again at
    // the end.
    await page.keyboard.press('Escape');
    await page.mouse.click(10, 10);

    const opened: string[] = [];
    await page.exposeFunction('noteOpened', (url: string) => opened.push(url));
    // The replacement lasts only as long as the document, so it comes after the reload. Playwright
    // would call a function that the expression results in; void prevents that.
    await page.evaluate('void (window.open = window.noteOpened)');
    await page.getByRole('button', { name: 'Update Now' }).click();
    await expect.poll(() => opened).toEqual([expect.stringContaining('id=app.tavo.recipes')]);
    await expect(demand).toBeVisible();
    await page.context().close();
  } finally {
    await backend.close();
  }
});

test('a build that was told of no back end says what it lacks', async ({ page }) => {
  // Runs before the scripts of the page. The setter drops whatever is assigned, and without a
  // getter the settings read as undefined.
  await page.addInitScript(() =>
    Object.defineProperty(globalThis, '__TAVO_SETTINGS__', { set: () => {} }),
  );
  await page.goto(`${process.env.TAVO_CONSOLE_URL}/app/`);
  await expect(page.getByText('TAVO_FIREBASE_API_KEY, TAVO_FIREBASE_APP_ID')).toBeVisible();
});
