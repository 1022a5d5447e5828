import { bestMatches } from './matching';

const find = (typed: string, name: string, ...otherTexts: string[]) =>
  bestMatches([{ hit: name, name, otherTexts }], typed).length > 0;

test.each([
  ['creme', 'Crème brûlée'],
  ['GRIESSBREI', 'Grießbrei'],
  ['kaesespaetzle', 'Käsespätzle'],
  ['boeuf', 'Bœuf bourguignon'],
  ['smorrebrod', 'Smørrebrød'],
  ['losos', 'Łosoś'],
  ['firinda sutlac', 'Fırında Sütlaç'],
  ['KISIR', 'Kısır'],
  ['теплый', 'Тёплый салат'],
  ['שקשוקה', 'שַׁקְשׁוּקָה'],
  ['كبسه', 'كَبْسَة'],
  ['الدجاج', 'دجاج'],
  ['قورمه سبزي', 'قورمه‌سبزی'],
  ['ｶﾚｰ', 'カレーライス'],
  ['からあげ', '鶏のカラアゲ'],
  ['김ㅊ', '김치찌개'],
  ['creamy', '𝗖𝗿𝗲𝗮𝗺𝘆 chicken'],
  ['nonnas lasagne ❤️', 'Nonna’s Lasagne'],
  ['🍝', 'Dinners 🍝'],
  ['onepot', 'One-Pot Pasta'],
  ['김치찌개', '김치 찌개'],
  ['cheese and mac', 'Mac & Cheese'],
  ['pumpkin pies', 'Pumpkin Pie'],
  ['speghetti', 'Spaghetti carbonara'],
  ['lasange', 'Lasagne'],
  ['김치찌게', '김치찌개'],
])('"%s" finds "%s"', (typed, name) => expect(find(typed, name)).toBe(true));

test.each([
  ['パン', 'ハンバーグ'],
  ['दाल', 'दलिया'],
  ['밥', '바비큐'],
  ['beef', 'Beet salad'],
])('"%s" does not find "%s"', (typed, name) => expect(find(typed, name)).toBe(false));

test.each([
  ['もも肉', '鶏もも肉', true],
  ['دجاج', 'صدور الدجاج', true],
  ['schokolade', '200 g Zartbitterschokolade', true],
  ['ice', '1 cup rice', false],
])('"%s" among the ingredients finds "%s": %s', (typed, line, isFound) =>
  expect(find(typed, 'Mine', line)).toBe(isFound),
);

test('what was mistyped is looked for only where no name has what was typed', () => {
  const names = ['Pasta bake', 'Tomato paste'].map((name) => ({ hit: name, name, otherTexts: [] }));
  expect(bestMatches(names, 'paste')).toEqual(['Tomato paste']);
  expect(bestMatches(names.slice(0, 1), 'paste')).toEqual(['Pasta bake']);
});
