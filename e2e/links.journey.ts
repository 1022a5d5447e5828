import type { Page } from '@playwright/test';

import { expect, type Person, test } from './person';

const SITE = 'https://dev.tavo.example';

// The invitations here are made up, and the browser reports their refusal.
test.use({ expectedErrors: /status of 404/ });

const ways: [string, (person: Person) => Promise<unknown>][] = [
  ['the page of an address', (person) => person.open('settings')],
  [
    'a link of the app',
    async (person) => {
      await person.open();
      await expect(person.page.getByRole('button', { name: 'Log in' })).toBeVisible();
      await person.tapLink('kirorecipeapp://settings');
    },
  ],
  [
    'the link of a campaign',
    async (person) => {
      await person.open();
      await expect(person.page.getByRole('button', { name: 'Log in' })).toBeVisible();
      await person.tapLink(`${SITE}/settings`, 'spring');
    },
  ],
];

const heading = (page: Page) => page.getByRole('heading', { name: 'Settings' });

for (const [name, arrive] of ways) {
  test(`${name}, opened signed out, shows after a restart and the sign-in, once`, async ({
    person,
    page,
  }) => {
    await arrive(person);
    await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
    // As when the phone ends the app while its person reads a code in their mailbox.
    await page.reload();
    await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
    await person.signIn();
    await expect(heading(page)).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page.getByText('Save your first recipe')).toBeVisible();
    await expect(heading(page)).toHaveCount(0);
    await page.reload();
    await expect(page.getByText('Save your first recipe')).toBeVisible();
  });
}

type Opening = { deep_link_value: string };

/** The openings of links that hold this person's name, as product analytics heard of them. */
async function openings(person: Person) {
  const events = await person.reports({ call: 'capture', name: 'deep_link_opened' });
  return events
    .map(({ properties }) => properties as Opening)
    .filter(({ deep_link_value }) => deep_link_value.includes(person.name));
}

test('every form of invitation reaches its screen and is reported once', async ({
  person,
  page,
}) => {
  await person.arrive();
  await expect(page.getByRole('tab')).toHaveCount(4);
  const invitations = [
    ['sharelist?listId', 'grocery-list'],
    ['sharefolder?folderId', `folders/${person.name}`],
    ['grocery-list/invite?listId', 'grocery-list'],
    ['friendinvite?inviterUid', 'friendinvite'],
  ];
  for (const [index, [link, address]] of invitations.entries()) {
    await person.tapLink(`${SITE}/${link}=${person.name}&token=t1`);
    // The token stays out of the address: loading the page again must not answer it twice.
    await expect(page).toHaveURL(new RegExp(`/app/${address}$`));
    await expect.poll(() => openings(person)).toHaveLength(index + 1);
  }
});

test('a link that starts the app of someone who is signed in opens once, each time', async ({
  person,
  page,
}) => {
  await person.arrive();
  await expect(page.getByRole('tab')).toHaveCount(4);
  for (const times of [1, 2]) {
    await page.goto('about:blank');
    await person.open(`sharefolder?folderId=${person.name}&token=t1`);
    await expect(page).toHaveURL(new RegExp(`/app/folders/${person.name}$`));
    await page.getByRole('button', { name: 'Dismiss' }).click();
    await expect(page).toHaveURL(/\/app\/home$/);
    await expect.poll(() => openings(person)).toHaveLength(times);
  }
});

test("a link shows above an open sheet, and the browser's buttons go step by step", async ({
  person,
  page,
}) => {
  await person.arrive();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  const sheet = page.getByText('Add a recipe using');
  await expect(sheet).toBeVisible();
  await person.tapLink(`${SITE}/settings`);
  await expect(heading(page)).toBeVisible();
  await expect(sheet).toBeHidden();

  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Profile', selected: true })).toBeVisible();
  await page.goForward();
  await expect(heading(page)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page).toHaveURL(/\/app\/profile$/);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('pages that were read in the app’s own browser are no steps of the way back', async ({
  person,
  page,
}) => {
  await person.arrive({ recipes: 1 });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await button('Add').click();
  await button('Browser').click();
  const address = page.getByRole('textbox', { name: 'URL' });
  for (const [sample, text] of [
    ['lemon-orzo', /Lemon Orzo/],
    ['no-recipe', /./],
  ] as const) {
    await address.fill(person.sample(sample));
    await address.press('Enter');
    await expect(page.frameLocator(`iframe[title$="${sample}"]`).locator('h1').first()).toHaveText(
      text,
    );
  }
  await button('Close').click();
  await expect(address).toHaveCount(0);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a link shows above an open photo, which is there again afterwards', async ({
  person,
  page,
}) => {
  await person.arrive({ plates: 1 });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: /^Photo 1\b/ }).click();
  const close = page.getByRole('dialog').getByRole('button', { name: 'Close' });
  await expect(close).toBeVisible();
  await person.tapLink(`${SITE}/settings`);
  await page.getByRole('button', { name: 'Back' }).click();
  await close.click();
  await expect(page.getByRole('tab', { name: 'Profile', selected: true })).toBeVisible();
});

