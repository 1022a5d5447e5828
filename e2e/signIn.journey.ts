import type { Page } from '@playwright/test';
import { takeShortRoad, walkHome, walkToSignIn } from './firstRun';
import { expect, type Person, test } from './person';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const nameOf = (person: Person) => `new${person.name.slice(-8)}`;
const expectTabs = (page: Page) => expect(page.getByRole('tab')).toHaveCount(4);

async function askForCode({ page, email }: Person) {
  await button(page, 'Continue with Email').click();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('1 / 6')).toBeFocused();
}

async function typeCode(page: Page, code: string) {
  await page.getByLabel('1 / 6').click();
  await page.keyboard.type(code);
}

async function logOut(page: Page) {
  await page.getByRole('tab').last().click();
  // The profile introduces itself to newcomers.
  await button(page, 'Close').click();
  await button(page, 'Settings').click();
  await button(page, 'Log out').click();
  await button(page, 'Yes, I want to log out').click();
}

/** Presses a provider's button, and gives the window with its accounts. */
async function openChooser(page: Page, name: string) {
  const chooser = page.waitForEvent('popup');
  await button(page, name).dblclick();
  return chooser;
}

/** The window closes itself, at times before the click is reported as done. */
async function pick(chooser: Page, name: string) {
  const closed = chooser.waitForEvent('close');
  await Promise.race([
    closed,
    button(chooser, name)
      .click()
      .catch(() => closed),
  ]);
}

async function choose(chooser: Page, email: string) {
  await chooser.getByRole('textbox').fill(email);
  await pick(chooser, 'Continue');
}

