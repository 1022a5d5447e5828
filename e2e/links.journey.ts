import type { Page } from '@playwright/test';

import { expect, type Person, test } from './person';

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
];

const heading = (page: Page) => page.getByRole('heading', { name: 'Settings' });

for (const [name, arrive] of ways) {
  test(`${name}, opened signed out, shows after the sign-in, once`, async ({ person, page }) => {
    await arrive(person);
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
