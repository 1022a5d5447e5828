import { isSamePage, normalizeURL } from './address';
import { BLOCKED_SEARCH_TERMS } from './blockedTerms';
import { analyzeRecipeUrl } from './recipeUrl';
import {
  checkIfURLIsAllowed,
  containsBlockedSearchTerms,
  containsBlockedTerm,
} from './safeBrowsing';

test.each([
  ['https://a.example/', 'likely_not_recipe'],
  ['https://a.example/recipes/', 'likely_not_recipe'],
  ['https://a.example/recipes/lemon-tart', 'likely_recipe'],
  ['https://a.example/about/our-chicken-story', 'likely_not_recipe'],
  ['https://a.example/ricette/pasta-al-forno', 'likely_recipe'],
  ['https://a.example/easy-recipes', 'uncertain'],
  ['https://a.example/Recipe-box', 'likely_recipe'],
  ['https://a.example/cooking/2024/tart', 'likely_recipe'],
  ['https://a.example/prices', 'likely_recipe'],
  ['https://a.example/2023/05/lemon-tart/', 'uncertain'],
  ['https://www.youtube.com/recipes/soup', 'likely_not_recipe'],
  ['https://m.youtube.com/recipes/soup', 'likely_recipe'],
  ['lemon tart', 'uncertain'],
])('%s is %s', (url, verdict) => {
  expect(analyzeRecipeUrl(url)).toBe(verdict);
});

test.each([
  ['https://my-casino.example/soup', false],
  ['https://casinoroyale.example/soup', true],
  ['https://www.google.com/search?q=free+movie', false],
  ['https://duckduckgo.com/?p=warez', false],
  ['https://a.example/search?q=warez', true],
  ['lemon tart', true],
  ['  ', false],
])('%s may be shown: %s', (url, isAllowed) => {
  expect(checkIfURLIsAllowed(url)).toBe(isAllowed);
});

test.each([
  ['download recipes', true],
  ['download.net', false],
  ['free movie', true],
  ['free  movie', false],
  ['freemovie', false],
  ['chicken breast with rum', false],
  ['how to crack an egg', false],
  ['crack two large eggs', false],
  ['crack chicken', false],
  ['crock pot crack potato soup', false],
  ['Christmas crack', false],
  ['why did my cheesecake crack', false],
  ['crack pie', false],
  ['white chocolate crack', false],
  ["valentine's day crack", false],
  ['clams casino', false],
  ['online casino', true],
  ['better than sex cake', false],
  ['do eggs crack when they boil', false],
  ['pie crust crack', false],
  ['can a pizza stone crack in the oven', false],
  ['crack for games', true],
  ['crack for burger shop', true],
  ['burger shop crack', true],
  ['christmas card maker crack', true],
  ['crack recipe manager', true],
  ['Christmas crack keygen', true],
])('"%s" is refused: %s', (text, isRefused) => {
  expect(containsBlockedSearchTerms(text)).toBe(isRefused);
});

test('terms are taken as they are written', () => {
  expect(containsBlockedTerm('a.b', ['a.b'])).toBe(true);
  expect(containsBlockedTerm('aXb', ['a.b'])).toBe(false);
  expect(BLOCKED_SEARCH_TERMS).toHaveLength(123);
});

test.each([
  [' lemon tart ', 'https://www.google.com/search?q=lemon%20tart&safe=active'],
  ['soup', 'https://www.google.com/search?q=soup&safe=active'],
  ['A.example', 'https://a.example/'],
  ['HTTP://a.example/Soup', 'http://a.example/Soup'],
  ['soup.no:1x', 'https://www.google.com/search?q=soup.no%3A1x&safe=active'],
])('typing "%s" leads to %s', (typed, url) => {
  expect(normalizeURL(typed)).toBe(url);
});

test.each([
  ['https://www.a.example/Soup/#top', 'https://a.example/soup', true],
  ['https://a.example/soup?page=2', 'https://a.example/soup', false],
  ['https://a.example', null, false],
])('%s and %s are the same page: %s', (one, other, isSame) => {
  expect(isSamePage(one, other)).toBe(isSame);
});
