import * as Sentry from '@sentry/react-native';
import { Platform } from 'react-native';

import { crashReporter } from './crashReporter';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));
jest.mock('../settings', () => ({ settings: { sentryDsn: 'https://key@faults.example/1' } }));

function startedWith() {
  crashReporter.start({
    environment: 'production',
    ignoreErrors: [],
    shouldDropEvent: () => false,
    shouldSendLog: () => true,
  });
  return jest.mocked(Sentry.init).mock.lastCall?.[0] ?? {};
}

test('the steps before a fault name no address that opens a private photo', () => {
  const { beforeBreadcrumb, ...options } = startedWith();
  const request = { method: 'GET', url: 'https://files.example/o/photo.jpg?alt=media&token=t1' };
  expect(beforeBreadcrumb?.({ category: 'xhr', data: request })).toEqual({
    category: 'xhr',
    data: { method: 'GET', url: 'https://files.example/o/photo.jpg' },
  });
  expect(options).toMatchObject({ enableNetworkBreadcrumbs: false });
});

test('an Android phone makes no film of the screens, which could freeze the app', () => {
  expect(Object.keys(startedWith()).filter((name) => name.startsWith('replays'))).toEqual([]);
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(startedWith()).toMatchObject({ replaysOnErrorSampleRate: 0.1 });
});
