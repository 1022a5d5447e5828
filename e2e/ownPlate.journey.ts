import { readFileSync } from 'node:fs';

import { readAs } from '../backend/rules/reading';
import { button, test, visit } from './folderWorld';
import { expect } from './person';

const photo = (name: string) => ({
  name: `${name}.webp`,
  mimeType: 'image/webp',
  buffer: readFileSync(`backend/seed/pictures/${name}.webp`),
});

test.use({ expectedErrors: /403/ });

test('a dish is cooked, shown, hidden, photographed again and forgotten', async ({ world }) => {
  const cook = await world.person('cook', 1);
  const visitor = await world.person('visitor');
  const { page } = cook;
  const folder = `users/${cook.uid}/plates`;
  world.store.update(`users/${cook.uid}/profile/preferences`, {
    hide_profile_plates_education_modal: false,
  });
  const recipeId = world.recipesOf(cook)[0]?.id ?? '';

  /** The photo with its two small copies. */
  const files = () => world.files(folder);
  const seenByVisitor = () =>
    world.store
      .query({ from: folder })
      .filter(({ path }) => readAs(world.store, { uid: visitor.uid, claims: {} }, path))
      .map(({ fields: { recipe_id, favorited } }) => [recipe_id, favorited]);
  const pick = async (name: string, press: () => Promise<void>) => {
    const chooser = page.waitForEvent('filechooser');
    await press();
    await (await chooser).setFiles(photo(name));
  };
  const openMenu = async () => {
    await button(cook, 'Photo 1, cook').click();
    await button(cook, 'Edit').last().click();
  };

  // From the recipe, once it is cooked.
  await visit(cook, `recipes/${recipeId}`);
  await page.getByRole('tab', { name: 'Directions' }).click();
  await page.getByRole('checkbox', { name: /\.$/ }).last().press('Space');
  await button(cook, 'Add plate').click();
  await pick('banana-bread', () => button(cook, 'Upload your first plate').click());
  await expect.poll(seenByVisitor).toEqual([[recipeId, false]]);
  await expect(button(cook, 'Your Plates')).toBeEnabled();
  expect(files()).toHaveLength(3);

  // On the profile, and a favourite there.
  await button(cook, 'Back').click();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(cook, 'Try it now').click();
  await button(cook, 'Choose a plate as a favorite').first().click();
  await page.getByRole('heading', { name: 'Choose a plate as a favorite' }).waitFor();
  await button(cook, /^Photo 1, .*apple pie/).click();
  await expect(button(cook, 'Photo 1, Favorites')).toBeVisible();
  await expect.poll(seenByVisitor).toEqual([[recipeId, true]]);

  // Only for the cook.
  await openMenu();
  await button(cook, 'Edit').last().click();
  await button(cook, 'Public').click();
  await button(cook, 'Save').click();
  // The editor closes once it has saved; the photo below stays open.
  await expect(button(cook, 'Close')).toHaveCount(1);
  expect(seenByVisitor()).toEqual([]);
  await button(cook, 'Close').click();

  // A photo that doesn't arrive leaves the old one; one that does takes its place.
  const first = files();
  const replace = async () => {
    await openMenu();
    await button(cook, 'Replace photo').click();
    await pick('carrot-cake', () => button(cook, 'Yes, replace').click());
  };
  const uploads = /\/o\?name=/;
  await page.route(uploads, (route) => route.fulfill({ status: 403 }));
  await replace();
  await expect(page.getByRole('dialog', { name: 'Photo replace failed' })).toBeVisible();
  await button(cook, 'OK').click();
  expect(files()).toEqual(first);
  await page.unroute(uploads);
  await button(cook, 'Close').click();
  await replace();
  await expect(button(cook, 'Yes, replace')).toBeHidden();
  await expect(button(cook, 'Close')).toBeHidden();
  expect(files()).toHaveLength(3);
  expect(files()).not.toEqual(expect.arrayContaining(first));

  // Nothing stays.
  await openMenu();
  await button(cook, 'Delete').click();
  await button(cook, 'Delete').last().click();
  await page.getByText('Meals worth remembering').waitFor();
  await expect.poll(files).toEqual([]);
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('button', { name: /apple pie/ }).click();
  await expect(button(cook, 'Add plate')).toBeEnabled();
});

test('a favourite stays open, and is the one that goes, when the favourites change elsewhere', async ({
  world,
}) => {
  const cook = await world.phone();
  cook.uid = await cook.makeAccount({ username: 'cook', plates: 3 });
  const plates = () =>
    world.store
      .query({ from: `users/${cook.uid}/plates`, where: [['status', '==', 'approved']] })
      .sort((a, b) => String(b.fields.uploaded_at).localeCompare(String(a.fields.uploaded_at)));
  for (const { path } of plates()) world.store.update(path, { favorited: true });
  const [first, second, third] = plates();
  await visit(cook, '');
  await cook.page.getByRole('tab', { name: 'Profile' }).click();
  await expect(button(cook, /, Favorites$/)).toHaveCount(3);

  await button(cook, 'Photo 2, Favorites').click();
  await button(cook, 'Edit').last().click();
  await expect(button(cook, 'Delete')).toBeVisible();
  world.store.update(first?.path ?? '', { favorited: false });
  // They are still there behind the viewer.
  await expect(cook.page.getByLabel(/, Favorites$/)).toHaveCount(2);
  await button(cook, 'Delete').click();
  await button(cook, 'Delete').last().click();
  await expect.poll(() => plates().map(({ id }) => id)).toEqual([first?.id, third?.id]);
  expect(second).toBeDefined();
});
