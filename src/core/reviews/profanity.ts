import { Profanity } from '@2toad/profanity';

import type { TextKey } from '#/i18n';

// No screen calls getReviewProfanityError and censorReviewText yet.

/** Knows English words only, and leaves longer words alone that merely contain one. */
const filter = new Profanity({ wholeWord: true });

export const reviewContainsProfanity = (text: string): boolean =>
  text.trim() !== '' && filter.exists(text);

/** The key of the sentence that refuses the text, or null. */
export const getReviewProfanityError = (text: string): TextKey | null =>
  reviewContainsProfanity(text) ? 'Reviews.WriteReview.ProfanityError' : null;

export const getUserProfileBioProfanityError = (bio: string | null | undefined): TextKey | null =>
  reviewContainsProfanity(bio ?? '') ? 'Settings.Account.PersonalInfo.BioProfanityError' : null;

export const censorReviewText = (text: string): string =>
  text.trim() === '' ? text : filter.censor(text);
