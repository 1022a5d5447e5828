import { readFileSync } from 'node:fs';

import { button, test, visit } from './folderWorld';
import { expect, type Person } from './person';

const photo = {
  name: 'soup.webp',
  mimeType: 'image/webp',
  buffer: readFileSync('backend/seed/pictures/banana-bread.webp'),
};

const openTab = ({ page }: Person, name: 'Home' | 'Social' | 'Profile') =>
  page.getByRole('tab', { name, exact: true }).click();

/** Until the search answers, suggested people stand here too. */
const rowOf = ({ page }: Person, username: string) =>
  page.getByRole('button', { name: username, exact: true }).locator('../..');

test('two people find each other, see what the other cooks, and part again', async ({ world }) => {
  const anna = await world.person('anna');
  const ben = await world.person('ben', 1);
  await anna.addContact('Anna from work', anna.email.toUpperCase());
  await Promise.all([visit(anna, 'creators'), visit(ben, 'creators')]);

  // By name, and by the address in the phone's contacts.
  await button(anna, 'Add a friend').click();
  await anna.page.getByRole('textbox', { name: 'Search by username' }).fill(' @BEN');
  await rowOf(anna, 'ben').getByRole('button', { name: 'Follow' }).click();
  await expect(button(anna, 'Following ben')).toBeVisible();
  await button(ben, 'Add a friend').click();
  await ben.page.getByRole('tab', { name: 'Contacts' }).click();
  await rowOf(ben, 'anna').getByRole('button', { name: 'Follow' }).click();
  await expect(button(ben, 'Friends with anna')).toBeVisible();

  await button(anna, 'Back').click();
  for (const [person, friend] of [
    [anna, 'ben'],
    [ben, 'anna'],
  ] as const) {
    if (person === ben) await button(ben, 'Back').click();
    await expect(button(person, friend)).toBeVisible();
    await expect(person.page.getByText('No plates from friends yet')).toBeVisible();
  }
  await anna.checkAccess();

  // A dish that Ben shows, until he hides it.
  await openTab(ben, 'Home');
  await button(ben, new RegExp(`^${world.recipesOf(ben)[0]?.name}`)).click();
  await ben.page.getByRole('tab', { name: 'Directions' }).click();
  await ben.page.getByRole('checkbox', { name: /\.$/ }).last().press('Space');
  await button(ben, 'Add plate').click();
  const chooser = ben.page.waitForEvent('filechooser');
  await button(ben, 'Upload your first plate').click();
  await (await chooser).setFiles(photo);
  await expect(button(ben, 'Your Plates')).toBeEnabled();

  const lookAgain = async () => {
    await openTab(anna, 'Home');
    await openTab(anna, 'Social');
  };
  await lookAgain();
  const plate = anna.page.getByRole('button', { name: 'Photo 1, ben' });
  await plate.click();
  await expect(button(anna, 'View recipe')).toBeVisible();
  await button(anna, 'Close').click();

  await button(ben, 'Back').click();
  await openTab(ben, 'Profile');
  await button(ben, 'Photo 1, ben').click();
  await button(ben, 'Edit').last().click();
  await button(ben, 'Edit').last().click();
  await button(ben, 'Public').click();
  await button(ben, 'Save').click();
  await expect(button(ben, 'Save')).toBeHidden();
  await lookAgain();
  await expect(anna.page.getByText('No plates from friends yet')).toBeVisible();
  await expect(plate).toHaveCount(0);

  // Each takes back their half.
  await button(anna, 'Friends').click();
  await button(anna, 'Unfollow: ben').click();
  await expect(anna.page.getByText('You are not following anyone')).toBeVisible();
  await anna.page.getByRole('tab', { name: 'Followers' }).click();
  await button(anna, 'Remove follower: ben').click();
  await button(anna, 'Remove follower').click();
  await expect(anna.page.getByText('No followers yet')).toBeVisible();
  await button(anna, 'Back').click();
  await expect(anna.page.getByText('See what your friends are cooking')).toBeVisible();
  await expect(button(anna, 'ben')).toHaveCount(0);
  await button(ben, 'Close').click();
  await openTab(ben, 'Social');
  await expect(ben.page.getByText('See what your friends are cooking')).toBeVisible();
  await expect(button(ben, 'anna')).toHaveCount(0);
});

