import { outOfReach } from './outOfReach';
import type * as phone from './tabPanel';

/** One that holds nothing to press could else not be scrolled with the keyboard. */
export const tabPanel: typeof phone.tabPanel = (isShown) => ({
  ...outOfReach(!isShown),
  role: 'tabpanel',
  tabIndex: 0,
});
