/*
 * Follows a review from the first star to its deletion, with several people or phones open at
 * once. `meet` gives another person with a page of their own, and what one page saves is awaited
 * on the other without a reload, so the tests also cover live updates. The form runs in a fixed
 * order, stars, photo, text, with Next between them and Done at the end, and opens again under
 * "Edit your review" once there is one.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './person';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** The form can be closed too, until its thanks stand in its place. */
async function save(page: Page) {
  await button(page, 'Done').click();
  await expect(page.getByText('Thanks for sharing')).toBeVisible();
  await button(page, 'Close').click();
}

test('somebody says how a recipe turned out, and its cook hears of it', async ({
  person: cook,
  meet,
}) => {
  const mine = cook.page;
  // The time in the name keeps it from clashing with the cook of an earlier run.
  await cook.arrive({ username: `cook${Date.now()}` });
  await cook.share({ url: cook.sample('lemon-orzo') });
  await button(mine, /Lemon Orzo/).click();
  await expect(mine).toHaveURL(/recipes\//);
  const recipe = `recipes/${mine.url().split('/').at(-1)}`;
  // An own recipe is private until it is shared, so this comes before the guest opens its address.
  await button(mine, 'Share').click();
  await button(mine, 'Copy').click();

  const guest = await meet();
  const theirs = guest.page;
  await guest.arrive({ username: `guest${Date.now()}` }, recipe);

  // The pill leads to the reviews.
  await button(theirs, 'Add 1st').click();
  await expect(button(theirs, 'Review recipe')).toBeInViewport();
  await button(theirs, 'Review recipe').click();

  // Half a star, a photo and a text.
  const stars = theirs.getByRole('slider', { name: 'How was the recipe?' });
  // Without a rating the form doesn't go on.
  await expect(button(theirs, 'Next')).toBeDisabled();
  await expect(stars).toHaveAttribute('aria-valuetext', '0 of 5 stars');
  // The first step up from 0 goes to a whole star. Half stars begin after that, as the step from 4
  // down to 3.5 shows.
  await stars.press('ArrowRight');
  await expect(stars).toHaveAttribute('aria-valuenow', '1');
  const { width = 0, height = 0 } = (await stars.boundingBox()) ?? {};
  // 0.72 of the width is 3.6 of 5 stars, and a click there gives the whole star it falls on, the
  // 4th.
  await stars.click({ position: { x: width * 0.72, y: height / 2 } });
  await expect(stars).toHaveAttribute('aria-valuenow', '4');
  await stars.press('ArrowLeft');
  await expect(stars).toHaveAttribute('aria-valuetext', '3.5 of 5 stars');
  await button(theirs, 'Next').click();
  // Listened for before the click, as the chooser could otherwise open unnoticed.
  const chooser = theirs.waitForEvent('filechooser');
  await button(theirs, 'Add a photo').click();
  await (await chooser).setFiles('backend/samples/photos/flowers.jpg');
  await expect(theirs.getByRole('heading', { name: 'Add a photo' })).toBeVisible();
  await expect(theirs.getByText('Preview')).toBeVisible();
  await button(theirs, 'Next').click();
  await theirs.getByRole('textbox').fill('Lemony, and done in half an hour.');
  // The second click must do no harm: the thanks still come, and the cook later sees one review,
  // not two.
  await button(theirs, 'Done').dblclick();
  // Who listens is told what has become of it.
  await expect(theirs.getByRole('heading', { name: 'Thanks for sharing' })).toBeFocused();
  await button(theirs, 'Close').click();
  await expect(button(theirs, 'Edit your review')).toBeVisible();

  // A wide window, as of a tablet on its side, shows the whole photo.
  const upright = theirs.viewportSize();
  await theirs.setViewportSize({ width: 768, height: 480 });
  await button(theirs, /^Photo in/).click();
  const photo = theirs.getByRole('dialog', { name: 'Reviews' }).locator('img').last();
  await expect.poll(async () => (await photo.boundingBox())?.height).toBeLessThan(480);
  await button(theirs, 'Close').click();
  if (upright) await theirs.setViewportSize(upright);

  // The cook sees it without doing anything, likes it and reports it.
  const text = mine.getByText('Lemony, and done in half an hour.').first();
  // Attached is all that is asked here, since the reviews may still be out of view. Being in view
  // is checked after the jump.
  await expect(text).toBeAttached();
  await mine.getByRole('tab', { name: 'Directions' }).click();
  await button(mine, 'Reviews, 3.50 of 5 stars').click();
  await expect(text).toBeInViewport();
  await expect(mine.getByText('1 review')).toBeVisible();
  const heart = mine.getByRole('switch', { name: /^Like/ });
  await heart.click();
  await expect(heart).toBeChecked();
  // The like given on the cook's page arrives as a count on the guest's.
  await expect(theirs.getByRole('switch', { name: /^Like/ })).toHaveText('1');
  // Waiting begins before the menu is opened, so that a quick answer isn't missed.
  const request = mine.waitForResponse(/follow_user/);
  await button(mine, /^More for .*review$/).click();
  await button(mine, 'Send friend request').click();
  expect((await request).ok()).toBe(true);
  // The first dialog has to be gone before the same menu is opened again.
  await expect(mine.getByRole('dialog')).toHaveCount(0);
  await button(mine, /^More for .*review$/).click();
  await button(mine, 'Report').click();
  // Searching inside the dialog keeps its Report button apart from others of that name. It is
  // disabled until a reason is chosen.
  const report = mine.getByLabel('Report this review?');
  await expect(report.getByRole('button', { name: 'Report' })).toBeDisabled();
  await report.getByRole('radio', { name: 'Spam' }).click();
  await report.getByRole('button', { name: 'Report' }).click();
  await button(mine, 'OK').click();

  // Its author thinks better of it. Average and counts follow.
  await button(theirs, 'Edit your review').click();
  // Two half steps take the rating from 3.5 to 4.5, which is also the average, as there is only
  // this one.
  await theirs.getByRole('slider').press('ArrowUp');
  await theirs.getByRole('slider').press('ArrowUp');
  await button(theirs, 'Next').click();
  await button(theirs, 'Next').click();
  // With its text emptied it stops counting as a review but still counts as a rating: 0 reviews, 1
  // rating.
  await theirs.getByRole('textbox').fill('');
  await button(theirs, 'Done').click();
  await expect(theirs.getByRole('heading', { name: '1st Recipe Reviewed!' })).toBeFocused();
  await guest.checkAccess();
  await button(theirs, 'Maybe later').click();
  await button(theirs, 'Close').click();
  await expect(mine.getByText('4.5', { exact: true })).toBeVisible();
  await expect(mine.getByText('0 reviews')).toBeVisible();
  await expect(mine.getByText('1 rating')).toBeVisible();

  await button(theirs, /^More for .*review$/).click();
  await button(theirs, 'Delete').click();
  await theirs.getByLabel('Delete review?').getByRole('button', { name: 'Delete' }).click();
  await expect(button(theirs, 'Review recipe')).toBeVisible();
  await expect(mine.getByText('0 ratings')).toBeVisible();
  await expect(heart).toBeHidden();
});

test('a review that changes on another phone meanwhile keeps its newer words', async ({
  person,
  page,
  meet,
}) => {
  // Goes past the stars and the photo to the text. Without a text it types nothing, so that the
  // caller can see what the field already holds.
  const write = async (on: Page, text?: string) => {
    await button(on, 'Next').click();
    await button(on, 'Next').click();
    if (text) await on.getByRole('textbox').fill(text);
  };
  await person.arrive({}, 'recipes/shakshuka');
  const other = await meet();
  await other.open('recipes/shakshuka');
  // The same account on a second phone, so both pages edit one and the same review.
  await other.signInAs(person.uid);

  // Opened before there was a review, the form takes over the one that comes.
  await button(other.page, 'Review recipe').click();
  await button(page, 'Review recipe').click();
  await page.getByRole('slider').press('ArrowRight');
  await write(page, 'Good');
  await save(page);
  // Nobody touched this slider: the 1 comes from the review just saved on the first phone.
  await expect(other.page.getByRole('slider')).toHaveAttribute('aria-valuenow', '1');
  await write(other.page);
  await expect(other.page.getByRole('textbox')).toHaveValue('Good');

  // Each phone changes another thing, and both stay.
  await button(page, 'Edit your review').click();
  await other.page.getByRole('textbox').fill('Better on the second day');
  await save(other.page);
  await page.getByRole('slider').press('ArrowRight');
  await write(page);
  await expect(page.getByRole('textbox')).toHaveValue('Better on the second day');
  await save(page);
  await expect(other.page.getByText('Better on the second day').first()).toBeVisible();
  // The text came from one phone and the half step from 1 to 1.5 from the other. Both phones must
  // end up with both.
  for (const phone of [page, other.page]) {
    await button(phone, 'Edit your review').click();
    await expect(phone.getByRole('slider')).toHaveAttribute('aria-valuenow', '1.5');
  }
});

test('only a text of more than eight lines is cut', async ({ person, page }) => {
  await person.arrive({}, 'recipes/ratatouille');
  await button(page, 'Review recipe').click();
  await page.getByRole('slider').press('ArrowRight');
  // A word of this run's own, so that reviews left by others are not taken for it.
  const word = `Good${Date.now()}`;
  const own = page.getByText(word).first();
  const more = own.locator('..').getByRole('button', { name: 'Show more' });
  // Nine lines come first and are then edited down to eight, which shows both sides of the limit
  // on one review.
  for (const [lines, isCut] of [
    [9, true],
    [8, false],
  ] as const) {
    await button(page, 'Next').click();
    await button(page, 'Next').click();
    await page.getByRole('textbox').fill(Array(lines).fill(word).join('\n'));
    await save(page);
    await expect(button(page, 'Edit your review')).toBeVisible();
    // `toHaveText` treats line breaks as spaces, hence the join with spaces. The whole text is in
    // the page even where it is cut.
    await expect(own).toHaveText(Array(lines).fill(word).join(' '));
    await expect(more).toHaveCount(isCut ? 1 : 0);
    if (!isCut) continue;
    await more.click();
    await expect(more).toHaveCount(0);
    // Opens the form again for the second round, which begins at its first Next.
    await button(page, 'Edit your review').click();
  }
});

test('the own reviews fill the width also when they are there at once', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'recipes/fish-tacos');
  await button(page, 'Review recipe').click();
  await page.getByRole('slider').press('ArrowRight');
  await button(page, 'Next').click();
  await button(page, 'Next').click();
  await save(page);
  await expect(button(page, 'Edit your review')).toBeVisible();
  // Loads the settings afresh, so that nothing is held in memory when the reviews are opened for
  // the first time.
  await page.goto(page.url().replace(/app\/.*/, 'app/settings'));
  const row = button(page, /^Fish tacos/);
  // The first round may have to wait for the reviews. In the second they can be there at once, and
  // the width must be the same.
  for (const _ of ['first', 'second']) {
    await page.getByText('Your Reviews').first().click();
    await expect(row).toBeVisible();
    await expect.poll(async () => (await row.boundingBox())?.width).toBe(412 - 36);
    await button(page, 'Back').click();
    // The old row has to go, or the next round could measure it instead of the new one.
    await expect(row).toBeHidden();
  }
});
