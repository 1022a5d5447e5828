/*
 * Pins down where the time limits for recipe work switch from 45 to 280 seconds, mostly with cases
 * just at and just below a threshold.
 */
import { getRecipePayloadTimeoutMs, getTextImportTimeoutMs } from './recipeRequests';

const times = (count: number, line: string) => Array(count).fill(line).join('\n');

// The spaces around the first text are trimmed before it is measured, so its 1800 letters alone
// reach the limit. The line about the bowl has eleven words, too many for a short line, so it is
// "cups" that makes it count.
test.each([
  ['a long text', `  ${'x'.repeat(1800)}  `, true],
  ['a text just below it', 'x'.repeat(1799), false],
  [
    'twenty lines with measures',
    times(20, 'half of it goes into the bowl, which takes 2 cups'),
    true,
  ],
  ['nineteen of them', times(19, '2 cups flour'), false],
  ['a list with bullets', times(20, '• salt'), true],
  ['a numbered list', times(20, '12) salt'), true],
  ['short lines with a number', times(20, '½ lemon'), true],
  ['headings', times(20, '2 cups:'), false],
  ['sentences with a number', times(20, 'Then leave it in the oven for about 20 minutes'), false],
  ['lines without a number', times(20, 'some salt'), false],
])('%s', (_, text, extended) => {
  expect(getTextImportTimeoutMs(text)).toBe(extended ? 280_000 : 45_000);
});

test.each([
  ['many ingredients', { ingredients: Array(20).fill({}) }, true],
  // The record around the name and the other fields takes 61 characters.
  ['much text', { name: 'x'.repeat(4000 - 61) }, true],
  ['a little less text', { name: 'x'.repeat(3999 - 61) }, false],
])('%s to send', (_, recipe, extended) => {
  expect(getRecipePayloadTimeoutMs(recipe)).toBe(extended ? 280_000 : 45_000);
});
