/*
 * Puts a table of forms through one check: what was typed must survive a send that fails offline,
 * and after a second send the store may have seen the second text but not the first. An entry of
 * `forms` tells how to reach the form, which field to fill and which buttons send it. One test
 * walks the table in its order on a single signed-in page. That order counts, for an entry like
 * 'the username' opens with a press alone and so starts on the screen that the entry before it has
 * left.
 */
import type { Locator, Page } from '@playwright/test';
import { button, test, visit } from './folderWorld';
import { expect, type Person } from './person';

type Form = {
  open: (person: Person) => Promise<void>;
  field: (page: Page) => Locator;
  /** What is typed around the word that each try is known by. */
  words?: (word: string) => string;
  /**
   * Pressed in this order at both tries. The first has to be enabled as soon as the field is
   * filled.
   */
  send: string[];
  /** Closes the failure; "OK" where nothing else is named. */
  giveUp?: string;
  /** Closes what thanks for it. */
  close?: string;
};

/**
 * One after the other, since a button may appear through the press before it. Where several share
 * a name, `last` takes the latest in the document instead of failing on the ambiguity.
 */
async function press(person: Person, ...names: (string | RegExp)[]) {
  for (const name of names) await button(person, name).last().click();
}

const addWith = async (person: Person, way: string) => {
  await person.open();
  await press(person, 'Add', way);
};

/**
 * The forms with a button that sends what was typed: add yours. Written recipes and groceries have
 * journeys of their own, for they are kept and sent later.
 */
const forms: Record<string, Form> = {
  'the own name': {
    open: async (person) => {
      await person.open('settings');
      await press(person, 'Personal Info', /^Your name/);
    },
    field: (page) => page.getByRole('textbox', { name: 'Your name' }),
    send: ['Done'],
  },
  'the username': {
    open: (person) => press(person, /^Your username/),
    field: (page) => page.getByRole('textbox', { name: 'Username' }),
    send: ['Save'],
  },
  'the words about oneself': {
    open: (person) => press(person, /^Bio/),
    field: (page) => page.getByRole('textbox', { name: 'Bio' }),
    send: ['Done'],
  },
  'a folder’s name': {
    open: async (person) => {
      await person.open('folders/suppers');
      await press(person, 'Folder Actions', 'Edit');
    },
    field: (page) => page.getByPlaceholder('Folder name'),
    send: ['Save'],
  },
  'a creator’s page': {
    open: async (person) => {
      // This page belongs to a creator, which is why the test makes `anna` with `creator` set.
      await person.open(`creator/page-${person.uid}?fromSettings=1`);
      await press(person, 'Edit Profile');
    },
    field: (page) => page.getByPlaceholder('Add a bio'),
    send: ['Save'],
  },
  'a review': {
    open: async (person) => {
      await person.open('recipes/shakshuka');
      await press(person, 'Review recipe');
      await person.page.getByRole('slider').press('ArrowRight');
      await press(person, 'Next', 'Next');
    },
    field: (page) => page.getByRole('textbox'),
    send: ['Done'],
  },
  'an issue': {
    open: async (person) => {
      await person.open();
      await press(person, /apple pie/, 'More', 'Report an Issue', /^What's your issue about/);
      await person.page.getByRole('radio', { name: 'Other' }).click();
      // The choice of subjects has to be gone before the test types into the details.
      await expect(person.page.getByRole('radio')).toHaveCount(0);
    },
    field: (page) => page.getByRole('textbox', { name: 'Add Details' }),
    send: ['Submit'],
    close: 'Okay',
  },
  'a link to import': {
    open: (person) => addWith(person, 'Links (URL)'),
    field: (page) => page.getByRole('textbox', { name: 'Paste a recipe url' }),
    words: (word) => `https://cook.example/${word}`,
    send: ['Import'],
    giveUp: 'Cancel',
  },
  'a text to import': {
    open: (person) => addWith(person, 'Text'),
    field: (page) => page.getByRole('textbox', { name: 'Paste or enter the recipe' }),
    words: (word) => `${word}\n\nIngredients\n2 cucumbers\n\nDirections\n1. Slice.`,
    send: ['Done', 'Import'],
    giveUp: 'Cancel',
  },
};

test.use({ expectedErrors: /ERR_INTERNET_DISCONNECTED|Firestore|Failed to/ });

test('what was typed outlasts a failure, and only the second try arrives', async ({ world }) => {
  // The table leans on this setup: one recipe, a creator's account and the folder "suppers".
  const anna = await world.person('anna', 1, true);
  const { page } = anna;
  world.folder('suppers', anna);
  const arrived = new Set<string>();
  world.store.onChange('{collection}/{rest=**}', ({ after }) => {
    // A deleted document has no `after`; it becomes the text "null", which holds no marker.
    const text = JSON.stringify(after?.fields ?? null);
    // One digit is enough for the nine places 0 to 8. From place 10 on, "second_try10" would be
    // cut to "second_try1" and taken for another form's.
    for (const [typed] of text.matchAll(/(first|second)_try\d/g)) arrived.add(typed);
  });
  await visit(anna, 'home');
  await expect(page.getByRole('tab')).toHaveCount(4);

  for (const [place, [name, form]] of Object.entries(forms).entries()) {
    // Without `words` the marker is typed as it is, since `String` gives a string back unchanged.
    const { open, field, words = String, send, giveUp = /^OK(ay)?$/i, close } = form;
    await test.step(name, async () => {
      const [first, second] = [`first_try${place}`, `second_try${place}`];
      await open(anna);
      await field(page).fill(words(first));
      await expect(button(anna, send[0] ?? '').last()).toBeEnabled();
      // The connection goes after the form is open and filled, so that it is the sending that
      // fails.
      await page.context().setOffline(true);
      await press(anna, ...send);
      await press(anna, giveUp);
      await expect(field(page)).toHaveValue(words(first));

      await page.context().setOffline(false);
      // The form isn't opened again: the second try goes into the field that outlasted the
      // failure.
      await field(page).fill(words(second));
      await press(anna, ...send);
      // Whatever was kept of the first try would have gone before it.
      await expect.poll(() => [...arrived]).toContain(second);
      expect([...arrived]).not.toContain(first);
      if (close) await press(anna, close);
      // On its way back the app would take the next address for the one to leave.
      await expect(field(page)).toBeHidden();
    });
  }
});
