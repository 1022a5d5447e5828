import { cardPath, sendCard } from '../api/sharing/cards';
import { membersCircle } from '../api/sharing/circles';
import { tellOfFollower } from '../api/sharing/followers';
import { INVITATION_LIFETIME_MS, PERSONAL } from '../api/sharing/invitations';
import { FOLDER } from '../api/sharing/kinds';
import type { Services } from '../types';
import { hoursAgo } from './recipes';

/** Mia has a new follower and a waiting invitation. Everybody has long read their welcome. */
export function seedInbox(services: Services): void {
  const { store, now } = services;
  const age = (path: string, hours: number) =>
    store.update(path, { created_at: hoursAgo(services, hours) });

  for (const { path } of store.query({ from: 'notifications', group: true })) {
    store.update(path, { read: true });
    age(path, 700);
  }
  age(tellOfFollower(store, 'mia', 'tom'), 26);

  const card = { kind: FOLDER, id: 'summer-party', reader: 'mia' };
  const circle = membersCircle(store, card.kind, card.id);
  const token = store.add(`${circle.path}/${PERSONAL}`, {
    expiration: new Date(now().getTime() + INVITATION_LIFETIME_MS),
    status: 'pending',
    folderName: circle.name,
    inviterUid: 'jonas',
    invitedUid: card.reader,
  });
  sendCard(services, card, { circle, inviter: 'jonas', token });
  age(cardPath(card), 2);
}
