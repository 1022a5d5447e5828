/** The app's own defaults. The search flags have none: the app then decides by itself. */
const defaults: Record<string, string> = {
  email_dns_validation: JSON.stringify({ enabled: false }),
  email_whitelist: JSON.stringify({
    domains: ['example.com', 'example.org', 'example.net', 'tavo.test', 'mail.test', 'qa.test'],
    prefixes: ['tester', 'test.user', 'qa.user', 'testaccount', '123'],
  }),
  min_required_version_ios: '1.2.0',
  min_required_version_android: '1.2.0',
  min_required_build_ios: '1',
  min_required_build_android: '1',
  onboarding_demo_recipe: JSON.stringify({
    recipe_id: 'demo-recipe',
    web_recipe_id: 'demo-web-recipe',
    fallback_urls: { instagram: '', tiktok: '', google: '', other: '' },
  }),
  analytics_config: JSON.stringify({ posthog_enabled: true }),
  onboarding_variant: 'A',
};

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
