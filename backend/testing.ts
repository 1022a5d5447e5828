import { randomBytes } from 'node:crypto';
import { createAccount, type NewAccount } from './console/newAccount';
import { type Backend, startBackend } from './main';
import type { PartialSettings } from './settings';
import { lineTo } from './testingLine';
import './testingNetwork';

export type TestBackend = Backend & {
  /** An account with its documents; e-mail and password are made up where they are left out. */
  createAccount: (account?: NewAccount) => { uid: string; email: string; password: string };
  /** The app's line to the document store. */
  line: Pick<Awaited<ReturnType<typeof lineTo>>, 'cut' | 'mend' | 'breakOff' | 'slowDown'>;
};

/**
 * A back end of its own for one test file, in memory and on free ports. Call it in `beforeAll`
 * and `close` in `afterAll`. The app's modules find it through `globalThis.__TAVO_SETTINGS__`.
 */
export async function startTestBackend(settings: PartialSettings = {}): Promise<TestBackend> {
  const backend = await startBackend({
    ports: { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 },
    importDelayMs: 0,
    demoData: false,
    ...settings,
  });
  const { services } = backend;
  const line = await lineTo(backend.ports.firestore);
  const ports = { ...backend.ports, firestore: line.port };
  Object.assign(globalThis, { __TAVO_SETTINGS__: { emulatorHost: '127.0.0.1', ports } });
  return {
    ...backend,
    line,
    async close() {
      line.close();
      await backend.close();
    },
    createAccount(account = {}) {
      const name = randomBytes(4).toString('hex');
      const { email = `${name}@example.com`, password = 'secret-password' } = account;
      return { uid: createAccount(services, { ...account, email, password }), email, password };
    },
  };
}
