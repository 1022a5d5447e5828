export const USER_PROFILE_BIO_MAX_LENGTH = 80;

/** A bio is one line: pasted breaks vanish, and what is too long is cut. */
export const normalizeUserProfileBioInput = (text: string): string =>
  text.replace(/\r?\n/g, '').slice(0, USER_PROFILE_BIO_MAX_LENGTH);

export const hasDisplayableUserProfileBio = (bio: unknown): bio is string =>
  typeof bio === 'string' && bio.trim() !== '';
