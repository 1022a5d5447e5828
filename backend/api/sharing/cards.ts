import { isRecord } from '../../firestore/values';
import { type DocumentStore, type Fields, type Services, serverTime } from '../../types';
import { type Circle, nameOf } from './circles';
import type { SharedKind } from './kinds';

type Card = { kind: SharedKind; id: string; reader: string };

/** One card a thing: a newer invitation takes the place of the older one. */
export const cardPath = ({ kind, id, reader }: Card) =>
  `users/${reader}/notifications/${kind.notification}_${id}`;

export function sendCard(
  { store }: Services,
  card: Card,
  { circle, inviter, token }: { circle: Circle; inviter: string; token: string },
): void {
  const { kind, id } = card;
  store.set(cardPath(card), {
    type: kind.notification,
    // The card has two short lines, and the name must be on them.
    message: `${nameOf(store, inviter)} invited you to "${circle.name}"`,
    read: false,
    status: 'pending',
    displayImage: coverOf(circle.fields),
    // Whose name the card bears: it changes with theirs, and the card goes when they leave.
    metadata: { [kind.idName]: id, token, userId: inviter },
    created_at: serverTime(),
  });
}

/** The card shows the answer, also when that was given through a link. */
export function answerCard(store: DocumentStore, card: Card, status: 'accept' | 'reject'): void {
  const path = cardPath(card);
  if (store.get(path)) store.update(path, { status });
}

function coverOf({ display_media: media }: Fields): string | null {
  const cover = Array.isArray(media) ? media[0] : undefined;
  if (!isRecord(cover)) return null;
  const thumbnails = isRecord(cover.thumbnails) ? cover.thumbnails : {};
  const path = thumbnails['300x300'] ?? cover.storage_path;
  return typeof path === 'string' ? path : null;
}
