/*
 * Puts raw text under the storage key and checks what the reader makes of it: JSON with a page, a
 * bare page name, the language page in both shapes, and input that ends in null.
 */
import { removeItem, setItem } from '#/platform/device/keyValue';
import { getOnboardingProgress, ONBOARDING_PROGRESS_STORAGE_KEY } from './progress';

const selections = { goals: ['TrackRecipes'] };

// 'RateU' is neither a known page nor JSON, so parsing throws and the reader answers null.
test.each([
  ['nothing', null, null],
  ['a page', JSON.stringify({ page: 'RateUs', selections }), { page: 'RateUs', selections }],
  ['a name alone, as older versions kept it', 'RateUs', { page: 'RateUs' }],
  ['the page for languages that once was', 'LanguageSelect', { page: 'Testimonial' }],
  [
    '… with answers',
    JSON.stringify({ page: 'LanguageSelect', selections }),
    { page: 'Testimonial', selections },
  ],
  ['an unknown page', '{"page":"Quiz"}', null],
  ['a broken text', 'RateU', null],
  ['no record', 'null', null],
])('reads %s', async (_, stored, progress) => {
  // Removing the key keeps an earlier record from answering for an empty storage.
  if (stored === null) await removeItem(ONBOARDING_PROGRESS_STORAGE_KEY);
  else await setItem(ONBOARDING_PROGRESS_STORAGE_KEY, stored);
  expect(await getOnboardingProgress()).toEqual(progress);
});
