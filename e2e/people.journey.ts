import { expect, type Person, test } from './person';

const button = ({ page }: Person, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** From the start screen to somebody's profile. */
async function lookUp(person: Person, username: string) {
  await button(person, 'Friends').first().click();
  await button(person, 'Find friends').last().click();
  await person.page.getByRole('textbox').fill(username);
  await button(person, new RegExp(username)).first().click();
  await person.page.getByRole('heading', { name: username, exact: true }).waitFor();
}

/** Leaves the profile and opens it anew. */
async function lookAgain(person: Person, username: string) {
  await person.page.goBack();
  await button(person, new RegExp(username)).first().click();
}

test('somebody’s profile is there again after a reload, and the browser’s back button closes a dish first', async ({
  person: host,
  meet,
}) => {
  const guest = await meet();
  const { page } = guest;
  const name = `host${Date.now()}`;
  await host.arrive({ username: name, plates: 2 });
  await guest.arrive();
  await lookUp(guest, name);
  await page.reload();
  const profile = page.getByRole('heading', { name, exact: true });
  await expect(profile).toBeVisible();

  const dish = page.getByRole('img', { name: `Photo 1, ${name}` });
  for (let visit = 0; visit < 2; visit++) {
    await button(guest, `Photo 1, ${name}`).click();
    await expect(dish).toBeVisible();
    await page.goBack();
    await expect(dish).toBeHidden();
    await expect(profile).toBeVisible();
  }
  await page.goBack();
  await expect(profile).toBeHidden();
});

test('a private account opens to friends only, and closes when the friendship ends', async ({
  person: host,
  meet,
}) => {
  const guest = await meet();
  const [hostName, guestName] = [`host${Date.now()}`, `guest${Date.now()}`];
  await host.arrive({ username: hostName, recipes: 1, plates: 1 });
  await guest.arrive({ username: guestName });

  // A recipe that was shared is no secret any more.
  await host.share({ url: host.sample('lemon-orzo') });
  await button(host, /Lemon Orzo/).click();
  await button(host, 'Share').click();
  await button(host, 'Copy').click();

  // Anybody may follow a public account, and see what was cooked.
  await lookUp(guest, hostName);
  await button(guest, 'Follow').click();
  await expect(button(guest, 'Following')).toBeVisible();
  await expect(guest.page.getByLabel('Plates: 1')).toBeVisible();
  await guest.page.getByRole('tab', { name: 'Recipes' }).click();
  await expect(guest.page.getByText('Recipes are friends-only')).toBeVisible();

  await host.open('settings');
  await button(host, /^Privacy ?Public$/).click();
  const privacy = host.page.getByRole('switch', { name: 'Private account' });
  await privacy.click();
  await expect(privacy).toBeEnabled();

  const lock = guest.page.getByText('This account is private');
  await lookAgain(guest, hostName);
  await expect(lock).toBeVisible();
  await expect(guest.page.getByRole('tab', { name: 'Plates' })).toBeHidden();

  // Followed back, the two are friends. What was never shared stays with its owner.
  await host.open();
  await lookUp(host, guestName);
  await button(host, 'Follow').click();
  await expect(button(host, 'Friends')).toBeVisible();
  await lookAgain(guest, hostName);
  await guest.page.getByRole('tab', { name: 'Recipes' }).click();
  await expect(button(guest, /Lemon Orzo/)).toBeVisible();
  await expect(guest.page.getByRole('button', { name: hostName })).toHaveCount(0);

  await button(guest, 'Friends').click();
  await button(guest, 'Yes, unfollow').click();
  await expect(lock).toBeVisible();
  await expect(button(guest, /Lemon Orzo/)).toBeHidden();
  await expect(button(guest, 'Follow')).toBeHidden();
});
