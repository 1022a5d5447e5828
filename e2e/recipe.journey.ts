/*
 * Plays a recipe's page through in a real browser, from cooking with a timer to sharing and
 * deleting, and judges it by what is shown, where it stands and what the address says. A test
 * begins with the `person` fixture, which arrives straight at a sample recipe or, through
 * openOwnRecipe, imports one and hands on its id. Locators are looked up anew at each use, so
 * those made at the top of a test go on working after the page has been redrawn. Steps often wait
 * for a visible result first, because reads such as `page.url()`, `count()` and topOf look only
 * once.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, type Person, test } from './person';

/**
 * `exact` counts only for a string. A pattern matches anywhere in the name, so /Lemon Orzo/ also
 * finds a card whose name says more.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
/** Each review below the ingredients has a button of that name too. */
const recipeMenu = (page: Page) =>
  page.getByRole('button', { name: 'More', exact: true, expanded: false });
/**
 * Rounded, so that fractions of a pixel don't matter. An element without a box gives NaN, which
 * equals no expected number and is not less than any, so a poll goes on until there is a box.
 */
const topOf = async (element: Locator) =>
  Math.round((await element.boundingBox())?.y ?? Number.NaN);

async function openTab(page: Page, name: string) {
  await page.getByRole('tab', { name }).click();
  // Waits until the tab is the selected one, so that the next step doesn't act on the page that is
  // being left.
  await expect(page.getByRole('tab', { name, selected: true })).toBeVisible();
}

