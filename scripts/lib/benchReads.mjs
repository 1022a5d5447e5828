const READ = /"found":\{"name":"[^"]*\/documents\/([^"]*)"/g;
const FOLLOWED =
  /"documentChange":\{"document":\{"name":"[^"]*\/documents\/([^"]*)".*?"(targetIds|removedTargetIds)":/gs;

/** The documents in an answer of the store, without those that only leave a followed list. */
const documentsIn = (text) => [
  ...[...text.matchAll(READ)].map(([, name]) => name),
  ...[...text.matchAll(FOLLOWED)].flatMap(([, name, way]) => (way === 'targetIds' ? [name] : [])),
];

/** Notes every document that the store sends to the page. */
export function noteReads(page) {
  const names = [];
  page.on('response', async (response) => {
    // A request that the page gave up has no body.
    const text = await response.text().catch(() => '');
    names.push(...documentsIn(text));
  });
  return names;
}

/** How many documents a kitchen of 20 recipes reads anew when something changes in it. */
export async function measureReads({ browser, backend, ask, report }) {
  const { store } = backend.services;
  const { Reference } = await import('../../backend/types.ts');
  const address = backend.urls.console;
  const page = await browser.newPage({ viewport: { width: 412, height: 915 }, hasTouch: true });
  const { uid } = await ask('/accounts', { onboarded: true, recipes: 20 });
  const names = noteReads(page);
  await page.addInitScript((name) => {
    window.name = name;
  }, uid);
  await page.goto(`${address}/app/`);
  await ask(`/accounts/${uid}/sign-in`, { to: uid });
  const card = (name) => page.getByRole('button', { name }).first();
  await card('Deep-dish apple pie').waitFor();
  await settle(page);

  const readsOf = async (change, shown) => {
    names.length = 0;
    await change();
    await shown?.waitFor({ timeout: 120_000 });
    await settle(page);
    if (process.env.TAVO_BENCH_DETAILS) console.info(names);
    return names.length;
  };

  const entries = `users/${uid}/recipes`;
  const now = new Date().toISOString();
  const added = await readsOf(() => {
    const fields = { name: 'Plum soup', visibility: 'public', created_at: now };
    store.set('recipes/plum-soup', fields);
    const recipeRef = new Reference('recipes/plum-soup');
    const entry = { name: 'plum soup', recipeRef, created_at: now, updated_at: now };
    store.set(`${entries}/plum-soup`, entry);
  }, card('Plum soup'));
  report('documents read when a recipe is added', added, 'documents', 3);

  const changed = await readsOf(() =>
    store.update(`${entries}/plum-soup`, { updated_at: new Date().toISOString() }),
  );
  report('documents read when an entry changes', changed, 'documents', 3);

  const url = `${address}/samples/lemon-orzo`;
  const imported = await readsOf(() => ask('/share', { url, to: uid }), card(/Lemon Orzo/));
  report('documents read for an import by link', imported, 'documents', 8);
  await page.close();
}

/** Long enough for whatever follows upon a change. */
export const settle = (page) => page.waitForTimeout(6000);
