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
  onboarding_demo_recipe: JSON.stringify({
    recipe_id: 'demo-recipe',
    web_recipe_id: 'demo-web-recipe',
    fallback_urls: { instagram: '', tiktok: '', google: '', other: '' },
  }),
  analytics_config: JSON.stringify({ posthog_enabled: true }),
  onboarding_variant: 'A',
};
