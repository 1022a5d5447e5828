import { pressedByKey } from './pressKey';
import type * as phone from './rowWithControls';

/**
 * In a page no control may hold another: the mark is the control, and a click on the row counts too.
 * The mark's name says the text, which would be heard twice.
 */
export const rowWithControls: typeof phone.rowWithControls = ({ onPress, ...control }, label) => ({
  row: { onPress, tabIndex: -1 },
  mark: { ...control, 'aria-label': label, tabIndex: 0, ...pressedByKey(' ', onPress) },
  text: { 'aria-hidden': true },
});
