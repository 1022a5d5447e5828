import { type DocumentStore, serverTime } from '../../types';
import { nameOf } from './circles';

/** One card a follower, however often they come and go. */
const cardPath = (reader: string, follower: string) =>
  `users/${reader}/notifications/follower_${follower}`;

/** The card offers to follow back, unless its reader does already. Gives its path. */
export function tellOfFollower(store: DocumentStore, reader: string, follower: string): string {
  const isMutual = store.get(`users/${reader}/user_following/${follower}`) !== undefined;
  const path = cardPath(reader, follower);
  store.set(path, {
    type: isMutual ? 'follow' : 'add_friend',
    message: `${nameOf(store, follower)} started following you`,
    read: false,
    metadata: { userId: follower },
    created_at: serverTime(),
  });
  return path;
}

/** Takes the offer off the card of somebody whom its reader now follows. */
export function answerFollower(store: DocumentStore, reader: string, follower: string): void {
  const path = cardPath(reader, follower);
  if (store.get(path)) store.update(path, { status: 'accept' });
}
