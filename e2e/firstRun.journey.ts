/*
 * Journeys through the first-run pages, on the long road and the short one, up to the tabs of the
 * app. They check that answers and place survive a restart, that the browser's back button follows
 * the pages, and that an existing account or a shared recipe ends up where it belongs. Walking the
 * road is left to the imported helpers, each of which expects the page that the step before it
 * leaves open. The short road has to be chosen before the app opens.
 */
import type { Page } from '@playwright/test';
import {
  newestButton as button,
  takeShortRoad,
  tapThroughTutorial,
  walkHome,
  walkToSignIn,
} from './firstRun';
import { expect, test } from './person';

/**
 * A newcomer finds this recipe once in the kitchen; somebody who already had an account does not
 * find it.
 */
const demoRecipe = (page: Page) => page.getByRole('button', { name: /Creamy garlic butter pasta/ });

/**
 * The code is passed as a function because it can be fetched only after the address has been sent.
 * The focus in the first box shows that the app has got that far. All of the code is filled into
 * that box.
 */
async function signInWithCode(page: Page, email: string, code: () => Promise<string>) {
  await button(page, 'Continue with Email').click();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('1 / 6')).toBeFocused();
  await page.getByLabel('1 / 6').fill(await code());
}

test('the long road leads a friend’s friend into a kitchen with a recipe, over two restarts', async ({
  person,
  page,
  meet,
}) => {
  const friend = await meet();
  // The friend opens no page in this journey, so the uid is kept by hand from the making of the
  // account.
  friend.uid = await friend.makeAccount({ username: `pal${friend.name.slice(-8)}` });
  const heading = (name: string | RegExp) => page.getByRole('heading', { name });
  const choose = (role: 'radio' | 'checkbox', name: string) =>
    page.getByRole(role, { name }).click();

  await person.open();
  await button(page, 'Get started').click();
  await button(page, 'Continue').click();
  await choose('radio', 'Instagram');
  await person.checkAccess();
  await button(page, 'Continue').click();
  await button(page, 'Show me how').click();
  await button(page, 'Try it now').click();
  await tapThroughTutorial(page);
  await choose('radio', 'Friends');
  await person.checkAccess();
  await button(page, 'Continue').click();
  await expect(heading('Recipes are meant to be shared')).toBeVisible();

  // First restart: the same page has to come back, with no need to walk the road again.
  await page.reload();
  await button(page, 'Show me how').click();
  await expect(heading(/Collaborate on folders/)).toBeVisible();
  // The page's own way back, and the browser's.
  await button(page, 'Back').click();
  await expect(heading('Recipes are meant to be shared')).toBeVisible();
  // This goes one page further back than the button did, to the question before, whose answer must
  // still be there.
  await page.goBack();
  await expect(page.getByRole('radio', { name: 'Friends' })).toBeChecked();
  await button(page, 'Continue').click();
  await button(page, 'Show me how').click();
  await button(page, 'Next').click();
  await expect(heading(/Create grocery lists/)).toBeVisible();
  await button(page, 'Next').click();
  await button(page, "That's great!").click();
  await choose('checkbox', 'Save time & money');
  await button(page, 'Continue').click();
  await button(page, "Let's go").click();
  await button(page, 'Sounds good').click();
  await button(page, 'Choose permissions').click();
  await button(page, 'Allow').click();
  await expect(heading('Save money on every recipe')).toBeVisible();
  // Links of the sign-in lie where the second tap falls.
  await button(page, 'Sounds good').dblclick();
  // Passed on as a bare function, mailedCode would lose its person; bind keeps the two together.
  await signInWithCode(page, person.email, person.mailedCode.bind(person));

  await choose('radio', '25-34');
  await button(page, 'Continue').click();
  await expect(heading('Create your username')).toBeVisible();
  await person.checkAccess();
  // Second restart, now after the sign-in: the username is still asked for, and the age is not
  // asked again.
  await page.reload();
  await page.getByRole('textbox').fill(`new${person.name.slice(-8)}`);
  await button(page, 'Continue').click();
  await page.getByRole('textbox').fill(await friend.referralCode());
  await button(page, 'Submit').click();
  await expect(page.getByText(`Referred by @pal${friend.name.slice(-8)}`)).toBeVisible();
  // The second tap falls on whatever comes next. Had it opened another tab, the check below would
  // show it.
  await button(page, 'Continue').dblclick();

  await expect(page.getByRole('tab').first()).toHaveAttribute('aria-selected', 'true');
  await expect(demoRecipe(page)).toHaveCount(1);
  // The last tab bears the first letter of the username as a capital: N for a name with "new" in
  // front, O in the next journey for "old".
  await expect(page.getByRole('tab').last()).toHaveText('N');
});

