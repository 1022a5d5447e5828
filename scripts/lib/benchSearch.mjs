const LISTS = [0, 250];
const ITEMS = 20;

/**
 * How long everybody waits while somebody searches, whose partner has a thousand private recipes.
 * With a list for each week's shopping they have shared some for years.
 */
export async function measureSearch({ backend, ask, report }) {
  const { searchRoutes } = await import('../../backend/search/index.ts');
  const { services } = backend;
  const [{ uid }, { uid: partner }] = [
    await ask('/accounts', {}),
    await ask('/accounts', { recipes: 1000 }),
  ];
  const mine = { from: 'recipes', where: [['owner_uid', '==', partner]] };
  const recipes = services.store.query(mine).map(({ id }) => id);
  services.store.transaction(() => {
    for (const id of recipes) services.store.update(`recipes/${id}`, { visibility: 'private' });
  });

  let lists = 0;
  for (const count of LISTS) {
    services.store.transaction(() => {
      for (; lists < count; lists++) share(services.store, lists, [uid, partner], recipes);
    });
    const search = () => {
      const begin = performance.now();
      const request = { caller: { uid, claims: {} }, body: { q: 'apple' }, params: {}, services };
      searchRoutes['POST /search/recipes'](request);
      return performance.now() - begin;
    };
    const times = Array.from({ length: 9 }, search).sort((a, b) => a - b);
    report(`a search with ${count} shared grocery lists`, times[4], 'ms', 300);
  }
}

function share(store, number, members, recipes) {
  const [owner, partner] = members;
  const path = `groceryList/week-${number}`;
  store.set(path, { owner_uid: owner, collaborators: members, listName: `Week ${number}` });
  for (let item = 0; item < ITEMS; item++) {
    const recipeId = recipes[(number * ITEMS + item) % recipes.length];
    store.set(`${path}/items/${item}`, { name: 'Leek', recipeId, userId: partner });
  }
}
