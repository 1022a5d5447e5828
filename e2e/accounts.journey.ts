/*
 * Walks through signing up, signing out, changing persons on one phone and an administrator's
 * impersonation, then through requests that fail or stay silent. Every test takes its person and
 * page from the fixtures of ./person and builds user names and mail addresses out of that person's
 * own. Absence is checked late in a test, after something visible has shown that the screen is
 * there, since an empty page would pass as well. The last group breaks requests on purpose and
 * installs the clock before the app opens, so that the app's time limits can be outwaited.
 */
import { takeShortRoad, walkHome, walkToSignIn } from './firstRun';
import { expect, test } from './person';

test('a new person signs up with the mailed code, stays signed in and signs out', async ({
  person,
  page,
}) => {
  await takeShortRoad(page);
  await person.open();
  await page.getByRole('button', { name: 'Get started' }).click();
  // Going back has to leave the first screen usable, because the same button starts the walk
  // again.
  await page.getByRole('button', { name: 'Back' }).click();
  // Two quick taps are one.
  await page.getByRole('button', { name: 'Get started' }).dblclick();
  await walkToSignIn(page, 'TikTok');
  await page.getByRole('button', { name: 'Continue with Email' }).dblclick();
  await page.getByRole('textbox', { name: 'Email' }).fill(person.email);
  // Without exact, the name would match as a part and also find "Continue with Email".
  await page.getByRole('button', { name: 'Continue', exact: true }).dblclick();
  await expect(page.getByText('Confirm your email')).toBeVisible();
  // The whole code goes into the first of the six fields, so the app has to spread it over the
  // others. It is fetched once the screen asks for it, when the request for it has been made.
  await page.getByLabel('1 / 6').fill(await person.mailedCode());
  await walkHome(page, `new${person.name.slice(-8)}`);

  // Tabs after a reload mean that the session was kept in the browser. The count of one also fails
  // if the recipe shows up twice.
  const tabs = page.getByRole('tab');
  await page.reload();
  await expect(page.getByRole('button', { name: /Creamy garlic butter pasta/ })).toHaveCount(1);
  await tabs.last().click();
  // The profile introduces itself to newcomers.
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Yes, I want to log out' }).dblclick();
  await expect(page.getByText('Welcome back!')).toBeVisible();
  await expect(tabs).toHaveCount(0);
});

test('the next person on the same phone finds nothing of the last one', async ({
  person,
  page,
}) => {
  // Locators look the page up anew at each use, so these two serve both persons.
  const recipe = page.getByRole('button', { name: /apple pie/ }).first();
  const ownTab = page.getByRole('tab').last();
  // The name gives the tab its Z, the recipes fill Home and the role adds a line to the settings:
  // three traces that must be gone for the next person.
  await person.arrive({
    username: `zoe${person.name.slice(-8)}`,
    recipes: 3,
    claims: { adminRole: 'super_admin' },
  });
  await expect(recipe).toBeVisible();
  await expect(ownTab).toHaveText('Z');
  await ownTab.click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByText('Admin Impersonation')).toBeVisible();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Yes, I want to log out' }).click();
  await page.getByRole('button', { name: 'Use a different account' }).click();

  // The prefix makes another address, and so another account, on the same page and with the same
  // browser storage.
  await person.signIn({ email: `next-${person.email}` });
  await expect(ownTab).toHaveText('??');
  // The empty view comes first. While the screen still loads, a count of zero recipes would prove
  // nothing.
  await expect(page.getByText('Save your first recipe')).toBeVisible();
  await expect(recipe).toHaveCount(0);
  await ownTab.click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByRole('button', { name: 'Your Reviews 0' })).toBeVisible();
  await expect(page.getByText('Admin Impersonation')).toHaveCount(0);
});