/** Imports a recipe of the person's own, opens it and gives its id. */
async function openOwnRecipe(person: Person) {
  const { page } = person;
  await person.arrive({ recipes: 1 });
  await expect(page.getByText('Recipes', { exact: true })).toBeVisible();
  await person.share({ url: person.sample('lemon-orzo') });
  await button(page, /Lemon Orzo/).click();
  await expect(button(page, 'More')).toBeVisible();
  // `page.url()` doesn't wait. Read before the address has changed, it would give the last part of
  // the former one as the id.
  await expect(page).toHaveURL(/recipes\//);
  return page.url().split('/').at(-1) ?? '';
}

test('a recipe is cooked to its last step', async ({ person, page }) => {
  await person.arrive({}, 'recipes/beef-chilli');
  const title = page.getByRole('heading', { name: 'Slow beef chilli' });
  await expect(title).toBeVisible();

  // Saved to the kitchen, it opens from there as one's own.
  await page.getByRole('button', { name: 'Save this Recipe' }).click();
  // The recipe has to be gone before its card is looked for in the kitchen.
  await expect(title).toBeHidden();
  await page.getByRole('button', { name: /Slow beef chilli/ }).click();
  await expect(recipeMenu(page)).toBeVisible();

  // For half as many people, in grams.
  const beef = page.getByRole('checkbox', { name: /beef chuck/ });
  await expect(beef).toContainText('2 lb beef chuck');
  await page.getByRole('button', { name: '8 servings' }).click();
  // The slider stands at 8 before the factor is chosen, and 8 × 1/2 gives the 4 servings expected
  // below.
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuetext', '8');
  await page.getByRole('button', { name: '1/2x' }).click();
  await page.getByRole('tab', { name: 'Metric' }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('button', { name: '4 servings' })).toBeVisible();
  // Half of 2 lb is 1 lb, about 454 g, which is shown rounded to 455 g.
  await expect(beef).toContainText('455 g beef chuck');
  await beef.press('Space');
  await expect(beef).toBeChecked();

  // A time in a step starts the timer and leaves the step unticked.
  await openTab(page, 'Directions');
  // The full stop at the end of the name tells a step from an ingredient such as the beef.
  const steps = page.getByRole('checkbox', { name: /\.$/ });
  const time = page.getByText('8 minutes', { exact: true });
  await time.click();
  await page.getByRole('button', { name: 'Play' }).click();
  // Matches 07:50 to 07:59: the countdown from 8 minutes has begun, and the check has about ten
  // seconds to see it.
  await expect(page.getByRole('timer')).toContainText('07:5');
  await expect(steps.nth(1)).not.toBeChecked();
  // Dragged by one of its buttons, it only moves.
  await button(page, 'Close').hover();
  await page.mouse.down();
  // Five moves on the way instead of one jump make this a drag.
  await page.mouse.move(300, 300, { steps: 5 });
  await page.mouse.up();
  await expect.poll(() => topOf(page.getByRole('timer'))).toBeLessThan(400);
  // The button is held for 200 ms and still has to close the timer, although the drag before it
  // began on the same button.
  await button(page, 'Close').click({ delay: 200 });
  // The keyboard goes on at the timer, and comes back to the step.
  await time.press('Enter');
  await expect(button(page, 'Play')).toBeFocused();
  await button(page, 'Close').press('Enter');
  await expect(time).toBeFocused();

  // A press that slips off a time doesn't swallow the next one.
  await time.hover();
  await page.mouse.down();
  await page.mouse.move(200, 10);
  await page.mouse.up();

  // `all()` takes the steps that are there at that moment and doesn't wait, so their number is
  // made sure of first.
  await expect(steps).toHaveCount(4);
  for (const step of await steps.all()) await step.click();
  // The beef ticked on the other tab is not among the four, as `getByRole` passes over what is
  // hidden from assistive technology.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(4);

  // Other amounts have to be weighed again, also on the way back; the steps stay done.
  await button(page, '4 servings').click();
  // From 4 servings to 16 and back to 4: the amounts end as they began, and yet the beef loses its
  // tick below.
  await button(page, '2x').click();
  await button(page, '1/2x').click();
  await button(page, 'Done').click();
  await expect(steps.last()).toBeChecked();
  await openTab(page, 'Ingredients');
  await expect(beef).not.toBeChecked();
});

test('a running timer holds each way out of its recipe', async ({ person, page }) => {
  await person.arrive({}, 'recipes/beef-chilli');
  await button(page, 'Save this Recipe').click();
  await button(page, /Slow beef chilli/).click();
  const question = heading(page, 'Leave this recipe?');
  const timer = page.getByRole('timer');
  await openTab(page, 'Directions');
  await page.getByText('2 hours', { exact: true }).click();
  await button(page, 'Play').click();

  // Declines to leave and checks that nothing was lost: the question is gone, the address is still
  // the recipe's, and the timer is below its 2 hours, as in 01:59:58, so it was not set back.
  async function stay() {
    await expect(question).toBeVisible();
    await button(page, 'Cancel').click();
    await expect(question).toBeHidden();
    await expect(timer).toContainText(/01:\d\d:/);
    await expect(page).toHaveURL(/recipes\/beef-chilli/);
  }
  await button(page, 'Back').click();
  await stay();
  // The browser's own way back changes the address by itself, so here `stay` also shows that the
  // recipe's address has been restored.
  await page.goBack();
  await stay();
  // The browser asks in its own words.
  const asked = page.waitForEvent('dialog');
  // The listener stands before the reload begins. The timeout lets `evaluate` return first;
  // otherwise it would be caught up in the very reload that the dialog holds.
  await page.evaluate(() => setTimeout(() => location.reload()));
  await (await asked).dismiss();

  // A change to somebody else's recipe opens as a copy, in its place.
  await recipeMenu(page).click();
  await button(page, 'Edit Recipe').click();
  await page.getByRole('textbox', { name: '+ Add direction...' }).first().fill('Serve it.');
  await button(page, 'Next').click();
  await stay();
  await button(page, 'Back').click();
  // Only this answer leaves, and Home shows that it did.
  await button(page, 'Yes, leave').click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a recipe that was loaded again is left as before', async ({ person, page }) => {
  await person.arrive({}, 'recipes/beef-chilli');
  await button(page, 'Save this Recipe').click();
  await button(page, /Slow beef chilli/).click();
  await expect(recipeMenu(page)).toBeVisible();
  // A reload keeps the browser's history but drops all that the page's script held in memory.
  // Going back must be caught all the same.
  await page.reload();
  await openTab(page, 'Directions');
  await page.getByText('2 hours', { exact: true }).click();
  await button(page, 'Play').click();
  await page.goBack();
  await button(page, 'Cancel').click();
  await expect(page).toHaveURL(/recipes\/beef-chilli/);
  await expect(page.getByRole('timer')).toContainText(/01:\d\d:/);

  // Going back from check marks needs no question.
  await button(page, 'Pause').click();
  await page.getByRole('checkbox', { name: /\.$/ }).first().click();
  // The check mark has to be there before going back, or the test would leave a recipe in which
  // nothing had been done.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a recipe from the kitchen shows before the server has answered', async ({ person, page }) => {
  await person.arrive({}, 'recipes/carrot-cake');
  await button(page, 'Save this Recipe').click();
  const card = button(page, /Carrot cake/);
  await expect(card).toBeVisible();

  let answer = () => {};
  // A promise runs its function at once, so `answer` is the real resolver before the route below
  // can need it.
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // Holds the database's channel and the large pictures until `answer()` is called, and then lets
  // them all go on.
  await page.route(/Listen\/channel|_720x720/, (route) => answered.then(() => route.continue()));
  await card.tap();
  await expect(heading(page, /Carrot cake/)).toBeVisible();
  // Wide on the page and with pixels of its own: a picture is really shown while the large one is
  // still held back.
  await page.waitForFunction(() =>
    [...document.images].some((image) => image.width > 400 && image.naturalWidth > 0),
  );
  await button(page, '12 servings').tap();
  await button(page, '2x').tap();
  await button(page, 'Done').tap();
  // The device's own copy will do, too, where an answer takes long.
  await expect(recipeMenu(page)).toBeVisible();

  answer();
  // 12 servings × 2 is 24. The amount chosen before the answer outlives its arrival.
  await expect(button(page, '24 servings')).toBeVisible();
});

test('the header of a recipe makes way, and each tab keeps its place', async ({ person, page }) => {
  // The width matters below, where one page of the pager is 360 px wide.
  await page.setViewportSize({ width: 360, height: 740 });
  await person.arrive({}, 'recipes/carrot-cake');
  const tabs = page.getByRole('tablist').filter({ hasText: 'Directions' });
  const icing = heading(page, 'For the icing');
  await icing.waitFor();
  // The wheel turns where the mouse is, so the mouse goes over the recipe first.
  await tabs.hover();
  await page.mouse.wheel(0, 900);
  await expect.poll(() => topOf(tabs)).toBe(58);
  await expect(icing).toBeInViewport();
  // Remembered now, to be compared each time the ingredients come back.
  const place = await topOf(icing);

  // Playwright's own touchscreen can only tap, so a swipe is sent through the DevTools protocol,
  // which ties this test to Chromium.
  const touch = await page.context().newCDPSession(page);
  await touch.send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: [{ x: 330, y: 400 }],
  });
  // Ten moves, from x = 300 down to 30. With the start at 330 the finger travels 300 px to the
  // left at one height.
  for (let x = 300; x > 0; x -= 30) {
    await touch.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      touchPoints: [{ x, y: 400 }],
    });
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  const firstStep = page.getByRole('checkbox', { name: /Heat the oven/ });
  await expect(firstStep).toBeInViewport({ ratio: 1 });
  // Climbs from the step to the nearest element that is scrolled sideways. This works only after
  // the swipe, since before it `scrollLeft` is still 0. The handle stays with that element for the
  // later turns.
  const pager = await firstStep.evaluateHandle((step) => {
    let around: Element = step;
    while (around.scrollLeft === 0 && around.parentElement) around = around.parentElement;
    return around;
  });
  // Exactly 360 means that the turn has come to rest on the second page; anything between is still
  // moving.
  const pageHasTurned = () => page.waitForFunction((pages) => pages.scrollLeft === 360, pager);
  await pageHasTurned();
  expect(await topOf(tabs)).toBe(58);
  // The swipe began and ended on the page's content, and must not have ticked anything there.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);

  await openTab(page, 'Ingredients');
  await expect.poll(() => topOf(icing)).toBe(place);

  // A busy phone turns the page in a single frame.
  await openTab(page, 'Directions');
  await pageHasTurned();
  await expect(firstStep).toBeInViewport({ ratio: 1 });
  // Setting `scrollLeft` jumps straight from 360 to 0, without the positions in between that a
  // swipe goes through.
  await pager.evaluate((pages) => {
    pages.scrollLeft = 0;
  });
  await expect.poll(() => topOf(icing)).toBe(place);
});

