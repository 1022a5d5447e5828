import { AccessibilityInfo, Platform, type View } from 'react-native';

/** Has a screen reader go on at this control; in a browser the keyboard too. */
export function moveFocus(control: View | null): void {
  if (control) AccessibilityInfo.sendAccessibilityEvent(control, 'focus');
}

/** Has a phone's screen reader go on in what has come up over the page. Android finds the first thing in it. */
export function enterLayer(layer: View | null): void {
  const event = Platform.OS === 'android' ? 'windowStateChange' : 'focus';
  // Its types lack the first.
  if (layer) AccessibilityInfo.sendAccessibilityEvent(layer, event as 'focus');
}

/** Where the focus goes once its control is gone. A page knows the way back by itself. */
export const returnFocusTo = moveFocus;

/** Props for what lies above a page. When it goes, the keyboard goes back to where it was before. */
export const focusLayer: object = {};

/** Props for the control of a window at which the keyboard starts. A phone's screen reader starts with the title. */
export const focusStart: object = {};
