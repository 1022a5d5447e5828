import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say what happens by itself, after what it is just saying. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