test('a mouse reaches the video of a recipe, and the next recipe starts afresh', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'recipes/demo-recipe');
  await button(page, '1 / 2').hover();
  await button(page, 'Next').hover();
  await page.mouse.down();
  // Safari says this before the click.
  await button(page, 'Next').dispatchEvent('pointerout', { pointerType: 'mouse' });
  await page.mouse.up();
  await expect(button(page, '2 / 2')).toBeVisible();
  await button(page, 'Play').click();
  const player = page.getByRole('dialog');
  await expect(player.getByRole('slider')).toBeVisible();
  // `played` holds the stretches that have been played: none before the start, one once the video
  // runs.
  await expect
    .poll(() => player.locator('video').evaluate((video: HTMLVideoElement) => video.played.length))
    .toBe(1);
  await page.keyboard.press('Escape');
  await expect(player).toBeHidden();

  await button(page, '2 servings').click();
  // The amounts are left open at three times the servings while a link brings the next recipe.
  await button(page, '3x').click();
  await person.tapLink('kirorecipeapp://recipes/brownies');
  // A trial click checks that the button can be reached and isn't covered, but doesn't press it.
  // The name shows 16 servings, with no factor carried over.
  await button(page, '16 servings').click({ trial: true });
  await expect(button(page, 'Done')).toBeHidden();
});