test('whoever turns out to have an account is at home at once, and finds it as it was', async ({
  person,
  page,
}) => {
  // This adds a script that runs when a page loads, so it has to come before the app is opened.
  await takeShortRoad(page);
  await person.open();
  await person.makeAccount({ username: `old${person.name.slice(-8)}`, recipes: 2 });
  // The person starts like a newcomer, and the account comes to light only at the sign-in. From
  // there no further first-run page may follow.
  await button(page, 'Get started').click();
  await walkToSignIn(page, 'Instagram');
  // What is read on the way leads back here.
  await page.getByText('Terms of Conditions').click();
  await expect(page.getByText(/^In effect from/)).toBeVisible();
  await button(page, 'Back').click();
  await signInWithCode(page, person.email, person.mailedCode.bind(person));
  await expect(page.getByRole('tab').last()).toHaveText('O');
  await expect(button(page, /apple pie/i).first()).toBeVisible();
  await expect(demoRecipe(page)).toHaveCount(0);
});

test('the browser’s back button leads through the pages after the sign-in too, and not out of the app', async ({
  person,
  page,
}) => {
  await takeShortRoad(page);
  await person.open();
  await button(page, 'Log in').click();
  await button(page, 'Continue with Email').click();
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeVisible();
  await page.goBack();
  await button(page, 'Get started').click();
  await walkToSignIn(page);
  await page.getByText('Terms of Conditions').click();
  await expect(page.getByText(/^In effect from/)).toBeVisible();
  await page.goBack();
  await expect(page.getByText(/^In effect from/)).toBeHidden();
  await signInWithCode(page, person.email, person.mailedCode.bind(person));
  // Wait for the first page after the sign-in; going back any earlier would start from the sign-in
  // itself.
  await button(page, 'Sounds good').waitFor();
  await page.goBack();
  await expect(page.getByText('Google Example')).toBeVisible();
  // Two steps back from the page after the sign-in reach the choice of source, so the pages for
  // address and code are no stops any more.
  await page.goBack();
  await expect(page.getByRole('radio', { name: 'Google' })).toBeVisible();
  const question = page.getByText('Start over from scratch?');
  // At the first question going back asks before it starts over. The next step back closes that
  // question, and the one after opens it again: closing it must not use up what keeps the person
  // in the app.
  await page.goBack();
  await expect(question).toBeVisible();
  await page.goBack();
  await expect(question).toBeHidden();
  await page.goBack();
  await button(page, "Let's keep going").click();
  await expect(page.getByRole('radio', { name: 'Google' })).toBeVisible();
});

// Both walk the same pages and differ only in the start: somebody signed in lands on the first
// page directly, a newcomer presses a button to get there.
for (const isSignedIn of [false, true]) {
  const who = isSignedIn ? 'someone with an account' : 'a newcomer';
  test(`a recipe that ${who} saves in the browser leads on to the guide, and a way back there is`, async ({
    person,
    page,
  }) => {
    if (isSignedIn) await person.arrive({ onboarded: false, newcomer: true });
    else {
      await person.open();
      await button(page, 'Get started').click();
    }
    await button(page, 'Continue').click();
    await page.getByRole('radio', { name: 'Google' }).click();
    await button(page, 'Continue').click();
    await button(page, 'Show me how').click();
    const tryIt = button(page, 'Try it now');
    await tryIt.click();
    await button(page, 'Save this recipe on Tavo').click();
    await tapThroughTutorial(page);
    await expect(page.getByRole('radio', { name: 'My kids' })).toBeVisible();
    // Two steps are enough however many pictures the tutorial had, so its pictures are no stops of
    // their own.
    await page.goBack();
    await page.goBack();
    await expect(tryIt).toBeVisible();
  });
}

test('at Home one press of the browser’s back button leaves the app, also right after the first-run pages', async ({
  person,
  page,
}) => {
  await takeShortRoad(page);
  await person.arrive({ onboarded: false, newcomer: true });
  await walkHome(page, `new${person.name.slice(-8)}`);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page).toHaveURL(/profile$/);
  // Profile adds one step to the history, and this takes it back. The next one leaves from Home.
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await page.goBack();
  // The blank page from before the app was opened: none of the first-run pages is left in between.
  await expect(page).toHaveURL('about:blank');
});

test('a recipe shared on the way turns no page, and waits in the kitchen', async ({
  person,
  page,
}) => {
  await takeShortRoad(page);
  await person.arrive({ onboarded: false, newcomer: true });
  await expect(button(page, 'Sounds good')).toBeVisible();
  await person.share({ url: person.sample('lemon-orzo') });
  // The notice has to come and then go by itself, as nothing is pressed between the two checks.
  await expect(page.getByText('Don’t want to wait?')).toBeVisible();
  await expect(page.getByText('Don’t want to wait?')).toBeHidden();
  // The walk begins with the button seen before the recipe was shared, so it fails if that page
  // was turned.
  await walkHome(page, `new${person.name.slice(-8)}`);
  await expect(button(page, /Lemon Orzo/)).toBeVisible();
});
