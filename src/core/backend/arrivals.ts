import { getDocRef, getDocument } from './documents';
import { FirebaseServices } from './services';

// An answer may get lost, and work be sent once more long after. The server notes under the key of
// such work what of it has arrived: by then it may have been changed or deleted on purpose.

const arrivals = () => `users/${FirebaseServices.auth.currentUser?.uid}/import_keys`;

export const arrivalRef = (key: string) => getDocRef(arrivals(), key);

export const fetchArrival = <Arrival>(key: string): Promise<Arrival | null> =>
  getDocument<Arrival>(arrivals(), key, { fromServer: true });
