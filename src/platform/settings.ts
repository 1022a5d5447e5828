import Constants from 'expo-constants';
import { pageHost } from './screen/pageAddress';

type Ports = {
  firestore: number;
  auth: number;
  storage: number;
  functions: number;
  console: number;
};

/** What a page or a test that starts the app may say about the local back end beside it. */
type LocalBackend = { emulatorHost?: string; ports?: Ports };

const extra = (Constants.expoConfig?.extra ?? {}) as Record<string, unknown>;
const text = (name: string) => (typeof extra[name] === 'string' ? (extra[name] as string) : '');
const firebase = (extra.firebase ?? {}) as Record<string, string | undefined>;
const operator = (extra.operator ?? {}) as Record<string, string | undefined>;

function localBackend(): LocalBackend | undefined {
  return (globalThis as { __TAVO_SETTINGS__?: LocalBackend }).__TAVO_SETTINGS__;
}

const usualPorts: Ports = {
  firestore: 8080,
  auth: 9099,
  storage: 9199,
  functions: 5001,
  console: 4000,
};

/** The settings of this build, from `app.config.js`. What is missing is an empty text. */
export const settings = {
  profile: (text('profile') || 'production') as 'development' | 'staging' | 'production',

  /** The app talks to the local back end instead of the hosted services. */
  get useEmulators(): boolean {
    return text('USE_FIREBASE_EMULATORS') === 'true' || localBackend() !== undefined;
  },
  get emulatorHost(): string {
    return localBackend()?.emulatorHost || text('FIREBASE_EMULATOR_HOST') || pageHost();
  },
  get ports(): Ports {
    return localBackend()?.ports ?? { ...usualPorts, ...(extra.localPorts as Partial<Ports>) };
  },
  get consoleUrl(): string {
    return `http://${settings.emulatorHost}:${settings.ports.console}`;
  },

  firebase: {
    apiKey: firebase.apiKey ?? '',
    appId: firebase.appId ?? '',
    projectId: firebase.projectId ?? '',
    storageBucket: firebase.storageBucket ?? '',
    messagingSenderId: firebase.messagingSenderId ?? '',
  },
  apiBaseUrl: text('apiBaseUrl'),
  functionsApiBaseUrl: text('functionsApiBaseUrl'),
  searchUrl: text('SEARCH_SERVICE_URL'),
  /** By the keys of the remote configuration, which goes before them. */
  searchSwitches: {
    search_sql_enabled: text('SEARCH_SQL_ENABLED'),
    search_sql_recipes_enabled: text('SEARCH_SQL_RECIPES_ENABLED'),
    search_sql_creators_enabled: text('SEARCH_SQL_CREATORS_ENABLED'),
    search_disable_firestore_fallback: text('SEARCH_DISABLE_FIRESTORE_FALLBACK'),
  },
  /** The web site with the help pages and the cookie notice. */
  webSiteUrl: text('webSiteUrl'),
  /** Who publishes the app, as its legal documents say. */
  operator: {
    name: operator.name || 'Example Kitchen Ltd',
    address: operator.address || '1 Example Street, Exampletown, Exampleland',
    mail: operator.mail || 'legal@tavo.example',
    /** The country, or the state of it, whose law applies. */
    law: operator.law || 'Exampleland',
    euRepresentative:
      operator.euRepresentative || 'Example Representative EU, 2 Example Square, eu@tavo.example',
    ukRepresentative:
      operator.ukRepresentative || 'Example Representative UK, 3 Example Road, uk@tavo.example',
  },
  /** Where the in-app browser searches the web. */
  searchEngineHost: text('searchEngineHost') || 'www.google.com',

  environment: text('profile') || 'production',
  sentryDsn: text('SENTRY_DSN'),
  googleWebClientId: text('googleWebClientIdAndroid'),
  googleIosClientId: text('googleIosClientId') || undefined,
  posthogProjectKey: text('posthogProjectKey'),
  posthogHost: text('posthogHost'),
  cdpApiKey: text('cdpApiKey'),
  siteId: text('siteId'),
  appsFlyerDevKey: text('appsFlyerDevKey'),
  appsFlyerAppId: text('appsFlyerAppId'),
  intercomAppId: text('intercomAppId'),
  intercomAndroidApiKey: text('intercomAndroidApiKey'),
};
