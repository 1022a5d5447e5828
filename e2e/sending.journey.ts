import type { Page } from '@playwright/test';

import { expect, test } from './person';

// Each button that sends what somebody has typed. Add yours.

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

async function addWith(page: Page, way: string) {
  await button(page, 'Add').click();
  await button(page, way).click();
}

type Sending = {
  open: (page: Page) => Promise<void>;
  field: string;
  words: string;
  send: string[];
  /** Closes the failure. */
  close: string;
  /** Would show on Home if it happened after all. */
  outcome: RegExp;
};

const buttons: Record<string, Sending> = {
  'a link to import': {
    open: (page) => addWith(page, 'Links (URL)'),
    field: 'Paste a recipe url',
    words: 'https://cook.example/lemon-orzo',
    send: ['Import'],
    close: 'Cancel',
    outcome: /Website Import|Lemon/,
  },
  'a text to import': {
    open: (page) => addWith(page, 'Text'),
    field: 'Paste or enter the recipe',
    words: 'Cucumber salad\n\nIngredients\n2 cucumbers\n\nDirections\n1. Slice.',
    send: ['Done', 'Import'],
    close: 'Cancel',
    outcome: /Cucumber|Text Import/,
  },
};

const services = (url: URL) => !url.pathname.startsWith('/app/');

test.use({
  expectedErrors: /ERR_INTERNET_DISCONNECTED|ERR_FAILED|Could not reach Cloud Firestore/,
});

for (const [name, { open, field, words, send, close, outcome }] of Object.entries(buttons)) {
  test(`without a connection, ${name} is kept in its field, and not sent later`, async ({
    person,
    page,
  }) => {
    page.on('dialog', (dialog) => dialog.accept());
    await person.arrive();
    await expect(page.getByText('Recipes', { exact: true })).toBeVisible();
    await open(page);
    const typed = page.getByRole('textbox', { name: field });
    await typed.fill(words);
    await page.route(services, (route) => route.abort('internetdisconnected'));
    for (const press of send) await button(page, press).click();
    await expect(page.getByText(/Network or connection error/)).toBeVisible();
    await button(page, close).click();
    await expect(typed).toHaveValue(words);

    await page.unroute(services);
    await page.reload();
    await expect(page.getByText('Recipes', { exact: true })).toBeVisible();
    // What comes after it has arrived, and it hasn't.
    await person.share({ url: person.sample('plum-cake') });
    await expect(button(page, /Zwetschgenkuchen/)).toBeVisible();
    await expect(button(page, outcome)).toHaveCount(0);
  });
}
