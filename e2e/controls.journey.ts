/*
 * Tries sheets, dialogues, the choice of language and the wide layout with keyboard, mouse and
 * touch. openSheet opens a sheet and returns its title once that is at rest; the entries of
 * waysToClose take this title, and the two drags let wayDown work out their path from it. Two
 * tests hold a request back or leave a screen early to bring about an awkward order of events.
 * Tests in the gallery use a single person, the others also take a world of several persons,
 * phones and folders.
 */
import type { CDPSession, Locator, Page } from '@playwright/test';

import { befriend } from '../backend/api/sharing/membership';
import { test, visit } from './folderWorld';
import { expect } from './person';

const button = (place: Page | Locator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: true });
const dialogue = (page: Page, name: string) => page.getByRole('dialog', { name });

async function openSheet(page: Page, opener: string, title: string) {
  // Pressing a key also puts the focus on the opener, where a later test expects it back. The
  // mouse is left on the middle of the title, which is where the drag with the mouse begins.
  await button(page, opener).press('Enter');
  const heading = page.getByRole('heading', { name: title, exact: true });
  await expect(heading).toBeInViewport({ ratio: 1 });
  // Waits until it no longer moves.
  await heading.hover();
  return heading;
}

/** From the middle of an element to the bottom of the screen. */
async function wayDown(from: Locator) {
  // The rectangle is turned into a plain object, as its values would not come back from the page
  // otherwise.
  const { x, y, width, height } = await from.evaluate((element) =>
    element.getBoundingClientRect().toJSON(),
  );
  // Eleven points straight down, the first on the element itself. With y = 500 and a height of 20
  // the path starts at 510 and goes on in steps of 40 until 910.
  const top = y + height / 2;
  return Array.from({ length: 11 }, (_, step) => ({
    x: x + width / 2,
    y: top + ((910 - top) * step) / 10,
  }));
}

/**
 * Both points beside the sheet have to lie outside it, also if its content grows.
 */
const waysToClose: [string, (page: Page, title: Locator) => Promise<unknown>][] = [
  ['Escape', (page) => page.keyboard.press('Escape')],
  ['a click beside it', (page) => page.mouse.click(200, 100)],
  ['a tap beside it', (page) => page.touchscreen.tap(100, 200)],
  [
    'a drag with the mouse',
    async (page, title) => {
      // Takes hold of the title without moving there first, since openSheet has left the pointer
      // on it.
      await page.mouse.down();
      for (const { x, y } of await wayDown(title)) await page.mouse.move(x, y);
      await page.mouse.up();
    },
  ],
  [
    'a drag with a finger',
    async (page, title) => {
      // Playwright's touchscreen can tap but not drag, so the touches are sent through the
      // DevTools protocol of Chromium.
      const browser = await page.context().newCDPSession(page);
      for (const [step, point] of (await wayDown(title)).entries()) {
        const type = step === 0 ? 'touchStart' : 'touchMove';
        await browser.send('Input.dispatchTouchEvent', { type, touchPoints: [point] });
      }
      // The end of a touch is sent without points, because no finger is left on the screen.
      await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    },
  ],
];

