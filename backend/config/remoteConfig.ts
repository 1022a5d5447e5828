import { demoRecipeConfig, remoteConfigDefaults } from '#/core/remoteConfigDefaults';

/** Every text that the app knows. The search flags have no default: the app then decides by itself. */
export const configNames = [
  ...Object.keys(remoteConfigDefaults),
  'search_sql_enabled',
  'search_sql_recipes_enabled',
  'search_sql_creators_enabled',
  'search_disable_firestore_fallback',
];

export type RemoteConfig = ReturnType<typeof createRemoteConfig>;

/** Texts by name that change the app while it is in people's hands. */
export function createRemoteConfig() {
  const changed = new Map<string, string>();
  return {
    /** Some of them name pages of the console. */
    all: (consoleUrl: string): Record<string, string> => ({
      ...remoteConfigDefaults,
      onboarding_demo_recipe: demoRecipeConfig({
        instagram: `${consoleUrl}/samples/instagram/garlic-prawns`,
        tiktok: `${consoleUrl}/samples/tiktok/feta-pasta`,
        web: `${consoleUrl}/demo/lemon-chicken`,
      }),
      ...Object.fromEntries(changed),
    }),
    set: (name: string, text: string) => void changed.set(name, text),
    /** Back to the default; a name without one is gone. */
    unset: (name: string) => void changed.delete(name),
    clear: () => changed.clear(),
  };
}
