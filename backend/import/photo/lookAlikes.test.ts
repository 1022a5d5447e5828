import { mendScan } from './lookAlikes';

test.each([
  ['11/2 cups flour', '1 1/2 cups flour'],
  ['21/4 tsp salt', '2 1/4 tsp salt'],
  ['1/2 cup and 3/4 cup', '1/2 cup and 3/4 cup'],
  ['172 cup walnuts', '1/2 cup walnuts'],
  ['14 tsp salt', '% tsp salt'],
  ['12 cups water', '12 cups water'],
  ['172 g walnuts', '172 g walnuts'],
  ['baked on 12/25/2020', 'baked on 12/25/2020'],
  ['Juice of ¥2 lemon', 'Juice of ½ lemon'],
  ['1% tsp salt', '1% tsp salt'],
  ['l cup milk', '1 cup milk'],
  ['legg', '1 egg'],
  ['«4 egg yolks', '4 egg yolks'],
  ['2eggs', '2 eggs'],
  ['350 ° F', '350°F'],
  ['21b beef', '2 lb beef'],
  ['1 Ib potatoes', '1 lb potatoes'],
  ['2 1/2 b onions', '2 1/2 lb onions'],
  ['11/21b beef', '1 1/2 lb beef'],
  ['¾ 1b dates', '¾ lb dates'],
  ['214 cups flour', '% cups flour'],
  ['1 can (28 0z) tomatoes', '1 can (28 oz) tomatoes'],
  ['½ 0z basil', '½ oz basil'],
  ['¼ 1 Milch', '¼ l Milch'],
  ['500 mi stock', '500 ml stock'],
  ['4, Pour in the wine.', '4. Pour in the wine.'],
  ['1 Bund glatte Petersilie, sehr fein gehackt', '1 Bund glatte Petersilie, sehr fein gehackt'],
  [
    '1 Mix it with the eggs.\n2 Bake it for an hour.\n3 Serve it while hot.',
    '1. Mix it with the eggs.\n2. Bake it for an hour.\n3. Serve it while hot.',
  ],
])('what the reader gets wrong: %s', (read, meant) => {
  expect(mendScan(read)).toBe(meant);
});
