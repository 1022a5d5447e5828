import type * as phone from './chosen';

/** A page knows selected tabs and options, but no selected buttons. */
export const chosen: typeof phone.chosen = (isChosen) => ({ 'aria-pressed': isChosen });