test('a link to another recipe leaves the one somebody cooks from as it was', async ({
  person,
  page,
}) => {
  await person.arrive({ recipes: 1 });
  await page.getByRole('button', { name: /apple pie/ }).click();
  const flour = page.getByRole('checkbox', { name: /plain flour/ });
  await flour.click();
  await person.tapLink('kirorecipeapp://recipes/brownies');
  await expect(page.getByRole('button', { name: 'Save this Recipe' })).toBeVisible();
  await page.goBack();
  await expect(flour).toBeChecked();

  // It is that recipe already: there is nothing to go back to.
  await person.tapLink(page.url().replace(/.*app\//, 'kirorecipeapp://'));
  await expect(flour).toBeChecked();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('a link to a main tab asks before it closes the recipe somebody cooks from', async ({
  person,
  page,
}) => {
  await person.arrive({ recipes: 1 });
  await page.getByRole('button', { name: /apple pie/ }).click();
  const flour = page.getByRole('checkbox', { name: /plain flour/ });
  const home = page.getByRole('tab', { name: 'Home', selected: true });
  const question = page.getByRole('heading', { name: 'Leave this recipe?' });
  await flour.click();
  await person.tapLink('kirorecipeapp://grocery-list');
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(flour).toBeChecked();

  // What another app shares leads home, too.
  await person.share({ url: person.sample('lemon-orzo') });
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(flour).toBeChecked();

  // Also when another screen lies above it.
  await person.tapLink('kirorecipeapp://settings');
  await expect(heading(page)).toBeVisible();
  await person.tapLink('kirorecipeapp://home');
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'Yes, leave' }).click();
  await expect(home).toBeVisible();

  // Whoever goes back by themselves knows what they do, and a recipe that is only read closes.
  await page.getByRole('button', { name: /apple pie/ }).click();
  await flour.click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(home).toBeVisible();
  await page.getByRole('button', { name: /apple pie/ }).click();
  await expect(flour).toBeVisible();
  await person.tapLink('kirorecipeapp://home');
  await expect(home).toBeVisible();
});

test('a recipe that is saved, or put on a list, asks too before it closes', async ({
  person,
  page,
}) => {
  await person.arrive({}, 'recipes/brownies');
  const first = page.getByRole('checkbox').first();
  const question = page.getByRole('heading', { name: 'Leave this recipe?' });
  await first.click();
  const save = page.getByRole('button', { name: 'Save this Recipe' });
  await save.click();
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  // It is theirs now, with all that belongs to it.
  await expect(save).toHaveCount(0);

  await page.getByRole('button', { name: 'Recipe assistant' }).click();
  await page.getByRole('button', { name: 'Add to grocery list' }).click();
  await page.getByRole('button', { name: /^Add \d+ items/ }).click();
  await page.getByRole('button', { name: 'Create new list' }).click();
  await page.getByRole('textbox', { name: 'List name' }).fill('Weekend');
  await page.getByRole('button', { name: 'Create', exact: true }).click();
  await expect(question).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  // Whoever stays is at the recipe again.
  await expect(first).toBeChecked();
});

test('a link switches the tab of a search that is open', async ({ person, page }) => {
  await person.arrive({ recipes: 1 }, 'your-kitchen');
  const tab = (name: string) => page.getByRole('tab', { name, selected: true });
  for (let round = 0; round < 2; round++) {
    await expect(tab('Recipes')).toBeVisible();
    await person.tapLink('kirorecipeapp://your-kitchen/folders');
    await expect(tab('Folders')).toBeVisible();
    await page.getByRole('tab', { name: 'Recipes' }).click();
  }
});
