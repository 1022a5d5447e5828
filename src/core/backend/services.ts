import { type FirebaseApp, initializeApp } from 'firebase/app';
import { type Auth, connectAuthEmulator } from 'firebase/auth';
import {
  connectFirestoreEmulator,
  type Firestore,
  initializeFirestore,
  memoryLocalCache,
  memoryLruGarbageCollector,
  terminate,
} from 'firebase/firestore';
import {
  connectFunctionsEmulator,
  type Functions,
  getFunctions,
  httpsCallable,
} from 'firebase/functions';
import { withTimeLimit } from '#/core/async/timeLimit';
import { getCurrentBucket } from '#/core/environment';
import { openAuth } from '#/platform/services/authSession';
import { openRemoteConfig } from '#/platform/services/remoteConfigSdk';
import { settings } from '#/platform/settings';
import {
  hostedRemoteConfig,
  localRemoteConfig,
  type RemoteConfigService,
} from './remoteConfigService';

type Connected = {
  app: FirebaseApp;
  auth: Auth;
  firestore: Firestore;
  functions: Functions;
  /** Address of the local back end's functions; undefined for hosted services. */
  localFunctions: string | undefined;
  localHost: string | undefined;
};

let connected: Connected | undefined;
let remoteConfig: RemoteConfigService | undefined;

/** Connects the app to its back end. A second call changes nothing. */
export function initializeFirebase(useEmulators: boolean, host: string): void {
  connected ??= connect(useEmulators ? host : undefined);
}

/** Connects the back end that this build was made for. */
export function environmentSelectFirebase(): void {
  initializeFirebase(settings.useEmulators, settings.emulatorHost);
}

function connect(localHost: string | undefined): Connected {
  const app = initializeApp(
    localHost === undefined
      ? settings.firebase
      : { projectId: 'demo-tavo', apiKey: 'local', storageBucket: getCurrentBucket() },
  );
  const services = {
    app,
    auth: openAuth(app),
    firestore: openStore(app, localHost),
    functions: getFunctions(app),
    localFunctions: undefined,
    localHost,
  };
  if (localHost === undefined) return services;
  const { ports } = settings;
  connectAuthEmulator(services.auth, `http://${localHost}:${ports.auth}`, {
    disableWarnings: true,
  });
  connectFunctionsEmulator(services.functions, localHost, ports.functions);
  return { ...services, localFunctions: `http://${localHost}:${ports.functions}` };
}

function openStore(app: FirebaseApp, localHost: string | undefined): Firestore {
  const store = initializeFirestore(app, {
    // Streaming answers don't arrive on every phone and behind every proxy.
    experimentalForceLongPolling: true,
    ignoreUndefinedProperties: true,
    // What was read once can be read again without a connection.
    localCache: memoryLocalCache({ garbageCollector: memoryLruGarbageCollector() }),
  });
  if (localHost) connectFirestoreEmulator(store, localHost, settings.ports.firestore);
  return store;
}

let owner: string | null = null;

/** What the document store remembers of one person is never shown to the next. */
export function handStoreTo(uid: string | null): void {
  const before = owner;
  owner = uid;
  if (!connected || !before || before === uid) return;
  void terminate(connected.firestore);
  connected.firestore = openStore(connected.app, connected.localHost);
}

function service<Name extends keyof Connected>(name: Name): Connected[Name] {
  if (!connected) throw new Error('Firebase is not initialized.');
  return connected[name];
}

/** The SDK's services; each throws until the back end is connected. */
export const FirebaseServices = {
  get app() {
    return service('app');
  },
  get auth() {
    return service('auth');
  },
  get firestore() {
    return service('firestore');
  },
  get functions() {
    return service('functions');
  },
  /** Where the local back end runs; undefined for hosted services. */
  get localHost() {
    return service('localHost');
  },
  /** Undefined before `ensureNativeFirebaseAppForRemoteConfig`. */
  get remoteConfig() {
    return remoteConfig;
  },
};

export async function ensureNativeFirebaseAppForRemoteConfig(): Promise<void> {
  const local = service('localFunctions');
  remoteConfig ??= local
    ? localRemoteConfig(`${local}/config`)
    : hostedRemoteConfig(await openRemoteConfig());
}

/** Where the app's own HTTP back end answers; empty while that isn't known. */
export function getAPIBaseURL(): string {
  if (!connected) return '';
  return connected.localFunctions ? `${connected.localFunctions}/api` : settings.apiBaseUrl;
}

/** A second way to the same paths, for work that takes long; empty where there is none. */
export const getCloudFunctionsAPIBaseURL = (): string =>
  connected && !connected.localFunctions ? settings.functionsApiBaseUrl : '';

/** Where the document store takes single requests, and what the names of its documents begin with. */
export const getStoreUrl = () => {
  const { app, localHost } = FirebaseServices;
  return {
    address: localHost
      ? `http://${localHost}:${settings.ports.firestore}`
      : 'https://firestore.googleapis.com',
    root: `projects/${app.options.projectId}/databases/(default)/documents`,
  };
};

/** Where the search service answers; empty where there is none. */
export const getSearchServiceUrl = (): string =>
  connected?.localFunctions ?? settings.searchUrl.replace(/\/$/, '');

/** The SDK would wait for a minute and more where a connection leads nowhere. */
const ANSWER_LIMIT_MS = 20_000;

/** Calls a back-end function by name; null when it answers nothing. */
export async function callFunction<Result>(
  name: string,
  data: Record<string, unknown>,
  timeoutMs = ANSWER_LIMIT_MS,
): Promise<Result | null> {
  const call = httpsCallable<unknown, Result | null>(service('functions'), name);
  return (await withTimeLimit(call(data), timeoutMs)).data ?? null;
}

/**
 * Runs a call of the authentication service. Its failures begin with their code, for example
 * "[auth/user-not-found] …", by which the screens tell them apart.
 */
export async function callAuth<Result>(call: (auth: Auth) => Promise<Result>): Promise<Result> {
  try {
    return await withTimeLimit(call(service('auth')), ANSWER_LIMIT_MS);
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    if (!code?.startsWith('auth/') || !(error instanceof Error)) throw error;
    const description = message?.replace(/^Firebase: /, '').replace(` (${code}).`, '');
    throw Object.assign(new Error(`[${code}] ${description}`, { cause: error }), { code });
  }
}

/** Messages of the document store's refusals, which are no faults of the app. */
export const SENTRY_IGNORE_FIREBASE_PERMISSION_DENIED_PATTERNS: RegExp[] = [
  /Missing or insufficient permissions/i,
  /\[code=permission-denied\]/i,
];

type CrashEvent = { message?: string; exception?: { values?: { value?: string }[] } };

export function shouldDropSentryEventForFirebasePermissionDenied(
  event: CrashEvent,
  hint?: { originalException?: unknown },
): boolean {
  const original = hint?.originalException as { code?: unknown } | null | undefined;
  if (original?.code === 'permission-denied') return true;
  const messages = [event.message, ...(event.exception?.values ?? []).map(({ value }) => value)];
  return SENTRY_IGNORE_FIREBASE_PERMISSION_DENIED_PATTERNS.some((pattern) =>
    messages.some((message) => message && pattern.test(message)),
  );
}
