import { outOfReach } from './outOfReach';

type Panel = ReturnType<typeof outOfReach> & { role?: 'tabpanel'; tabIndex?: 0 };

/** For what a tab shows, beside its neighbours. */
export const tabPanel = (isShown: boolean): Panel => outOfReach(!isShown);
