import type * as phone from './outOfReach';

/** The Tab key would still walk through it. */
export const outOfReach: typeof phone.outOfReach = (isHidden) => ({
  'aria-hidden': isHidden,
  inert: isHidden,
});
