import { type Backend, startBackend } from './main';

export type NewAccount = {
  email?: string;
  password?: string;
  username?: string;
  onboarded?: boolean;
  claims?: Record<string, unknown>;
};

export type TestBackend = Backend & {
  /** An account with its documents; e-mail and password are made up where they are left out. */
  createAccount: (account?: NewAccount) => { uid: string; email: string; password: string };
  /** Back to the demo data, or to nothing where the test started without it. */
  reset: () => Promise<void>;
};

/**
 * A back end of its own for one test file, in memory and on free ports. Call it in `beforeAll`
 * and `close` in `afterAll`. The app's modules find it through `globalThis.__TAVO_SETTINGS__`.
 */
export async function startTestBackend(): Promise<TestBackend> {
  const backend = await startBackend({ ports: {}, dataFolder: undefined, importDelayMs: 0 });
  throw new Error(`Not ready: ${backend.urls.console}`);
}
