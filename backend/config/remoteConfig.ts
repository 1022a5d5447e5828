import { remoteConfigDefaults } from '#/core/remoteConfigDefaults';

/** The app's own defaults. The search flags have none: the app then decides by itself. */
const defaults: Record<string, string> = remoteConfigDefaults;

/** Every text that the app knows. */
export const configNames = [
  ...Object.keys(defaults),
  'search_sql_enabled',
  'search_sql_recipes_enabled',
  'search_sql_creators_enabled',
  'search_disable_firestore_fallback',
];

export type RemoteConfig = ReturnType<typeof createRemoteConfig>;

/** Texts by name that change the app while it is in people's hands. */
export function createRemoteConfig() {
  let texts = { ...defaults };
  return {
    all: () => texts,
    set(name: string, text: string) {
      texts = { ...texts, [name]: text };
    },
    /** Back to the default; a name without one is gone. */
    unset(name: string) {
      const { [name]: _, ...rest } = texts;
      const original = defaults[name];
      texts = original === undefined ? rest : { ...rest, [name]: original };
    },
    clear() {
      texts = { ...defaults };
    },
  };
}