test('a recipe that is taken down while the app is away loses its text', async ({
  person,
  page,
}) => {
  const id = await openOwnRecipe(person);
  await person.takeDown(id);
  await page.evaluate(() => {
    // Away and back again. `visibilityState` can't be assigned, so the document gets a property of
    // its own. It has to be configurable, or the second round would throw on defining it again.
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await expect(page.getByText('Recipe unavailable').first()).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await button(page, 'More').click();
  // What was taken down can still be deleted, but no longer edited.
  await expect(page.getByText('Delete Recipe')).toBeVisible();
  await expect(page.getByText('Edit Recipe')).toBeHidden();
});

test('a recipe that a link has opened goes into a folder that is made on the way', async ({
  person,
  page,
}) => {
  await openOwnRecipe(person);
  // After the reload the page starts at the recipe's own address, as it does from a link, without
  // having come through the kitchen.
  await page.reload();
  await button(page, 'More').click();
  await page.getByText('Add to Folder').click();
  await button(page, 'New Folder').click();
  await page.getByRole('textbox').fill('Weeknights');
  await button(page, 'Create').click();
  await page.getByRole('checkbox', { name: /Weeknights/ }).click();
  await button(page, 'Save (1)').click();
  await button(page, 'Back').click();
  await button(page, 'Weeknights').click();
  await expect(page).toHaveURL(/folders\//);
  await expect(button(page, /^Baked Lemon Orzo/)).toBeVisible();
});

test('an export says "Copied!" only when the browser has taken the text', async ({
  person,
  page,
}) => {
  await openOwnRecipe(person);
  await button(page, 'More').click();
  await page.getByText('Export as PDF').click();
  // The modern way to copy always fails here. The older one fails on its first call, as 1 > 1 is
  // false, and works from the second, as 2 > 1 is true. So the first Copy has to own up to failing
  // and the second may say "Copied!".
  await page.evaluate(() => {
    let times = 0;
    navigator.clipboard.writeText = () => Promise.reject(new Error('Not allowed'));
    document.execCommand = () => ++times > 1;
  });
  await button(page, 'Copy').click();
  await expect(page.getByText('Please try again later')).toBeVisible();
  // `count()` looks once, which is enough because the message of failure already stands there.
  expect(await page.getByText('Copied!').count()).toBe(0);
  await button(page, 'OK').click();
  await button(page, 'Copy').click();
  await expect(button(page, 'Copied!')).toBeVisible();
});

test.describe('with errors in the console', () => {
  test.use({ expectedErrors: /ERR_FAILED/ });

  test('an own recipe is private until it is shared, and can be deleted', async ({
    person,
    page,
    meet,
  }) => {
    const friend = await meet();
    // Both arrive at the same time, and only the first result, the id, is kept.
    const [id] = await Promise.all([openOwnRecipe(person), friend.arrive()]);

    await friend.open(`recipes/${id}`);
    await expect(friend.page.getByText('Recipe not found')).toBeVisible();

    // Without these permissions the test couldn't read the clipboard back.
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await button(page, 'Share').click();
    await button(page, 'Copy').click();
    // Copying takes a moment, so the clipboard is read until the link with this recipe's id is in
    // it.
    await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain(id);
    await button(friend.page, 'OK').click();
    await friend.tapLink(await page.evaluate(() => navigator.clipboard.readText()));
    await expect(heading(friend.page, /Lemon Orzo/)).toBeVisible();
    await expect(button(friend.page, 'Save this Recipe')).toBeVisible();

    await button(page, 'More').click();
    await page.getByText('Delete Recipe').click();
    await button(page, 'Yes, delete recipe').click();
    await expect(page.getByText('Recipes', { exact: true })).toBeVisible();
    await expect(page.getByText(/Lemon Orzo/)).toHaveCount(0);
  });

  test('a picture of a recipe that does not load leaves no broken image', async ({
    person,
    page,
  }) => {
    // Aborting a request makes Chromium log ERR_FAILED, the error that this group expects.
    await page.route(/brownies.*\.webp/, (route) => route.abort());
    await person.arrive({}, 'recipes/brownies');
    // The recipe must be there first, since an empty page has no such image either.
    await expect(heading(page, 'Fudgy brownies')).toBeVisible();
    await expect(page.locator('img[src*=brownies]')).toHaveCount(0);
  });
});
