/*
 * Four journeys for people who use the keyboard, a screen reader or larger text. The first moves
 * with Tab and sends keys to whatever has the focus, while the next two press Enter straight on a
 * control and then check where the focus lands and what the title says. The last compares the
 * height of one text before and after the browser's font size is raised. Within a journey the
 * steps build on one another, so a step finds the screen that the one before it left open.
 */
import { expect, type Locator } from '@playwright/test';
import { setTextSize } from './fit';
import { test } from './person';

test('the main roads can be walked with the keyboard alone', async ({ person, page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name }).first();
  /** Goes on with the Tab key until the control has the focus. */
  async function reach(control: Locator) {
    await expect(control).toBeVisible();
    // Each round is one more Tab, until the control has the focus. The timeout of 1 ms keeps a
    // wrong stop from costing time, and the zero interval starts the next round at once. Tab comes
    // before the check, so a control that already has the focus is left first and must come round
    // again.
    await expect(async () => {
      await page.keyboard.press('Tab');
      await expect(control).toBeFocused({ timeout: 1 });
    }).toPass({ intervals: [0] });
  }
  // The key goes to the page and acts on whatever has the focus, so reach has to come first.
  // Checkboxes are given a space, the key that toggles them.
  async function press(control: Locator, key = 'Enter') {
    await reach(control);
    await page.keyboard.press(key);
  }

  await person.open();
  await person.makeAccount({ username: `kay${person.name.slice(-8)}`, recipes: 3, groceries: 1 });
  await press(button('Log in'));
  await press(button('Continue with Email'));
  await reach(page.getByRole('textbox', { name: 'Email' }));
  await page.keyboard.type(person.email);
  await page.keyboard.press('Enter');
  await expect(page.getByText('Confirm your email')).toBeVisible();
  await person.checkAccess();
  await reach(page.getByLabel('1 / 6'));
  // The code is typed in one go, with no Tab between its characters and no Enter after it: a full
  // code has to send itself.
  await page.keyboard.type(await person.mailedCode());

  await expect(page.getByRole('tab')).toHaveCount(4);
  await person.checkAccess();
  await press(button('Add'));
  await expect(button('Links (URL)')).toBeVisible();
  await person.checkAccess();
  await press(button('Links (URL)'));
  await reach(page.getByRole('textbox'));
  await page.keyboard.type(person.sample('lemon-orzo'));
  await press(button('Import'));
  await expect(button(/Lemon Orzo/)).toBeVisible();
  await press(button('Add'));
  // A plain string would match any button whose name contains it; the anchors leave only the exact
  // name.
  await press(button(/^Folder$/));
  await reach(page.getByRole('textbox'));
  await page.keyboard.type('Sundays');
  await press(button(/^Create$/));
  await press(page.getByRole('dialog').getByRole('button', { name: 'Close' }));
  await person.checkAccess();
  await press(button('Back'));

  await press(button(/apple pie/));
  const ingredient = page.getByRole('checkbox', { name: /apples/ }).first();
  await press(ingredient, ' ');
  await expect(ingredient).toBeChecked();
  await person.checkAccess();
  await press(page.getByRole('tab', { name: 'Directions' }));
  const steps = page.getByRole('checkbox', { name: /\.$/ });
  const step = steps.first();
  await press(step, ' ');
  await expect(step).toBeChecked();
  // Each is one stop, and said once.
  await page.keyboard.press('Tab');
  await expect(steps.nth(1)).toBeFocused();
  // The label begins with the number of the step, so "1 Peel the apples." becomes "Peel the
  // apples.". Splitting the snapshot at these words gives two pieces if they occur once and three
  // if they occur twice. Without a label the split goes character by character, and the check
  // fails.
  const words = (await step.getAttribute('aria-label'))?.replace(/^1 /, '') ?? '';
  expect((await page.locator('body').ariaSnapshot()).split(words)).toHaveLength(2);
  await person.checkAccess();

  await press(button('More'));
  await press(button('Delete Recipe'));
  // Pressed by habit, Enter deletes nothing.
  await expect(button('Cancel')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(button('More')).toBeFocused();

  await press(button('Recipe assistant'));
  await press(button('Add to grocery list'));
  await press(button(/^Add \d+ items/));
  await press(page.getByRole('radio').first());
  await press(button('Yes, leave'));
  await press(page.getByRole('dialog').getByRole('button', { name: 'Close' }));
  // There is no first() here, so a second entry with apples would fail the journey as ambiguous.
  const grocery = page.getByRole('checkbox', { name: /apples/ });
  await press(grocery, ' ');
  await expect(grocery).toBeChecked();

  await press(page.getByRole('tab', { name: 'Profile' }));
  await press(button('Settings'));
  await press(button('Your Preferences'));
  await press(button('Diet'));
  // A radio group is a single stop for Tab, and the arrow keys move within it. ArrowDown goes from
  // Classic to Vegan, and the space picks it if the arrow has not.
  await reach(page.getByRole('radio', { name: 'Classic' }));
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press(' ');
  await expect(page.getByRole('radio', { name: 'Vegan' })).toBeChecked();
});

