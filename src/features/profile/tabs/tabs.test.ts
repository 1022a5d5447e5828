/*
 * Checks which tab a swipe leads to and at which offset a tab opens. The scroll tests play a visit
 * step by step on one object, so each expectation depends on the calls before it.
 */
import { tabAfterSwipe } from './tabAfterSwipe';
import { createTabScroll } from './tabScroll';

const tabs = [{ key: 'recipes' }, { key: 'plates', disabled: true }, { key: 'reviews' }];
/**
 * Negative runs towards later tabs, positive towards earlier ones.
 */
const left = -60;
const right = 60;

test.each([
  ['past a disabled tab', 'recipes', left, 'reviews'],
  ['back past it', 'reviews', right, 'recipes'],
  ['beyond the last', 'reviews', left, undefined],
  ['before the first', 'recipes', right, undefined],
  ['from a tab that is not there', 'folders', left, undefined],
])('a swipe %s', (_, active, dx, expected) => {
  expect(tabAfterSwipe<string>(tabs, active, dx)).toBe(expected);
});

test('another tab begins at the tab bar, unless that is still further down', () => {
  const scroll = createTabScroll<string>([]);
  scroll.start('plates');
  scroll.setTabBarTop(600);
  scroll.moveTo(200);
  expect(scroll.change('reviews')).toBe(200);
  scroll.moveTo(1100);
  // The smaller of 1100 and 600: the page was scrolled past the tab bar, so the tab starts there.
  expect(scroll.change('reviews')).toBe(600);
  expect(scroll.change('plates', true)).toBe(600);
});

test('a tab that keeps its place comes back to where it was left', () => {
  const scroll = createTabScroll<string>(['recipes']);
  scroll.start('plates');
  scroll.setTabBarTop(600);
  expect(scroll.change('recipes')).toBe(600);
  scroll.moveTo(900);
  expect(scroll.change('plates')).toBe(600);
  scroll.moveTo(600);
  // The 900 was stored on leaving recipes; the 600 reached in plates is not kept.
  expect(scroll.change('recipes')).toBe(900);
});
