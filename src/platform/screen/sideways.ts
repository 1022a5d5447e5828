import type { AccessibilityActionEvent, ViewProps } from 'react-native';

type Step = (by: 1 | -1) => void;

/** Props that let someone who can't swipe turn pages: by 1 to the next, by -1 back. */
export const useSidewaysSteps = (step: Step, _isEnabled = true): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    step(nativeEvent.actionName === 'increment' ? 1 : -1),
});
