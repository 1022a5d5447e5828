import { doc, serverTimestamp, writeBatch } from 'firebase/firestore';
import { noteAnswer } from './answers';
import { FirebaseServices } from './services';

export type Fields = { [field: string]: unknown };

/** `path` is the document's whole path. A "set" keeps the document's other fields, a "replace" doesn't. */
export type AtomicWrite =
  | { type: 'create' | 'set' | 'replace' | 'update'; path: string; data: Fields }
  | { type: 'delete'; path: string };

/** Lists are ordered by these times and would miss a document without them. */
export const withTimes = (fields: Fields): Fields => ({
  created_at: serverTimestamp(),
  updated_at: serverTimestamp(),
  ...fields,
});

/** Shows at once in what is read; settles when the server has confirmed or refused. */
export async function sendWrites(writes: readonly AtomicWrite[]): Promise<void> {
  const batch = writeBatch(FirebaseServices.firestore);
  for (const write of writes) {
    const reference = doc(FirebaseServices.firestore, write.path);
    if (write.type === 'create') batch.set(reference, withTimes(write.data));
    else if (write.type === 'set') batch.set(reference, write.data, { merge: true });
    else if (write.type === 'replace') batch.set(reference, write.data);
    else if (write.type === 'update') batch.update(reference, write.data);
    else batch.delete(reference);
  }
  await batch.commit();
  confirmed++;
  noteAnswer();
}

let confirmed = 0;

/** Grows with each write that the server has confirmed. */
export const confirmedWrites = () => confirmed;
