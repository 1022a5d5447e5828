/*
 * Turns a notification into its button, or into nothing where cardButton names none. Both kinds of
 * press go through send, whose isSending disables the button that accepts while its request runs.
 */
import { useSending } from '#/core/async/useSending';
import { LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import type { UserNotification } from '#/features/accounts';
import { ActionStatus, ActionStatusButton } from '#/ui/buttons/ActionStatusButton';

import { cardButton } from './cardButton';

export type CardProps = {
  notification: UserNotification;
  /** Accepts. */
  onPress: () => Promise<unknown>;
  onViewPress: (notification: UserNotification) => Promise<unknown>;
};

export function NotificationsCardRightContent({ notification, onPress, onViewPress }: CardProps) {
  // The requests end by themselves, each with a text of its own.
  const { send, isSending } = useSending({ timeLimitMs: LONG_TIMEOUT_MS });
  const title = cardButton(notification);
  if (!title) return null;
  // Several cards can have the same title, so the message is added to tell them apart, as in
  // "Accept, n0".
  const button = { title, accessibilityLabel: `${title}, ${notification.message}` };
  if (title === 'View') {
    const view = () => send(() => onViewPress(notification));
    return <ActionStatusButton {...button} state={ActionStatus.Active} onPress={view} />;
  }
  // Rejected is only a label: its button stays disabled.
  const state = title === 'Rejected' || isSending ? ActionStatus.Disabled : ActionStatus.Default;
  return <ActionStatusButton {...button} state={state} onPress={() => send(onPress)} />;
}
