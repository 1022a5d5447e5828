/*
 * Produces the backend's settings in two steps: `settingsFromEnvironment` reads variables into a
 * partial record, and `completeSettings` lays such a record over the defaults. The second step
 * knows nothing of the environment, so a caller can also hand it a record of its own.
 */
import { resolve } from 'node:path';
import type { BackendSettings } from './types';

/** Every setting may be left out; port 0 takes a free one. */
export type PartialSettings = Partial<Omit<BackendSettings, 'ports'>> & {
  ports?: Partial<BackendSettings['ports']>;
};

const defaults: BackendSettings = {
  host: '127.0.0.1',
  openConsole: false,
  ports: { firestore: 8080, auth: 9099, storage: 9199, functions: 5001, console: 4000 },
  dataFolder: undefined,
  projectId: 'demo-tavo',
  importDelayMs: 4000,
  importLimitMs: 60_000,
  importAllow: [],
  appPort: undefined,
  demoData: true,
  logRequests: false,
};

/**
 * `ports` is merged by itself because a spread is shallow: `{ ports: { auth: 0 } }` would
 * otherwise lose the other ports.
 */
export function completeSettings({ ports, ...rest }: PartialSettings): BackendSettings {
  return { ...defaults, ...rest, ports: { ...defaults.ports, ...ports } };
}

/** What the command line starts with: documents stay in `.data/` unless the environment says otherwise. */
export function settingsFromEnvironment(environment: NodeJS.ProcessEnv): PartialSettings {
  // A blank variable counts as one that isn't set, so its fallback applies.
  const text = (name: string) => environment[name]?.trim() || undefined;
  // Text such as "-1", "80.5" or "abc" throws here, so a typing error stops the start instead of
  // quietly giving the default.
  const number = (name: string, fallback: number) => {
    const value = Number(text(name) ?? fallback);
    if (Number.isInteger(value) && value >= 0) return value;
    throw new Error(`${name} must be a whole number, not "${text(name)}".`);
  };
  const { host, ports, projectId, importDelayMs } = defaults;
  // `openConsole` needs exactly "on", while demo data and the log stay on unless the text is
  // "off". An app port of 0 means none.
  return {
    host: text('TAVO_HOST') ?? host,
    openConsole: text('TAVO_OPEN_CONSOLE') === 'on',
    ports: {
      firestore: number('TAVO_FIRESTORE_PORT', ports.firestore),
      auth: number('TAVO_AUTH_PORT', ports.auth),
      storage: number('TAVO_STORAGE_PORT', ports.storage),
      functions: number('TAVO_FUNCTIONS_PORT', ports.functions),
      console: number('TAVO_CONSOLE_PORT', ports.console),
    },
    dataFolder: resolve(text('TAVO_DATA_FOLDER') ?? '.data'),
    projectId: text('TAVO_PROJECT_ID') ?? projectId,
    importDelayMs: number('TAVO_IMPORT_DELAY_MS', importDelayMs),
    importAllow: (text('IMPORT_ALLOW') ?? '').split(/[\s,]+/).filter(Boolean),
    appPort: number('TAVO_APP_PORT', 0) || undefined,
    demoData: text('TAVO_DEMO_DATA') !== 'off',
    logRequests: text('TAVO_LOG') !== 'off',
  };
}
