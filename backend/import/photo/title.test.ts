import { lineOf } from './scan';
import { withoutMuddle, withTitleFirst } from './title';

const word = (text: string, [x0, x1]: number[], [y0, y1]: number[]) => ({
  text,
  confidence: 92,
  bbox: { x0, x1, y0, y1 } as never,
});

test('a title is no word that reaches over the line below it, but an ingredient may hold a scrap', () => {
  const title = [word('Lemon', [0, 150], [0, 110]), word('Pie', [160, 250], [0, 110])];
  const below = [word('Serves', [10, 80], [80, 105]), word('four', [170, 200], [80, 105])];
  const item = [word('2', [0, 10], [200, 220]), word('eggs', [20, 90], [200, 250])];
  const next = [word('oil', [30, 60], [230, 250])];
  expect(withoutMuddle([title, below, item, next])).toEqual([below, item, next]);
});

test.each([
  ['the name of its book', ['Home Cooking', 'BEEF STEW', 'Serves four', '2 onions'], 1],
  ['nothing', ['BEEF STEW', 'Serves four', '2 onions'], 0],
  ['the end of a text', ['Leave it until the top is crisp and brown.', 'Enjoy!', 'BEEF STEW'], 2],
  ['no name', ['Oat Cookies', 'We make them again and again for friends.', 'BEEF STEW'], 0],
  [
    'no title that is hardly told',
    ['FANCY CAKE', 'Serves four', 'BASE', '2 eggs', '1 cup milk'],
    0,
  ],
  ['no name if it only tells a time', ['Oat Cookies', '30 MINUTES', '2 eggs'], 0],
  ['another recipe', ['2 eggs, beaten', '1 cup milk', 'BEEF STEW', '2 onions'], 0],
])('a title in large letters goes above %s', (_, texts, first) => {
  const column = texts.map((text, i) => {
    const height = text === text.toUpperCase() ? 40 : 20;
    const confidence = text === 'FANCY CAKE' ? 40 : 92;
    return lineOf([{ ...word(text, [0, 200], [50 * i, 50 * i + height]), confidence }]);
  });
  const [line] = withTitleFirst([column])[0] ?? [];
  expect(line).toBe(column[first]);
});
