import { AccessibilityInfo, type View } from 'react-native';

/** Has a screen reader go on at this control; in a browser the keyboard too. */
export function moveFocus(control: View | null): void {
  if (control) AccessibilityInfo.sendAccessibilityEvent(control, 'focus');
}

/** Where the focus goes once its control is gone. A page knows the way back by itself. */
export const returnFocusTo = moveFocus;
