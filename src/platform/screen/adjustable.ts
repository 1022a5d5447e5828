import type { AccessibilityActionEvent, ViewProps } from 'react-native';

import { systemActions } from './systemActions';

/**
 * Props for a value that a screen reader turns up and down. Give it an `aria-valuetext` too: an iPhone
 * makes a percentage of a bare number.
 */
export const adjustable = (step: (by: 1 | -1) => void): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityActions: systemActions('increment', 'decrement'),
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    step(nativeEvent.actionName === 'increment' ? 1 : -1),
});
