import { systemActions } from './systemActions';

/**
 * Props for a control that a finger has to slide, so that a tap does nothing: whoever can't slide it,
 * with a screen reader or a keyboard, presses it.
 */
export const pressedWithoutSliding = (onPress: () => void): object => ({
  accessible: true,
  accessibilityRole: 'button',
  accessibilityActions: systemActions('activate'),
  onAccessibilityAction: onPress,
  // An iPhone tells of a double tap by this alone.
  onAccessibilityTap: onPress,
});
