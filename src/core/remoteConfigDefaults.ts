/** People see these before they have an account, so anybody may read them. */
export const DEMO_RECIPE_IDS = { recipe_id: 'demo-recipe', web_recipe_id: 'demo-web-recipe' };

/** The onboarding's two recipes, and the pages that are imported when those can't be read. */
export const demoRecipeConfig = (pages: Record<'instagram' | 'tiktok' | 'web', string>) =>
  JSON.stringify({
    ...DEMO_RECIPE_IDS,
    fallback_urls: {
      instagram: pages.instagram,
      tiktok: pages.tiktok,
      google: pages.web,
      other: pages.web,
    },
  });

/** What holds until the back end says otherwise; structured values are JSON. */
export const remoteConfigDefaults = {
  email_dns_validation: JSON.stringify({ enabled: false }),
  email_whitelist: JSON.stringify({
    domains: ['example.com', 'example.org', 'example.net', 'tavo.test', 'mail.test', 'qa.test'],
    prefixes: ['tester', 'test.user', 'qa.user', 'testaccount', '123'],
  }),
  min_required_version_ios: '1.2.0',
  min_required_version_android: '1.2.0',
  min_required_build_ios: '1',
  min_required_build_android: '1',
  onboarding_demo_recipe: demoRecipeConfig({
    instagram: 'https://tavo.example/demo/instagram',
    tiktok: 'https://tavo.example/demo/tiktok',
    web: 'https://tavo.example/demo/recipe',
  }),
  analytics_config: JSON.stringify({ posthog_enabled: true }),
  onboarding_variant: 'A',
};
