import * as Sentry from '@sentry/react-native';

import { crashReporter } from './crashReporter';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));
jest.mock('../settings', () => ({ settings: { sentryDsn: 'https://key@faults.example/1' } }));

test('the steps before a fault name no address that opens a private photo', () => {
  crashReporter.start({
    environment: 'production',
    ignoreErrors: [],
    shouldDropEvent: () => false,
    shouldSendLog: () => true,
  });
  const { beforeBreadcrumb, ...options } = jest.mocked(Sentry.init).mock.lastCall?.[0] ?? {};
  const request = { method: 'GET', url: 'https://files.example/o/photo.jpg?alt=media&token=t1' };
  expect(beforeBreadcrumb?.({ category: 'xhr', data: request })).toEqual({
    category: 'xhr',
    data: { method: 'GET', url: 'https://files.example/o/photo.jpg' },
  });
  expect(options).toMatchObject({ enableNetworkBreadcrumbs: false });
});