test.describe('in the gallery', () => {
  test.beforeEach(({ person }) => person.open('gallery'));

  for (const reducedMotion of ['no-preference', 'reduce'] as const) {
    test.describe(`with the motion setting "${reducedMotion}"`, () => {
      test.use({ contextOptions: { reducedMotion } });

      test('a sheet closes in every way, and opens again each time', async ({ page }) => {
        // The same sheet is opened again after every way of closing, so one that leaves something
        // behind makes the next round fail.
        for (const [way, close] of waysToClose) {
          await test.step(way, async () => {
            await close(page, await openSheet(page, 'Sheet over sheet', 'First sheet'));
            await expect(page.getByRole('dialog')).toHaveCount(0);
          });
        }
      });
    });
  }

  test('a second sheet replaces the first, holds the keyboard and gives it back', async ({
    page,
  }) => {
    await openSheet(page, 'Sheet over sheet', 'First sheet');
    await openSheet(page, 'Open a second sheet', 'Second sheet');
    await expect(dialogue(page, 'First sheet')).toHaveCount(0);
    const sheet = dialogue(page, 'Second sheet');
    await expect(sheet).toContainText('Opened with: PREP');

    // The sheet has two controls. The third Tab wraps from the last to the first, and Shift+Tab
    // wraps the other way, so the focus never gets out to the page below.
    for (const [key, control] of [
      ['Tab', 'Dismiss'],
      ['Tab', 'Back to the first'],
      ['Tab', 'Dismiss'],
      ['Shift+Tab', 'Back to the first'],
    ] as const) {
      await page.keyboard.press(key);
      await expect(button(sheet, control)).toBeFocused();
    }
    await page.keyboard.press('Escape');
    // The focus returns to the button in the gallery, as the one that opened the second sheet went
    // away with the first.
    await expect(button(page, 'Sheet over sheet')).toBeFocused();
  });

  test('Escape closes a sheet from inside its text field', async ({ page }) => {
    await openSheet(page, 'Open a sheet with inputs', 'Inputs');
    await page.getByRole('textbox', { name: 'Folder name' }).fill('Soups');
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  test('a dialogue takes the focus, and Escape closes only what is on top', async ({ page }) => {
    await openSheet(page, 'Sheet over sheet', 'First sheet');
    await button(page, 'Ask over it').press('Enter');
    const question = dialogue(page, 'Leave this sheet?');
    await expect(button(question, 'Stay')).toBeFocused();
    // A click beside the question must not close it. The press that follows focuses Stay by
    // itself, so Tab starts from a known place whatever the click did to the focus.
    await page.mouse.click(200, 40);
    await button(question, 'Stay').press('Tab');
    await expect(button(question, 'Leave')).toBeFocused();

    await page.keyboard.press('Escape');
    await expect(page.getByText('Leave this sheet?')).toHaveCount(0);
    // This button is part of the first sheet, so its focus shows that Escape closed the question
    // alone. Opening the next sheet from there shows that the first still works.
    await expect(button(page, 'Ask over it')).toBeFocused();
    await openSheet(page, 'Open a second sheet', 'Second sheet');
  });

  // Without a wait between them: a busy machine would answer too late for a double tap.
  const doubleTaps: Record<
    string,
    (browser: CDPSession, x: number, y: number) => Promise<unknown>[]
  > = {
    // Gives four events: press and release with a count of 1, then both with a count of 2, which
    // makes the second a double click.
    mouse: (browser, x, y) =>
      [1, 2].flatMap((clickCount) =>
        (['mousePressed', 'mouseReleased'] as const).map((type) =>
          browser.send('Input.dispatchMouseEvent', { type, x, y, button: 'left', clickCount }),
        ),
      ),
    finger: (browser, x, y) =>
      [1, 2].flatMap(() => [
        browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] }),
        browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
      ]),
  };
  for (const [pointer, tap] of Object.entries(doubleTaps)) {
    test(`a double tap of a ${pointer} that closes a question presses nothing below`, async ({
      page,
    }) => {
      await openSheet(page, 'Sheet over sheet', 'First sheet');
      await button(page, 'Ask over it').press('Enter');
      const stay = button(dialogue(page, 'Leave this sheet?'), 'Stay');
      // A trial waits until the button is at rest and can be pressed, but does not press it.
      // Measured earlier, its place could be wrong by the time of the tap.
      await stay.click({ trial: true });
      const { x, y, width, height } = await stay.evaluate((element) =>
        element.getBoundingClientRect().toJSON(),
      );
      // The list stays in the page and is read after the taps. Listening in the capture phase
      // notes a click even if an element further down stops it.
      const pressed = await page.evaluateHandle(() => {
        const elements: string[] = [];
        const note = ({ target }: Event) => elements.push((target as Element).outerHTML);
        document.addEventListener('click', note, true);
        return elements;
      });
      const browser = await page.context().newCDPSession(page);
      await Promise.all(tap(browser, x + width / 2, y + height / 2));
      await expect(stay).toHaveCount(0);
      // One click, on Stay, is all that may arrive; a second entry would be the second tap hitting
      // what the question had covered.
      expect(await pressed.jsonValue()).toEqual([expect.stringContaining('Stay')]);
    });
  }

  test('the texts of the open screen follow the language', async ({ page }) => {
    await expect(page.getByText('Stay organized')).toBeVisible();
    await button(page, 'English, UK').click();
    await expect(page.getByText('Stay organised')).toBeVisible();
  });
});

