import {
  censorReviewText,
  getUserProfileBioProfanityError,
  reviewContainsProfanity,
} from './profanity';

test.each([
  ['a swear word in capitals', 'What SHIT this is', true, 'What @#$%&! this is'],
  ['one joined by an underscore', 'my_shit recipe', true, 'my@#$%&!_ recipe'],
  ['one inside a longer word', 'Shiitake from Scunthorpe', false, 'Shiitake from Scunthorpe'],
  ['a word of another language', 'Diese Scheiße', false, 'Diese Scheiße'],
  ['blanks', '  ', false, '  '],
])('%s', (_, text, isFound, censored) => {
  expect(reviewContainsProfanity(text)).toBe(isFound);
  expect(censorReviewText(text)).toBe(censored);
  expect(getUserProfileBioProfanityError(text)).toBe(
    isFound ? 'Settings.Account.PersonalInfo.BioProfanityError' : null,
  );
});
