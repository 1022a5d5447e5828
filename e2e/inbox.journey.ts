import { befriend } from '../backend/api/sharing/membership';
import { button, test, visit } from './folderWorld';
import { expect } from './person';

test('a friend picked from the list finds the invitation in the inbox, and then the folder in their kitchen', async ({
  world,
}) => {
  const [anna, ben] = [await world.person('anna', 1), await world.person('ben')];
  const [recipe] = world.recipesOf(anna);
  befriend(world.store, anna.uid, ben.uid);
  world.folder('suppers', anna, [], { recipes: [recipe?.id ?? ''] });
  await Promise.all([visit(anna, 'folders/suppers'), visit(ben, '')]);

  await button(anna, 'Invite friend').click();
  await anna.page.getByRole('checkbox', { name: 'ben' }).click();
  await button(anna, 'Invite').click();
  await expect(anna.page.getByText('You invited ben to your shared folder')).toBeVisible();
  await button(anna, 'Continue').click();

  await button(ben, 'Notifications').click();
  await expect(ben.page.getByText('anna invited you to the folder "Suppers"')).toBeVisible();
  await expect(ben.page.getByRole('img', { name: 'Unread' })).toHaveCount(0);
  await button(ben, 'Accept').click();
  await expect(button(anna, /\+ 1 other/)).toBeVisible();
  await button(ben, 'View').click();
  await expect(button(ben, new RegExp(`^${recipe?.name}`))).toBeVisible();

  await button(ben, 'Back').click();
  await expect(ben.page).toHaveURL(/\/app\/home$/);
  await expect(button(ben, /Suppers/)).toBeVisible();
});
