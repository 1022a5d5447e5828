/** Props for a button that is one of several to choose from, or stays down. */
export const chosen = (isChosen: boolean): object => ({ 'aria-selected': isChosen });
