import type { FirebaseApp } from 'firebase/app';
import {
  type Auth,
  browserLocalPersistence,
  browserSessionPersistence,
  indexedDBLocalPersistence,
  initializeAuth,
} from 'firebase/auth';
import { getAllKeys, getItem, removeItem, setItem } from '../device/keyValue';
import { keepsSession, lenient, type SessionStorage } from './authAtStart';

type Database = SessionStorage & {
  localCache: Record<string, unknown>;
  pendingWrites: number;
  _shouldAllowMigration: boolean;
  _isAvailable(): Promise<boolean>;
  _poll(): Promise<string[]>;
};

const PATIENCE_MS = 800;

const soon = (work: Promise<unknown>) =>
  Promise.race([work, new Promise((resolve) => setTimeout(resolve, PATIENCE_MS))]);

/**
 * Who has logged out has left, also where the database can't hear of it yet. So that stands in the
 * browser's other storage meanwhile, which no page holds up.
 */
const endOf = (key: string) => `ended ${key}`;
const hasEnded = (key: string) => getItem(endOf(key)).catch(() => null);
const forgetEnd = (key: string) => removeItem(endOf(key)).catch(() => {});

/**
 * A page that sleeps while it reads holds up whoever writes, and whoever reads after them, for as long as it
 * sleeps: https://github.com/firebase/firebase-js-sdk/issues/10540 (mended in @firebase/auth 1.13.13, which
 * needs Node 24). So here nothing is written before the session is read, and nobody waits until it is.
 */
class PatientDatabase extends (indexedDBLocalPersistence as unknown as new () => Database) {
  /**
   * The SDK tries it by writing. A damaged one takes a while to say so, and would lose the session. Only where
   * somebody's end still waits for a page that sleeps is it taken for sound without an answer.
   */
  override async _isAvailable() {
    const answer = super._get('none').then(
      () => true,
      () => false,
    );
    const keys = await getAllKeys().catch(() => []);
    const mayWait = keys.some((key) => key.startsWith(endOf('')));
    return mayWait ? (await soon(answer)) !== false : answer;
  }

  /** A full one would lose what the SDK moves here from the browser's other storage. */
  override async _get(key: string) {
    this._shouldAllowMigration = false;
    const session = (await hasEnded(key)) ? null : await super._get(key);
    // Whoever is there has signed in later, while this one could not be read.
    if (session && (await getItem(key).catch(() => null))) {
      await soon(super._remove(key)).catch(() => {});
      return null;
    }
    this._shouldAllowMigration = session !== null;
    return session;
  }

  override async _set(key: string, session: object) {
    if (JSON.stringify(this.localCache[key]) === JSON.stringify(session)) return;
    await soon(super._set(key, session).then(() => forgetEnd(key)));
  }

  override async _remove(key: string) {
    if (!this.localCache[key] && !this.pendingWrites && !(await hasEnded(key))) return;
    const noted = setItem(endOf(key), 'true');
    const removed = super._remove(key).then(() => forgetEnd(key));
    await noted.then(
      () => soon(removed).catch(() => {}),
      () => removed,
    );
  }

  /** Asks again and again. */
  override async _poll() {
    return this.pendingWrites ? [] : super._poll();
  }
}

/** The browser's own storage keeps the session. */
export const openAuth = (app: FirebaseApp): Auth =>
  keepsSession(
    initializeAuth(app, {
      persistence: [
        lenient(PatientDatabase as unknown as typeof indexedDBLocalPersistence),
        browserLocalPersistence,
        browserSessionPersistence,
      ],
    }),
  );