test('a page says what it is, none below it can be reached, and the way back leads to where one was', async ({
  person,
  page,
}) => {
  const heading = (name: string) => page.getByRole('heading', { name, exact: true }).first();
  const settings = page.getByRole('button', { name: 'Settings' });
  await person.arrive({ recipes: 1 });
  await page.getByRole('tab', { name: 'Profile' }).press('Enter');
  // Pressing a key on a locator focuses it first, so Settings has the focus when its page opens
  // and can get it back at the end.
  await settings.press('Enter');
  await expect(heading('Settings')).toBeFocused();
  await expect(page).toHaveTitle(/^Settings –/);
  await page.getByRole('button', { name: 'Personal Info' }).press('Enter');
  await expect(heading('Personal Info')).toBeFocused();
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await expect(page.getByRole('button', { name: 'Personal Info' })).toBeFocused();
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await expect(settings).toBeFocused();

  // This one rises over the tabs, which stay in sight.
  await page.getByRole('button', { name: 'Add', exact: true }).press('Enter');
  await page.getByRole('button', { name: 'Browser' }).press('Enter');
  await expect(page.getByRole('textbox', { name: 'URL' })).toBeVisible();
  await person.checkAccess();
  await page.getByRole('button', { name: 'Close', exact: true }).press('Enter');
  await expect(page.getByRole('button', { name: 'Add', exact: true })).toBeFocused();
});

test('the first-run pages say what they are, though they follow each other on one screen', async ({
  person,
  page,
}) => {
  const question = 'Where do you currently get recipes from?';
  await person.open();
  await page.getByRole('button', { name: 'Get started' }).press('Enter');
  await expect(page).toHaveTitle(/^Made to help home cooks everywhere/);
  await page.getByRole('button', { name: 'Continue' }).press('Enter');
  await expect(page.getByRole('heading', { name: question })).toBeFocused();
  // An unescaped question mark would make the "m" of "from" optional. The dot stands for any one
  // character in that place, the question mark included.
  await expect(page).toHaveTitle(new RegExp(`^${question.replace('?', '.')}`));
});

test('texts follow the size that the browser is set to, as far as there is room', async ({
  person,
  page,
}) => {
  // The page is opened anew for each measurement, so that it starts under the font size then in
  // force. A text without a box counts as 0, which cannot pass the comparison below.
  const lineHeight = async () => {
    await person.open();
    return (await page.getByText('Get started').boundingBox())?.height ?? 0;
  };
  const usual = await lineHeight();
  await setTextSize(page, 200);
  // Twice the font size may enlarge this text to about 1.3 times only, as from 20 to 26 pixels.
  // One digit of precision allows less than 0.05 either way: 1.26 passes, 1.36 does not.
  expect((await lineHeight()) / usual).toBeCloseTo(1.3, 1);
});
