import * as Haptics from 'expo-haptics';
import type { HapticKind } from './haptics.types';

const { ImpactFeedbackStyle: Impact, NotificationFeedbackType: Notification } = Haptics;

const feedback: Partial<Record<HapticKind, () => Promise<void>>> = {
  light: () => Haptics.impactAsync(Impact.Light),
  medium: () => Haptics.impactAsync(Impact.Medium),
  heavy: () => Haptics.impactAsync(Impact.Heavy),
  impact: () => Haptics.impactAsync(Impact.Medium),
  success: () => Haptics.notificationAsync(Notification.Success),
  warning: () => Haptics.notificationAsync(Notification.Warning),
  error: () => Haptics.notificationAsync(Notification.Error),
  notification: () => Haptics.notificationAsync(Notification.Success),
};

/** Fire and forget: a phone without the motor stays still. */
export function triggerHaptic(kind: HapticKind = 'medium'): void {
  (feedback[kind] ?? Haptics.selectionAsync)().catch(() => {});
}
