/*
 * Takes notifications from their arrival in the inbox to what comes of them: a folder joined, a
 * card deleted, a list fetched late. The tests prepare people, folders and notes directly in the
 * world's store, act through the pages, and look into the store again where the screen alone
 * proves too little. The last test cuts the connection in two ways, first for Firestore's
 * listening requests and then for the whole browser context.
 */
import { tellOfFollower } from '../backend/api/sharing/followers';
import { befriend } from '../backend/api/sharing/membership';
import { POINTERS, swipe } from './dragging';
import { button, test, visit } from './folderWorld';
import { expect } from './person';

test('a friend picked from the list finds the invitation in the inbox, and then the folder in their kitchen', async ({
  world,
}) => {
  const [anna, ben] = [await world.person('anna', 1), await world.person('ben')];
  const [recipe] = world.recipesOf(anna);
  // Only friends can be picked for an invitation, so the friendship is made before either page
  // opens.
  befriend(world.store, anna.uid, ben.uid);
  world.folder('suppers', anna, [], { recipes: [recipe?.id ?? ''] });
  // Both apps are open before the invitation is sent, so it has to reach ben without a reload.
  await Promise.all([visit(anna, 'folders/suppers'), visit(ben, '')]);

  await button(anna, 'Invite friend').click();
  await anna.page.getByRole('checkbox', { name: 'ben' }).click();
  await button(anna, 'Invite').click();
  await expect(anna.page.getByText('You invited ben to your shared folder')).toBeVisible();
  await button(anna, 'Continue').click();

  await button(ben, 'Notifications').click();
  await expect(ben.page.getByText('anna invited you to "Suppers"')).toBeVisible();
  await expect(ben.page.getByRole('img', { name: 'Unread' })).toHaveCount(0);
  await button(ben, /^Accept,/).click();
  // Appears on anna's open page, which shows that ben's acceptance has reached her too.
  await expect(button(anna, /\+ 1 other/)).toBeVisible();
  await button(ben, /^View,/).click();
  await expect(button(ben, new RegExp(`^${recipe?.name}`))).toBeVisible();

  await button(ben, 'Back').click();
  await expect(ben.page).toHaveURL(/\/app\/home$/);
  await expect(button(ben, /Suppers/)).toBeVisible();
});

for (const pointer of POINTERS) {
  test(`a card that a ${pointer} swipes by its button is deleted, not answered`, async ({
    world,
  }) => {
    const [anna, ben] = [await world.person('anna'), await world.person('ben')];
    const card = tellOfFollower(world.store, anna.uid, ben.uid);
    await visit(anna, '');
    await button(anna, 'Notifications').click();
    const row = anna.page.getByRole('listitem').filter({ hasText: 'ben started following you' });
    // Starts on the Add button and moves 100 pixels to the left. The release must not count as a
    // press of that button.
    await swipe(row.getByRole('button', { name: 'Add' }), -100, pointer);
    await row.getByRole('button', { name: 'Delete' }).click();
    await expect(row).toHaveCount(0);
    // The row may vanish before the store has followed, hence the poll.
    await expect.poll(() => world.store.get(card)).toBeUndefined();
    // Had the swipe pressed Add, anna would now be following ben.
    expect(world.store.count({ from: `users/${anna.uid}/user_following` })).toBe(0);
  });
}

test.describe('without a connection', () => {
  test.use({
    expectedErrors: /net::ERR_|Could not reach Cloud Firestore/,
  });

  test('the inbox says what it could not fetch, and goes on when it can', async ({ world }) => {
    const anna = await world.person('anna');
    const { page } = anna;
    for (let i = 1; i <= 25; i++) {
      // Days below one count back from 31 December 2019, which is day 0. Note 1 falls on 30
      // December and Note 25 on 6 December, so the highest number is the oldest note.
      const note = { type: 'follow', message: `Note ${i}`, created_at: new Date(2020, 0, -i) };
      world.store.set(`users/${anna.uid}/notifications/n${i}`, { ...note, read: true });
    }
    // Goes up and then down again on each try, so that the end of the list is reached anew and can
    // ask for more. A single scroll would stay at the bottom without another event.
    const scrollTo = (text: string | RegExp) =>
      expect(async () => {
        await page.mouse.move(200, 500);
        await page.mouse.wheel(0, -2000);
        // Lets a frame pass, or the two turns of the wheel could merge into one.
        await page.evaluate(() => new Promise(requestAnimationFrame));
        await page.mouse.wheel(0, 4000);
        await expect(page.getByText(text)).toBeVisible({ timeout: 3000 });
      }).toPass({ timeout: 90_000 });
    await visit(anna, '');
    await expect(button(anna, 'Notifications')).toBeVisible();

    const listening = /Firestore\/Listen/;
    await page.route(listening, (route) => route.abort());
    await page.reload();
    await button(anna, 'Notifications').click();
    await expect(page.getByText(/^Could not fetch notifications/)).toBeVisible();
    await page.unroute(listening);
    // Going offline and back gives the page the browser's own signal to connect again, without a
    // reload.
    await page.context().setOffline(true);
    await page.context().setOffline(false);
    await expect(page.getByText('Welcome to Tavo!')).toBeVisible({ timeout: 90_000 });

    await page.context().setOffline(true);
    await scrollTo(/^Could not fetch more notifications/);
    await page.context().setOffline(false);
    await scrollTo('Note 25');
  });
});