test('an administrator acts as somebody under a badge, and comes back', async ({
  person,
  page,
}) => {
  const short = person.name.slice(-8);
  // Keeps what identifies the account, to compare it with the Target field once the suggestion has
  // been chosen.
  const target = await person.makeAccount({
    email: `una-${person.email}`,
    username: `una${short}`,
    recipes: 2,
  });
  // The two user names begin with different letters, so the initial on the last tab tells who is
  // acting: B for the administrator, U for the target.
  await person.arrive({ username: `boss${short}`, claims: { adminRole: 'super_admin' } });
  const ownTab = page.getByRole('tab').last();
  await expect(ownTab).toHaveText('B');

  await person.tapLink('kirorecipeapp://settings');
  await page.getByRole('button', { name: 'Admin Impersonation' }).click();
  const start = page.getByRole('button', { name: 'Start Impersonation' });
  // Starting with an empty field must end in a hint and begin no session.
  await start.click();
  await expect(page.getByText('Enter a user email, username, or UID')).toBeVisible();
  const name = page.getByRole('textbox', { name: 'Target' });
  await name.fill(`una${short}`);
  await page.getByRole('button', { name: `una-${person.email}` }).click();
  await expect(name).toHaveValue(target);
  await start.dblclick();
  await expect(ownTab).toHaveText('U');

  const badge = page.getByRole('button', { name: 'Impersonation session' });
  const end = page.getByRole('button', { name: 'End session' });
  // Drags the badge from its middle towards the left edge. The pointer ends at x = 1, yet the
  // badge has to come to rest at x = 12, and the poll gives it time to get there.
  await badge.hover();
  await page.mouse.down();
  await page.mouse.move(1, 300, { steps: 5 });
  await page.mouse.up();
  await expect.poll(async () => (await badge.boundingBox())?.x).toBe(12);
  // Letting go after a drag must not count as a click, which would open the panel with this
  // button.
  await expect(end).toBeHidden();
  await person.checkAccess();

  await badge.click();
  // Label and number stand next to each other without a space; the 2 is the number of recipes the
  // target was made with.
  await expect(page.getByText('Recipe count2')).toBeVisible();
  await end.dblclick();
  await expect(ownTab).toHaveText('B');
  await expect(badge).toBeHidden();
});

test.describe('without an answer from the back end', () => {
  test.use({ expectedErrors: /net::ERR|Could not reach Cloud Firestore/ });

  test('asking for a code ends in words, and can be tried again', async ({ person, page }) => {
    await page.clock.install();
    await person.open();
    await page.getByRole('button', { name: 'Log in' }).click();
    await page.getByRole('button', { name: 'Continue with Email' }).click();
    await page.getByRole('textbox', { name: 'Email' }).fill(person.email);
    const next = page.getByRole('button', { name: 'Continue', exact: true });
    const failure = page.getByText('Something went wrong. Please try again.');
    const functions = '**/createPasswordlessAccount';

    // First the request fails at once, which must lead to the message.
    await page.route(functions, (route) => route.abort());
    await next.click();
    await expect(failure).toBeVisible();

    await page.unroute(functions);
    // A handler that does nothing leaves the request open for good, so just a time limit in the
    // app can end the wait.
    await page.route(functions, () => {});
    await next.click();
    // The message of the first try has to be gone, or the wait below would be satisfied by it.
    await expect(failure).toBeHidden();
    await person.outwait(100_000, failure);

    await page.unroute(functions);
    await next.click();
    await expect(page.getByText('Confirm your email')).toBeVisible();
  });

  test('a signed-in person still comes to the tabs', async ({ person, page }) => {
    await page.clock.install();
    await person.arrive();
    await expect(page.getByRole('tab')).toHaveCount(4);
    // Set after the tabs have appeared, so that the arrival works as usual and the reload is what
    // meets the silence.
    await page.route(/google\.firestore/, () => {});
    await page.reload();
    await person.outwait(15_000, page.getByRole('tab').first());
    await expect(page.getByRole('tab')).toHaveCount(4);
  });
});
