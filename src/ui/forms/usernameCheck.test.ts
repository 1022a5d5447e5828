import { usernameContainsSlur } from './usernameCheck';

test.each([
  ['a plain name', 'marie_cooks', false],
  ['a listed word inside a longer name', 'theshitchef', true],
  ['capitals', 'ShItChef', true],
  ['digits do not hide it', 'sh1i2tchef', true],
  ['a harmless word around it', 'grapevine_cocktail', false],
  ['a harmless word elsewhere', 'cocktailshit', true],
  ['a harmless word that only touches it', 'hellofuck', true],
  ['a second one behind an excused one', 'peacockcock', true],
  ['a harmless word inside it', 'bigtits', true],
  ['foods that hold one', 'rapeseed_cockles', false],
  ['people whose name holds one', 'harshita-kinoshita-hitchcock', false],
  ['people from Thailand', 'siriporn-somporn-pornthip', false],
  ['cooks and what they do', 'dickerson.dickey.cockcroft.spatchcock.carapelli', false],
  ['a short word that stands alone', 'big_ass_99', true],
  ['short words inside dishes', 'spicy_cucumber_casserole', false],
  ['three of one letter', 'KkK', true],
  ['digits alone', '123456', false],
  ['one character repeated', 'xXxXxX', false],
])('%s', (_, name, isRefused) => {
  expect(usernameContainsSlur(name)).toBe(isRefused);
});
