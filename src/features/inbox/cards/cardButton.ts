/*
 * Decides from type, status and metadata which button a card has, if any.
 */
import type { UserNotification } from '#/features/accounts';

import { UserNotificationType as Type } from '../notificationTypes';

const INVITATIONS: string[] = [
  Type.FOLDER_INVITATION,
  Type.GROCERY_LIST_INVITATION,
  Type.MEAL_PLAN_INVITATION,
];

/**
 * A status that isn't listed, or none at all, gives an invitation no button.
 */
const BY_STATUS = new Map<string | undefined, CardButton>([
  ['pending', 'Accept'],
  ['accept', 'View'],
  ['reject', 'Rejected'],
]);

type CardButton = 'Accept' | 'View' | 'Rejected' | 'Add';

/** What the card's button reads, where it has one. */
export function cardButton({ type, status, metadata }: UserNotification): CardButton | undefined {
  if (INVITATIONS.includes(type)) return BY_STATUS.get(status);
  // Without a userId there would be nobody to follow, so no Add is offered.
  return type === Type.ADD_FRIEND && metadata?.userId && status !== 'accept' ? 'Add' : undefined;
}
