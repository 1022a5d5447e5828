/** Props for a view that stays mounted while it can't be seen. */
export const outOfReach = (isHidden: boolean): object => ({ 'aria-hidden': isHidden });