test.describe('with refusals', () => {
  test.use({ expectedErrors: /net::ERR|status of 400/ });

  test('wrong, used and lost codes end in words, and a new one signs in', async ({
    person,
    page,
  }) => {
    await page.clock.install();
    await person.makeAccount();
    await person.open();
    await button(page, 'Log in').click();
    await askForCode(person);
    const expectText = (text: string) => expect(page.getByText(text)).toBeVisible();
    const resend = async (mails: number) => {
      await button(page, 'Resend').dblclick();
      await expect.poll(async () => (await person.mails()).length).toBe(mails);
      await expect(button(page, 'Resend')).toBeVisible();
      return person.mailedCode();
    };

    // Typed over each other with only the last digit changed, as after a slip of the finger.
    const code = await person.mailedCode();
    for (let by = 1; by <= 5; by++) {
      const answered = page.waitForResponse('**/verifyEmailCode');
      await typeCode(page, code.slice(0, 5) + ((Number(code[5]) + by) % 10));
      await answered;
      await expectText('You entered an incorrect code. Please try again.');
      await expect(page.getByLabel('1 / 6')).toBeFocused();
    }
    await typeCode(page, code);
    await expectText('Too many failed attempts. Please request a new code.');

    // The back end takes the code, and then its sign-in service never answers.
    const second = await resend(2);
    await page.route(/signInWithCustomToken/, () => {}, { times: 1 });
    const asked = page.waitForRequest(/signInWithCustomToken/);
    await typeCode(page, second);
    await asked;
    await expectText('Verifying...');
    await page.clock.fastForward(70_000);
    await expectText('Authentication failed. Please try again.');
    await typeCode(page, second);
    await expectText('This verificaton code has expired. Please request a new one.');

    await page.route('**/resendVerificationCode', (route) => route.abort(), { times: 1 });
    await button(page, 'Resend').click();
    await expectText('Failed to resend code. Please try again.');

    const third = await resend(3);
    await page.route('**/verifyEmailCode', (route) => route.abort(), { times: 1 });
    await typeCode(page, third);
    await expectText('Something went wrong. Please try again.');
    await typeCode(page, third);
    await expectTabs(page);
  });

  test('a forgotten password is replaced by mail, in the middle of the first-run pages', async ({
    person,
    page,
    context,
  }) => {
    await person.makeAccount({ password: 'forgotten', onboarded: false });
    await takeShortRoad(page);
    await person.open();
    await button(page, 'Get started').click();
    await walkToSignIn(page);
    await askForCode(person);
    await button(page, 'Sign in with password instead').click();
    const password = page.getByLabel('Password', { exact: true });
    await password.fill('a guess');
    await button(page, 'Log in').dblclick();
    await expect(page.getByText('Invalid email or password')).toBeVisible();

    await button(page, 'Forgot password?').click();
    const address = page.getByRole('textbox', { name: 'Email' });
    await expect(address).toHaveValue('');
    await address.fill(`not-${person.email}`);
    await button(page, 'Send link').click();
    // Nobody learns here who has an account.
    await expect(page.getByText(/If there is an account/)).toBeVisible();
    await button(page, 'OK').click();
    await address.fill(person.email);
    await button(page, 'Send link').click();
    await button(page, 'OK').click();

    const mailbox = await context.newPage();
    await mailbox.goto(/http\S+/.exec((await person.mails())[0]?.text ?? '')?.[0] ?? '');
    await mailbox.getByLabel('New password').fill('remembered');
    await button(mailbox, 'Save').click();
    await expect(mailbox.getByText(/^Saved/)).toBeVisible();
    await mailbox.close();

    await button(page, 'Back').click();
    await password.fill('remembered');
    await password.press('Enter');
    await walkHome(page, nameOf(person));
  });

  test('Google: a change of mind is silent, a failure is told, and it welcomes back', async ({
    person,
    page,
  }) => {
    await takeShortRoad(page);
    await person.open();
    await button(page, 'Log in').click();
    await expect(button(page, 'Continue with Email')).toBeVisible();
    await expect(button(page, 'Sign in with Apple')).toHaveCount(0);
    await (await openChooser(page, 'Sign in with Google')).close();

    await page.route(/signInWithIdp/, (route) => route.abort(), { times: 1 });
    await choose(await openChooser(page, 'Sign in with Google'), person.email);
    await button(page, 'OK').click();

    await choose(await openChooser(page, 'Sign in with Google'), person.email);
    await expect(button(page, 'Log in')).toHaveCount(0);
    await walkHome(page, nameOf(person));
    await logOut(page);
    await pick(await openChooser(page, 'Continue with Google'), person.email);
    await expectTabs(page);
  });
});

test('an account from Apple comes back with a code', async ({ person, page, context }) => {
  await context.addCookies([
    { name: 'tavo_apple_sign_in', value: 'on', url: process.env.TAVO_CONSOLE_URL },
  ]);
  await takeShortRoad(page);
  await person.open();
  await button(page, 'Log in').click();
  await choose(await openChooser(page, 'Sign in with Apple'), person.email);
  await expect(button(page, 'Log in')).toHaveCount(0);
  await walkHome(page, nameOf(person));
  await logOut(page);

  await expect(page.getByRole('img', { name: 'Apple' })).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue(person.email);
  await page.getByRole('textbox', { name: 'Email' }).press('Enter');
  await typeCode(page, await person.mailedCode());
  await expectTabs(page);
});

test('the account of a welcome-back link and the chosen language outlast a restart', async ({
  person,
  page,
}) => {
  await person.open(`welcome-back?email=${person.email}&provider=google.com`);
  await person.makeAccount();
  await expect(button(page, 'Email 6-digit code')).toBeVisible();
  const domain = page.getByText('@example.com', { exact: true });
  expect(await domain.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
  await button(page, 'Use a different account').click();
  await button(page, /^Select your language/).click();
  await page.getByRole('radio', { name: /Dansk/ }).click();
  await expect(page.getByText('DA', { exact: true })).toBeVisible();

  await person.open();
  await expect(page.getByText(person.email)).toBeVisible();
  await expect(page.getByText('DA', { exact: true })).toBeVisible();
});
