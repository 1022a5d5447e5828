import type * as phone from './imageButton';

/** A browser knows no other, and lets no key press what it doesn't know. */
export const IMAGE_BUTTON: typeof phone.IMAGE_BUTTON = 'button';
