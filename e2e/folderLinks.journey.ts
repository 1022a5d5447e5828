/*
 * Journeys of two people around shared folders: inviting, joining, changing a role, removing,
 * leaving and deleting. The world sets up people and folders, the pages are worked like a person
 * would, and the store is read at the end to see who is left in a folder. Where both have a page
 * open, what one does has to show on the other's without a reload. Links are opened both from
 * outside and while the app is running.
 */
import { button, test, visit } from './folderWorld';
import { expect, type Person } from './person';

// The browser reports every refused request.
test.use({ expectedErrors: /status of 4\d\d/ });

/**
 * Finds a button by the beginning of its name; without a name any button fits. The name becomes
 * part of a pattern, so special characters in it would count as such.
 */
const row = (person: Person, name = '') => button(person, new RegExp(`^${name}`));
/**
 * Anchored at the end, so that a page below Home does not pass for it.
 */
const HOME = /\/app\/home$/;

test('two people share a private folder by its link, and see each other at once', async ({
  world,
}) => {
  const [anna, ben] = [await world.person('anna', 1), await world.person('ben', 2)];
  const [annas, bens] = [world.recipesOf(anna)[0]?.name, world.recipesOf(ben)[1]?.name];
  world.folder('suppers', anna);
  await visit(anna, 'folders/suppers');
  await button(anna, 'Share').click();
  const shared = await anna.page.getByText('Join my folder "Suppers"').innerText();
  const link = /http\S+/.exec(shared)?.[0] ?? '';
  await button(anna, 'Close').click();

  // Only the part from "sharefolder" on is opened here, while tapLink below is given the whole
  // link. Ben is not signed in yet, so the invitation has to outlast the sign-in.
  await ben.open(link.slice(link.indexOf('sharefolder')));
  await expect(button(ben, 'Log in')).toBeVisible();
  await ben.signInAs(ben.uid);
  await expect(ben.page.getByText(/^Invited by /)).toBeVisible();
  await button(ben, 'Accept & Join Folder').click();
  await expect(ben.page.getByRole('heading', { name: 'Suppers' })).toBeVisible();
  await expect(button(anna, /\+ 1 other/)).toBeVisible();

  // Each adds a recipe of their own, and the other has to see it on the page already open.
  for (const [one, other, name] of [
    [anna, ben, annas],
    [ben, anna, bens],
  ] as const) {
    await button(one, 'Add recipes').click();
    await button(one, name ?? '').click();
    await expect(row(other, name)).toBeVisible();
    await button(one, 'Close').click();
  }

  await button(anna, /\+ 1 other/).click();
  // A locator is looked up anew at each use, so this one also serves after the role has changed.
  const bensMenu = anna.page.getByRole('listitem').filter({ hasText: 'Ben' }).getByRole('button');
  await bensMenu.click();
  await anna.page.getByRole('radio', { name: 'Viewer' }).click();
  // The new role reaches the page that Ben has open: he can no longer add, but still sees the
  // recipes.
  await expect(button(ben, 'Add recipes')).toHaveCount(0);
  await expect(row(ben, annas)).toBeVisible();

  // The choice of roles has to be gone before the menu is opened again, or the click could meet
  // the one that is closing.
  await expect(anna.page.getByRole('radio')).toHaveCount(0);
  await bensMenu.click();
  await button(anna, 'Remove from folder').click();
  await button(anna, 'Remove').click();
  await expect(ben.page.getByText('You no longer have access')).toBeVisible();
  await expect(ben.page).toHaveURL(HOME);

  // Joining has used up the invitation, and being removed does not renew it.
  await ben.tapLink(link);
  await expect(ben.page.getByText('This invite has already been used.')).toBeVisible();
  await button(ben, 'Dismiss').click();
  await expect(ben.page).toHaveURL(HOME);
  expect(world.stored('suppers')?.collaborators).toEqual([anna.uid]);
});

