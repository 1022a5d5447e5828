import type { Page } from '@playwright/test';

import { expect, type Person, test } from './person';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();
const back = (page: Page) => button(page, 'Back').click();
const choice = (page: Page, name: RegExp) => page.getByRole('radio', { name });

async function choose(page: Page, row: string, option: RegExp) {
  await button(page, row).click();
  await choice(page, option).click();
  await expect(choice(page, option)).toBeChecked();
  await back(page);
}

test('what is chosen in the settings holds after a restart and takes effect', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'settings');
  await button(page, /^Privacy ?Public$/).click();
  const privacy = page.getByRole('switch', { name: 'Private account' });
  await privacy.click();
  await expect(privacy).toBeEnabled();
  await back(page);
  await expect(button(page, /^Privacy ?Private$/)).toBeVisible();

  await button(page, 'Your Preferences').click();
  await choose(page, 'Diet', /Vegan/);
  await choose(page, 'Unit Display', /Metric/);
  await choose(page, 'Preferred Currency', /United Kingdom/);
  await button(page, 'Nutrition').click();
  await page.getByRole('textbox').fill('1000');
  await button(page, 'Save changes').click();
  await expect(button(page, 'Save changes')).toBeDisabled();
  await back(page);
  await choose(page, 'Language', /English, UK/);
  await button(page, 'Nutrition').click();
  await expect(page.getByText('personalised')).toBeVisible();

  await person.open('settings');
  await button(page, /^Privacy ?Private$/).click();
  await expect(privacy).toBeChecked();
  await back(page);
  await button(page, 'Your Preferences').click();
  for (const [row, option] of [
    ['Diet', /Vegan/],
    ['Unit Display', /Metric/],
    ['Preferred Currency', /United Kingdom/],
  ] as const) {
    await button(page, row).click();
    await expect(choice(page, option)).toBeChecked();
    await back(page);
  }

  await person.open('recipes/beef-chilli');
  await expect(page.getByRole('checkbox', { name: /beef chuck/ })).toContainText('910 g');
  await expect(page.getByText('1000Cal/day')).toBeVisible();
  await expect(button(page, /^Recipe cost/)).toHaveAccessibleName(/£/);
});

/** Types a free name and waits until it could be saved. */
async function wishFor(person: Person, username: string) {
  const { page } = person;
  await person.arrive({}, 'settings');
  await button(page, 'Personal Info').click();
  await button(page, /username/).click();
  await page.getByRole('textbox', { name: 'Username' }).fill(username);
  await expect(button(page, 'Save')).toBeVisible();
}

test('of two people who take the same username at the same moment one gets it', async ({
  person,
  meet,
}) => {
  const name = `chef_${Date.now().toString(36)}`;
  const people = [person, await meet()];
  await Promise.all(people.map((each) => wishFor(each, name)));
  await Promise.all(people.map(({ page }) => button(page, 'Save').click()));
  const has = ({ page }: Person) => button(page, new RegExp(`: ${name}$`)).isVisible();
  const isTold = ({ page }: Person) => page.getByText('Username is already taken').isVisible();
  await expect
    .poll(async () => [
      (await Promise.all(people.map(has))).filter(Boolean).length,
      (await Promise.all(people.map(isTold))).filter(Boolean).length,
    ])
    .toEqual([1, 1]);
});

test('what one presses at the foot of a page is clear of the three buttons of an Android phone', async ({
  person,
  page,
}) => {
  const bar = 48;
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: bar } });
  const expectClear = (name: string) =>
    expect
      .poll(async () => {
        const place = await button(page, name).boundingBox();
        return place && place.y + place.height;
      })
      .toBeLessThanOrEqual((page.viewportSize()?.height ?? 0) - bar);

  await person.arrive({}, 'settings');
  await button(page, 'Personal Info').click();
  await button(page, /username/).click();
  await expectClear('Done');
  await person.open('settings');
  await button(page, 'Your Preferences').click();
  await button(page, 'Nutrition').click();
  await expectClear('Save changes');
  await person.open('friendinvite');
  await expectClear('Find friends');
});

test.describe('in a phone’s browser', () => {
  test.use({ isMobile: true });

  test('the lower controls stay in the window while screens slide in', async ({ person, page }) => {
    await person.arrive();
    const tab = page.getByRole('tab', { name: 'Profile' });
    await expect(tab).toBeInViewport({ ratio: 1 });
    await tab.click();
    await page.getByRole('button', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Your Preferences' }).click();
    await back(page);
    await back(page);
    await expect(tab).toBeInViewport({ ratio: 1 });
  });
});