async function expectBritishFolders(page: Page) {
  await button(page, 'Folders').click();
  await expect(page.getByText('Stay organised')).toBeVisible();
}

test('a chosen language shows at once and follows the account to another phone', async ({
  world,
}) => {
  const person = await world.person('anna', 1);
  const { page } = person;
  // Without one, the list of folders and its British line make way for the empty view.
  world.folder('suppers', person);
  await person.open();
  // The pill's own label changes with the language, so it has to be found by its English and its
  // Danish name.
  const pill = page.getByRole('button', { name: /Select your language|Vælg dit sprog/ });
  const language = (name: string) => page.getByRole('radio', { name });
  await pill.click();
  await language('Dansk').click();
  await expect(pill).toHaveText('DA');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await pill.click();
  await expect(language('Dansk')).toBeChecked();
  await language('English, UK').click();
  await expect(pill).toHaveText('EN');

  // The language was chosen before signing in, so it has to be carried over into the account.
  await person.signInAs(person.uid);
  await expectBritishFolders(page);

  // Nothing was chosen on this phone; British spelling can reach it just by way of the account.
  const otherPhone = await world.phone();
  await otherPhone.open();
  await otherPhone.signInAs(person.uid);
  await expectBritishFolders(otherPhone.page);
});

test('a sheet that would open after its screen has gone stays away, and takes no tab bar along', async ({
  world,
}) => {
  const [anna, ben] = [await world.person('anna', 1), await world.person('ben')];
  befriend(world.store, anna.uid, ben.uid);
  world.folder('suppers', anna);
  const { page } = anna;
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Holds the invitation until answer is called, so that its sheet and the folder can be left
  // while it is under way.
  await page.route('**/send_folder_invitation', (route) => answered.then(() => route.continue()));
  await visit(anna, '');

  await button(page, /^Suppers/).click();
  await button(page, 'Invite friend').click();
  await page.getByRole('checkbox', { name: 'ben' }).click();
  await button(page, 'Invite').click();
  await page.keyboard.press('Escape');
  await button(page, 'Back').click();
  // Listens before the answer is let go, then waits for it, so that the late sheet gets its chance
  // to appear before the tabs are pressed.
  const invited = page.waitForResponse('**/send_folder_invitation');
  answer();
  await invited;
  await page.getByRole('tab', { name: 'Social' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();

  await button(page, new RegExp(`^${world.recipesOf(anna)[0]?.name}`)).click();
  await button(page, 'Recipe assistant').click();
  await button(page, 'Add to grocery list').click();
  await button(page, /^Add \d+ items?/).click();
  // Both happen in one call inside the page. Two steps from the test would give the new sheet time
  // to open before the screen goes.
  await button(page, 'Create new list').evaluate((create: HTMLElement) => {
    create.click();
    history.go(-2);
  });
  // The press needs a tab bar that is still there, and so checks the second half of the promise.
  await page.getByRole('tab', { name: 'Grocery List' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1280, height: 900 } });

  test('the app is a column in the middle, and a menu opens below its button', async ({
    person,
    page,
  }) => {
    await person.arrive({ recipes: 3 });
    await page
      .getByRole('button', { name: /apple pie/ })
      .first()
      .click();
    const more = page.getByRole('button', { name: 'More', exact: true }).last();
    await more.click();
    const item = page.getByRole('button', { name: /PDF/ });
    // Within this test the name button means this box and hides the helper from the top, which is
    // why the locators above are written out.
    const [button, entry] = [await more.boundingBox(), await item.boundingBox()];
    const rightEdge = (box: typeof button) => (box?.x ?? 0) + (box?.width ?? 0);
    // The middle of the window is at 640. The button must end less than 300 to the right of it,
    // and the entry begin less than 300 to the left.
    expect(rightEdge(button)).toBeLessThan(940);
    // Lets the entry end at most 20 short of the button: if the button ends at 900, the entry has
    // to reach beyond 880.
    expect(rightEdge(button) - rightEdge(entry)).toBeLessThan(20);
    expect(entry?.x).toBeGreaterThan(340);
  });
});
