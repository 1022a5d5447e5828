import { withListAnnounced } from './paragraphs';

const listIn = (text: string) =>
  /Ingredients:\n\n(.*)\n\nDirections:/s.exec(withListAnnounced(text))?.[1];

test.each([
  [
    'foods without amounts at both ends',
    'Brownies\n\n',
    'salt\n2 eggs\n1 cup cocoa\nsome good oil for the pan, or whatever else you like',
    '\n\nBeat the eggs.\nBake it all.',
  ],
  [
    'a title that stands apart',
    'Kuchen\n\nEin Klassiker!\n\n',
    'Für das Blech:\n\n250 g Mehl\n2 Eier',
    '\n\nAlles verrühren.',
  ],
  [
    'a list in parts',
    'Kuchen\n\n',
    'Teig\n250 g Mehl\n2 Eier\n\nGuss\n100 g Zucker\nZitronensaft',
    '\n\nAlles verrühren.\n\nBacken.',
  ],
  ['a name right above', 'Блины\n', 'Мука - 200 г\nМолоко - 500 мл\nсоль', '\n\nОбжарить блины.'],
])('%s', (_, above, list, steps) => expect(listIn(above + list + steps)).toBe(list));

test('a greeting below the steps', () => {
  const text = 'Soup\n\n2 onions\nsalt\n\nFry the onions.\n\nCheers,\nKaren';
  expect(withListAnnounced(text)).toMatch(/Fry the onions\.\n\nNotes:\n\nCheers,\nKaren$/);
});

test('servings below the steps are no greeting', () => {
  const text = 'Soup\n\n2 onions\nsalt\n\nFry the onions.\n\nServes 4';
  expect(withListAnnounced(text)).toMatch(/Directions:\n\nFry the onions\.\n\nServes 4$/);
});

test('a heading over the steps alone', () => {
  const [list, steps] = ['Flour, as much as it takes\n2 eggs\nsalt', 'Method:\nKnead it.'];
  expect(withListAnnounced(`Pasta\n\n${list}\n\n${steps}`)).toBe(
    `Pasta\n\nIngredients:\n\n${list}\n\n${steps}`,
  );
});

test.each([
  ['foods for each step', 'Soup\n\nFry:\n\n2 onions\n1 leek\n\nSimmer:\n\n1 l stock\n2 bay leaves'],
  ['steps in the same paragraph', 'Soup\n\n2 onions\n1 leek\nFry the onions.\n\nSimmer it.'],
  ['what to buy', 'Shopping\n\nmilk\nbread\ncheese\n\nPick up Tom in 10 minutes'],
  ['a name below a greeting', 'Hi Anna,\n\nChicken soup\n2 onions\nsalt\n\nFry the onions.'],
  ['a name below a link', 'https://a.example/1\nChicken soup\n2 onions\nsalt\n\nFry the onions.'],
  ['half of the list above', 'Chili\nSo good\n2 lb beef\n\n1 tsp salt\n1 onion\n\nFry the onion.'],
  ['a step above the list', 'Pie\n\nPreheat the oven to 180 °C.\n\n2 eggs\nsalt\n\nBake it.'],
])('%s: nothing is announced', (_, text) => expect(withListAnnounced(text)).toBe(text));
