import type * as phone from './cardAnimation';

/** The default here scales the screen, and a list that measures itself meanwhile stays too narrow. */
export const cardAnimation: typeof phone.cardAnimation = 'fade_from_right';
