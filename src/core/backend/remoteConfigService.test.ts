import { startTestBackend } from '../../../backend/testing';
import { localRemoteConfig } from './remoteConfigService';

test('the local configuration names demo pages that load, and is not waited for without end', async () => {
  const backend = await startTestBackend();
  const config = localRemoteConfig(`${backend.urls.functions}/config`);
  await config.fetchAndActivate();
  const { fallback_urls: urls } = JSON.parse(config.getValue('onboarding_demo_recipe'));
  for (const source of ['instagram', 'tiktok', 'google', 'other']) {
    expect((await fetch(urls[source])).status).toBe(200);
  }

  const silent = localRemoteConfig(`${backend.urls.console}/samples/stays-in-processing`);
  await silent.setRemoteConfigSettings({ minimumFetchIntervalMillis: 0, fetchTimeMillis: 50 });
  await expect(silent.fetchAndActivate()).rejects.toBeDefined();
  await backend.close();
});
