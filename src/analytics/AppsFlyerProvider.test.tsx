import { render } from '@testing-library/react-native';
import {
  attribution,
  type InstallConversion,
  type ResolvedLink,
} from '#/platform/services/attribution';
import { AppsFlyerProvider } from './AppsFlyerProvider';
import { trackEvent } from './track';

jest.mock('#/platform/services/attribution', () => ({ attribution: { start: jest.fn() } }));
jest.mock('./track', () => ({ trackEvent: jest.fn() }));
jest.mock('#/core/appLinks', () => ({
  ...jest.requireActual('#/core/appLinks'),
  getAllowedDeepLinkSchemes: () => ['https:', 'http:', 'tavorecipes:'],
  getAllowedDeepLinkDomains: () => ['tavo.example', 'go.example'],
}));

const happened: string[] = [];

function start() {
  let onInstall: (conversion: InstallConversion) => void = () => {};
  let onLink: (link: ResolvedLink) => void = () => {};
  jest.mocked(attribution.start).mockImplementation((install, link) => {
    onInstall = install;
    onLink = link;
    return () => {};
  });
  render(
    <AppsFlyerProvider
      onLinkReported={(link) => happened.push(`reported ${link}`)}
      onLink={(link) => happened.push(`opened ${link}`)}
    >
      {null}
    </AppsFlyerProvider>,
  );
  return { onInstall, onLink };
}

beforeEach(() => {
  happened.length = 0;
  jest.clearAllMocks();
});

test.each([
  ['our own scheme', 'tavorecipes://recipes/1', true],
  ['our domain', 'https://tavo.example/s/recipes/1', true],
  ['a sub-domain of ours', 'https://WWW.Go.example/x', true],
  ['a domain that only ends like ours', 'https://eviltavo.example/x', false],
  ['our domain as the user name', 'https://tavo.example@evil.example/', false],
  ['another scheme', 'javascript:alert(1)', false],
  ['no address at all', 'recipes', false],
  ['an endless address', `https://tavo.example/${'x'.repeat(2028)}`, false],
])('a campaign that leads to %s', (_, link, opens) => {
  const { onLink } = start();
  onLink({ deepLinkStatus: 'FOUND', data: { deep_link_value: link, campaign: 'spring' } });
  expect(happened).toEqual(opens ? [`reported ${link}`, `opened ${link}`] : []);
  expect(trackEvent).toHaveBeenCalledTimes(opens ? 1 : 0);
});

test('a campaign opens an invitation with its token, and reports it without', () => {
  const { onLink } = start();
  const link = 'https://tavo.example/sharefolder?token=t1&folderId=f1';
  onLink({ deepLinkStatus: 'FOUND', data: { deep_link_value: link } });
  expect(happened).toContain(`opened ${link}`);
  expect(jest.mocked(trackEvent).mock.lastCall?.[1]).toMatchObject({
    deep_link_value: 'https://tavo.example/sharefolder?token=&folderId=f1',
  });
});

test('a new install is reported once, with where it came from', () => {
  const { onInstall } = start();
  onInstall({ status: 'failure', data: { is_first_launch: 'true' } });
  onInstall({ status: 'success', data: { is_first_launch: 'false' } });
  onInstall({ status: 'success', data: { is_first_launch: 'true', media_source: 'videos' } });
  onInstall({ status: 'success', data: { is_first_launch: 'true' } });
  expect(jest.mocked(trackEvent).mock.calls).toEqual([
    [
      'app_install_attributed',
      { is_first_launch: true, media_source: 'videos', campaign: null, attribution_type: 'paid' },
    ],
  ]);
});