test('each way in that is closed ends in its own text', async ({ world }) => {
  const [anna, ben] = [await world.person('anna'), await world.person('ben')];
  world.folder('suppers', anna);
  world.folder('bens', ben);
  // Writes the invitation straight into the store; the last part of the path is the token that the
  // link names. A day has 86,400,000 ms, so -1 gives an invitation that ran out a day ago.
  const invite = (path: string, { uid }: Person, days: number) =>
    world.store.set(`folders/${path}`, {
      inviterUid: uid,
      status: 'pending',
      expiration: new Date(Date.now() + days * 86_400_000),
    });
  invite('suppers/invite_links/old', anna, -1);
  invite('suppers/invite_links/good', anna, 1);
  invite('bens/invite_links/own', ben, 1);
  await visit(ben, '');
  await expect(ben.page.getByRole('tab')).toHaveCount(4);

  // Link, text and way out. The token "guess" and the folder "gone" are in no store. The good
  // invitation is closed and not accepted, so the last link still meets somebody who is no member.
  for (const [path, text, wayOut] of [
    ['sharefolder?folderId=suppers&token=old', 'This invite has expired.', 'Dismiss'],
    ['sharefolder?folderId=bens&token=own', "You can't accept your own invite.", 'Dismiss'],
    ['sharefolder?folderId=suppers&token=guess', 'This invite is invalid or no longer', 'Dismiss'],
    ['sharefolder?folderId=gone&token=good', 'This folder no longer exists.', 'Dismiss'],
    ['sharefolder?folderId=suppers&token=good', "You've been invited to a folder", 'Close'],
    ['folders/suppers', 'Folder not found', 'Cancel'],
  ] as const) {
    await ben.tapLink(`kirorecipeapp://${path}`);
    await expect(ben.page.getByText(text)).toBeVisible();
    await button(ben, wayOut).click();
    await expect(ben.page).toHaveURL(HOME);
    // Several rounds use the same button, so it has to be gone before the next link, or a leftover
    // could be pressed.
    await expect(button(ben, wayOut)).toHaveCount(0);
  }
  // Not one of the six links may have let Ben in.
  expect(world.stored('suppers')?.collaborators).toEqual([anna.uid]);
});

test('a link to another folder keeps what is being typed about the first', async ({ world }) => {
  const anna = await world.person('anna');
  world.folder('suppers', anna);
  world.folder('cakes', anna, [], { name: 'Cakes' });
  await visit(anna, 'folders/suppers');
  await button(anna, 'Folder Actions').click();
  await button(anna, 'Edit').click();
  const name = anna.page.getByRole('textbox', { name: 'Name' });
  await name.fill('Sunday suppers');
  await anna.tapLink('kirorecipeapp://folders/cakes');
  await expect(anna.page.getByRole('heading', { name: 'Cakes' })).toBeVisible();
  // The form has to wait beneath the other folder with its text unsaved.
  await anna.page.goBack();
  await expect(name).toHaveValue('Sunday suppers');

  // The tabs lie beneath the form: the way to them asks.
  await anna.tapLink('kirorecipeapp://grocery-list');
  await button(anna, 'Keep editing').click();
  await button(anna, 'Save').click();
  await expect(anna.page.getByRole('heading', { name: 'Sunday suppers' })).toBeVisible();
});

test('a member leaves one folder, and hears that another was deleted', async ({ world }) => {
  const [anna, ben] = [await world.person('anna'), await world.person('ben')];
  // A viewer finds no way to edit, an admin does; the two folders show both.
  world.folder('suppers', anna, [[ben, 'viewer']]);
  world.folder('cakes', anna, [[ben, 'admin']], { name: 'Cakes' });
  await visit(ben, 'folders/suppers');
  await button(ben, 'Folder Actions').click();
  await expect(button(ben, 'Edit')).toHaveCount(0);
  await button(ben, 'Leave this folder').click();
  await expect(ben.page).toHaveURL(HOME);
  // Who leaves of their own accord gets no such notice, unlike Ben when he was removed in the
  // first journey.
  await expect(ben.page.getByText('You no longer have access')).toHaveCount(0);
  expect(world.stored('suppers')?.collaborators).toEqual([anna.uid]);

  await row(ben, 'Cakes').click();
  await button(ben, 'Folder Actions').click();
  await button(ben, 'Edit').click();
  await expect(button(ben, 'Save')).toBeVisible();
  // Deleted behind the back of the open form: the notice has to reach Ben while he is editing.
  world.store.delete('folders/cakes');
  await expect(ben.page.getByText('This folder has been deleted by its owner.')).toBeVisible();
  await button(ben, 'OK').click();
  await expect(ben.page).toHaveURL(HOME);
});
