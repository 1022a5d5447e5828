import { draftOf } from './lists';

const ingredients = (...texts: string[]) =>
  texts.map((text) => ({ text, place: 'ingredients' as const }));
const about = (...texts: string[]) => texts.map((text) => ({ text, place: 'about' as const }));

test.each([
  ['양념: 간장 3T, 설탕 1T', '[양념] 간장 3T | [양념] 설탕 1T'],
  [
    'Заправка: сметана 200 г, горчица 1 ч.л., соль',
    '[Заправка] сметана 200 г | [Заправка] горчица 1 ч.л. | [Заправка] соль',
  ],
  ['Sauce: 3 tbsp soy sauce, 1 tbsp sugar', '[Sauce] 3 tbsp soy sauce | [Sauce] 1 tbsp sugar'],
  ['Oil: 2 tbsp for frying, 1 tbsp to serve', 'Oil: 2 tbsp for frying, 1 tbsp to serve'],
  ['Butter: 1,5 EL', 'Butter: 1,5 EL'],
  ['Optional: feta, olives', 'Optional: feta, olives'],
  ['2 eggs, 1 cup milk, 1 onion, diced, salt', '2 eggs | 1 cup milk | 1 onion, diced, salt'],
  ['2 eggs, 1 cup milk, 1 onion, salt', '2 eggs | 1 cup milk | 1 onion | salt'],
  ['٢ كوب دقيق، ١ كوب سكر، ٣ بيضات', '٢ كوب دقيق | ١ كوب سكر | ٣ بيضات'],
])('a group in one line: %s', (line, read) => {
  const list = draftOf(ingredients(line)).ingredients;
  expect(
    list.map(({ text, section }) => (section ? `[${section}] ${text}` : text)).join(' | '),
  ).toBe(read);
});

test.each([
  ['Beşamel sos için', '2 kaşık un'],
  ['합쳐서:', '간장 3T'],
  ['양념장', '간장 3T'],
  ['untuk saus', '2 sdm kecap'],
  ['Zutaten für die Füllung', 'Salz'],
  ['Bahan B', '1 ayam'],
  ['材料B', '酒 大さじ1'],
])('%s stands over a group', (title, line) => {
  expect(draftOf(ingredients('1 egg', title, line)).ingredients).toEqual([
    { text: '1 egg', section: '' },
    { text: line, section: title.replace(':', '') },
  ]);
});

test.each([
  ['【红烧肉】', '红烧肉'],
  ['＼やみつきピーマン／', 'やみつきピーマン'],
  ['Recipe: Soup.', 'Soup'],
])('the name "%s"', (line, name) => expect(draftOf(about(line)).name).toBe(name));

test.each([
  ['Ingredients for the rice', 'Ingredients for the rice'],
  ['Ingrediente', ''],
])('a part behind the steps keeps its title: %s', (heading, section) => {
  const { ingredients: list } = draftOf([
    { text: 'Fry it.', place: 'directions' },
    { text: heading, place: 'ingredients', isHeading: true },
    { text: '1 cup rice', place: 'ingredients' },
  ]);
  expect(list).toEqual([{ text: '1 cup rice', section }]);
});

test('a list whose lines end with commas', () => {
  const list = draftOf(ingredients('2 cups flour,', 'salt,', 'pepper')).ingredients;
  expect(list.map(({ text }) => text)).toEqual(['2 cups flour', 'salt', 'pepper']);
});

test('steps without capitals stay apart, and one that filled its line goes on', () => {
  const steps = (...lines: string[]) =>
    draftOf(lines.map((text) => ({ text, place: 'directions' }))).directions.map(
      ({ text }) => text,
    );
  expect(steps('leave it in the fridge overnight', 'top with berries')).toHaveLength(2);
  expect(steps('Leave it in the fridge overnight', 'and top with berries')).toHaveLength(1);
  expect(steps('Fry the onions until they are brown', 'add garlic', 'Serve it')).toHaveLength(3);
  expect(
    steps(
      'Knead the dough and let it rest for half an hour',
      'mix the filling',
      'roll out the dough and fold it around the filling',
    ),
  ).toHaveLength(3);
  expect(
    steps(
      'Bring it to a boil, cover the pot, and reduce',
      'heat to low. Simmer it for 15 minutes.',
    ),
  ).toHaveLength(1);
});

test.each([
  ['a letter', ['Hi love,', 'here it is!', 'Flapjacks'], 'Flapjacks', 'Hi love,\nhere it is!\nMum'],
  [
    'no letter',
    ['Halo-halo!', 'So cool', 'Thanks, Ana'],
    'Halo-halo!',
    'So cool\nThanks, Ana\nMum',
  ],
  [
    'a copied page',
    ['About', 'Shop', 'Oat flapjacks', '4.8 (312)', 'Drucken', 'So good!', 'Oat flapjacks'],
    'Oat flapjacks',
    'So good!\nMum',
  ],
  ['a named list', ['Patates Salatası Malzemeleri'], 'Patates Salatası', 'Mum'],
])('the name in %s', (_, lines, name, description) => {
  const placed = [...about(...lines), ...ingredients('2 eggs'), ...about('Mum')];
  expect(draftOf(placed)).toMatchObject({ name, description });
});
