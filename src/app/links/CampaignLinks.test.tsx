import { act, render } from '@testing-library/react-native';

import { isOnErrand } from '#/platform/device/appState';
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

test('no update restarts the app while the link of a campaign waits for its turn', () => {
  render(
    <DeeplinkProvider>
      <CampaignLinks>
        <Tabs />
      </CampaignLinks>
    </DeeplinkProvider>,
  );
  const [, onLink] = jest.mocked(attribution.start).mock.lastCall ?? [];
  const data = { deep_link_value: 'https://tavo.example/sharefolder?folderId=f1&token=t1' };
  act(() => onLink?.({ deepLinkStatus: 'FOUND', data }));
  expect(held.unhandledLinkingUrl).toMatch(/sharefolder\?folderId=f1&token=t1$/);
  expect(isOnErrand()).toBe(true);

  act(() => held.setUnhandledLinkingUrl(null));
  expect(isOnErrand()).toBe(false);
});
