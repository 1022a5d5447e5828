import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { deleteApp, type FirebaseApp, initializeApp, setLogLevel } from 'firebase/app';
import {
  connectFirestoreEmulator,
  type DocumentReference,
  type DocumentSnapshot,
  type Firestore,
  type FirestoreError,
  initializeFirestore,
  onSnapshot,
  type Query,
} from 'firebase/firestore';
import { createDocumentStore, type DocumentStoreOptions } from './index';
import { everythingOpen, verify } from './testRules';

// Failures are what many tests are about; the SDK would write each of them to the console.
setLogLevel('silent');

const apps: FirebaseApp[] = [];

/** The real SDK, signed in as `uid`. */
export function connect(
  port: number,
  uid?: string,
  claims: Record<string, unknown> = {},
  projectId = 'test',
): Firestore {
  const app = initializeApp({ projectId, apiKey: 'test' }, `client ${apps.length}`);
  apps.push(app);
  const db = initializeFirestore(app, { experimentalForceLongPolling: true });
  const mockUserToken = uid && Buffer.from(JSON.stringify({ uid, claims })).toString('base64');
  connectFirestoreEmulator(db, '127.0.0.1', port, mockUserToken ? { mockUserToken } : {});
  return db;
}

export const disconnectAll = () => Promise.all(apps.splice(0).map((app) => deleteApp(app)));

export async function serve(options: Partial<DocumentStoreOptions> = {}) {
  const { store, handle, missingIndexes, close } = createDocumentStore({
    projectId: 'test',
    rules: everythingOpen,
    verify,
    ...options,
  });
  const server = createServer(handle).listen(0, '127.0.0.1');
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    store,
    missingIndexes,
    port,
    async close() {
      await disconnectAll();
      close();
      server.closeAllConnections();
      server.close();
    },
  };
}

/** Repeats a check until it holds, and lets its last failure speak when it never does. */
export async function eventually(check: () => void): Promise<void> {
  const end = Date.now() + 30_000;
  for (;;) {
    try {
      return check();
    } catch (error) {
      if (Date.now() > end) throw error;
      await new Promise((resolve) => setTimeout(resolve, 5));
    }
  }
}

/** Every state that a listener was given: the ids in order with their `n`, or an error's code. */
export function follow(target: Query | DocumentReference): string[] {
  const states: string[] = [];
  const show = (doc: DocumentSnapshot) => `${doc.id}${doc.get('n') ?? (doc.exists() ? '' : '-')}`;
  const fail = ({ code }: FirestoreError) => states.push(code);
  if (target.type === 'document') onSnapshot(target, (doc) => states.push(show(doc)), fail);
  else onSnapshot(target, ({ docs }) => states.push(docs.map(show).join(' ')), fail);
  return states;
}
