/*
 * Mounts the campaign provider inside the link holder and hands it one found link, as the
 * attribution service would. The link must then show up both in the context that the tabs read and
 * in the storage that outlives the app.
 */
import { act, render } from '@testing-library/react-native';

import { consumePendingDeepLink } from '#/features/accounts';
import { attribution } from '#/platform/services/attribution';

import { CampaignLinks } from './CampaignLinks';
import { DeeplinkProvider } from './DeeplinkProvider';
import { type Deeplink, useDeeplink } from './useDeeplink';

jest.mock('#/platform/services/attribution', () => ({ attribution: { start: jest.fn() } }));
jest.mock('#/platform/device/links', () => ({ ownUrl: (path: string) => `tavorecipes://${path}` }));
jest.mock('#/analytics/track', () => ({ trackEvent: jest.fn() }));

let held: Deeplink;
function Tabs() {
  held = useDeeplink();
  return null;
}

test('the link of a campaign waits for its turn, also over a restart', async () => {
  render(
    <DeeplinkProvider>
      <CampaignLinks>
        <Tabs />
      </CampaignLinks>
    </DeeplinkProvider>,
  );
  // The second argument of `start` is the callback that reports campaign links, so the test can
  // call it by hand.
  const [, onLink] = jest.mocked(attribution.start).mock.lastCall ?? [];
  const data = { deep_link_value: 'https://tavo.example/sharefolder?folderId=f1&token=t1' };
  act(() => onLink?.({ deepLinkStatus: 'FOUND', data }));
  expect(held.unhandledLinkingUrl).toMatch(/sharefolder\?folderId=f1&token=t1$/);
  expect(await consumePendingDeepLink()).toBe(held.unhandledLinkingUrl);
});
