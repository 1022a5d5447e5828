import { noteReads, settle } from './benchReads.mjs';

/** Every one of an account's lists is this long. */
const SIZES = [20, 3000];

/** How many documents somebody reads who has used Tavo for a week, and for years. */
export async function measureGrowth(tools) {
  for (const size of SIZES) await measureAccount(size, tools);
}

async function measureAccount(size, { browser, backend, address, ask, report }) {
  const { uid } = await ask('/accounts', { onboarded: true, recipes: size });
  fill(backend.services.store, uid, size);
  const page = await browser.newPage({ viewport: { width: 412, height: 915 }, hasTouch: true });
  const names = noteReads(page);
  await page.addInitScript((name) => {
    window.name = name;
  }, uid);
  const button = (name) => page.getByRole('button', { name: new RegExp(`^${name}`) }).first();

  async function count(what, aim, open, shown) {
    names.length = 0;
    await open();
    await shown.waitFor({ timeout: 120_000 });
    await settle(page);
    if (process.env.TAVO_BENCH_DETAILS) console.info(what, names);
    report(`documents read for ${what}, ${size} in it`, names.length, 'documents', aim);
  }

  const start = async () => {
    await page.goto(`${address}/app/`);
    await ask(`/accounts/${uid}/sign-in`, { to: uid });
  };
  await count('the kitchen at the start', 55, start, button('Deep-dish apple pie'));

  const folder = page.getByRole('heading', { name: 'Suppers' });
  await count('a private folder', 25, () => button('Suppers').click(), folder.first());
  // The prompt to share it lies above.
  await page.goBack();
  if (await folder.first().isVisible()) await page.goBack();

  const people = page.getByRole('button', { name: 'Unfollow' });
  await count('the friends', 65, () => button('Friends').click(), people.first());
  await page.getByRole('button', { name: 'Back' }).last().click();

  // It is sorted and summed up as a whole, so all of it is read, but once.
  const list = page.getByRole('checkbox').first();
  const openList = () => page.getByRole('tab', { name: 'Grocery List' }).click();
  await count('a grocery list', size + 5, openList, list);
  await page.close();

  const begin = performance.now();
  backend.services.accounts.delete(uid);
  await new Promise((resolve) => setTimeout(resolve));
  const pause = performance.now() - begin;
  report(`others wait while an account with ${size} of all ends`, pause, 'ms', 3000);
}

/** Friends who follow back, a private folder and a grocery list. */
function fill(store, uid, size) {
  const ids = Array.from({ length: size }, (_, place) => `${uid}-${place}`);
  const recipes = store
    .query({ from: 'recipes', where: [['owner_uid', '==', uid]] })
    .map(({ id }) => id);
  const shared = { owner_uid: uid, collaborators: [uid], permissions: { [uid]: 'admin' } };
  store.transaction(() => {
    for (const id of ids) {
      store.set(`public/${id}`, { username: id });
      store.set(`users/${uid}/user_following/${id}`, { followee_uid: id });
      store.set(`users/${uid}/user_followers/${id}`, { follower_uid: id });
      store.set(`users/${uid}/friends/${id}`, { status: 'accepted' });
      store.set(`groceryList/${uid}/items/${id}`, { name: id, recipeId: '', checked: false });
    }
    store.set(`groceryList/${uid}`, { ...shared, listName: 'Week' });
    store.set(`folders/${uid}`, {
      ...shared,
      name: 'Suppers',
      visibility: 'private',
      recipes,
      updated_at: new Date(),
    });
  });
}