test('contacts that the app may not read are nobody’s', async ({ person }) => {
  await person.arrive({}, 'creators');
  const url = person.page.url();
  await person.page.context().addCookies([{ name: 'tavo_contacts', value: 'refused', url }]);
  await button(person, 'Add a friend').click();
  await person.page.getByRole('tab', { name: 'Contacts' }).click();
  await expect(person.page.getByText(/No contact matches yet/)).toBeVisible();
});

test('a long directory of creators scrolls to its end', async ({ world }) => {
  const anna = await world.person('anna');
  for (let place = 0; place < 30; place++) {
    world.store.set(`creators/cook${place}`, {
      name: `Cook ${place}`,
      user_id: `cook${place}`,
      status: 'active',
      display_priority: 50 - place,
    });
  }
  await visit(anna, 'creators');
  await button(anna, 'Creators').click();
  await expect(anna.page.getByRole('tab', { name: 'Explore' })).toBeVisible();
  await expect(button(anna, 'Cook 0').last()).toBeInViewport();
  await anna.page.mouse.move(200, 500);
  await expect(async () => {
    await anna.page.mouse.wheel(0, 1500);
    await expect(button(anna, 'Cook 29').last()).toBeInViewport({ timeout: 500 });
  }).toPass();
});

test('a friend’s recipe shows, however many private ones came after it', async ({ world }) => {
  const anna = await world.person('anna');
  const ben = await world.person('ben', 45);
  for (const [me, other] of [
    [anna, ben],
    [ben, anna],
  ] as const) {
    world.store.set(`users/${me.uid}/user_following/${other.uid}`, { followee_uid: other.uid });
  }
  const [oldest] = world.store
    .query({ from: `users/${ben.uid}/recipes`, orderBy: [['updated_at', 'asc']] })
    .map(({ id }) => id);
  world.store.update(`recipes/${oldest}`, { visibility: 'friends', name: 'Grandmother’s soup' });
  await visit(anna, 'creators');
  await button(anna, 'ben').click();
  await anna.page.getByRole('tab', { name: 'Recipes' }).click();
  await expect(button(anna, /^Grandmother’s soup/)).toBeVisible();
  await button(anna, 'Recipes').last().click();
  await expect(button(anna, /^Grandmother’s soup/).last()).toBeInViewport();
});

test.describe('after a lost connection', () => {
  test.use({ expectedErrors: /ERR_INTERNET_DISCONNECTED|Could not reach Cloud Firestore/ });

  test('who is a friend and who is in the contacts comes once the connection is back', async ({
    world,
  }) => {
    const anna = await world.person('anna');
    const ben = await world.person('ben');
    for (const [me, other] of [
      [anna, ben],
      [ben, anna],
    ] as const) {
      world.store.set(`users/${me.uid}/user_following/${other.uid}`, { followee_uid: other.uid });
    }
    await anna.addContact('Benny', ben.email);
    await visit(anna, 'creators');
    await button(anna, 'Add a friend').click();
    const field = anna.page.getByRole('textbox', { name: 'Search by username' });
    await field.fill('ben');
    await expect(button(anna, 'Friends with ben')).toBeVisible();
    await button(anna, 'Back').click();

    const connection = anna.page.context();
    await connection.setOffline(true);
    await button(anna, 'Add a friend').click();
    await anna.page.getByRole('tab', { name: 'Contacts' }).click();
    await expect(anna.page.getByText(/No contact matches yet/)).toBeVisible();
    await connection.setOffline(false);
    const row = anna.page.getByRole('button', { name: 'ben', exact: true }).last().locator('../..');
    await expect(row.getByRole('button', { name: 'Friends' })).toBeVisible();
  });
});
