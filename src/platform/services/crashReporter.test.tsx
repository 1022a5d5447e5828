import { addBreadcrumb, flush, getClient } from '@sentry/react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { crashReporter } from './crashReporter';

jest.mock('../settings', () => ({ settings: { sentryDsn: 'https://key@faults.example/1' } }));

test('what goes out with a fault names nobody, and no address that opens a private photo', async () => {
  const sent = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{}'));
  crashReporter.start({
    environment: 'production',
    ignoreErrors: [],
    shouldDropEvent: () => false,
    shouldSendLog: () => true,
  });
  const Root = crashReporter.wrapRoot(() => null);
  await render(<Root />);
  const button = {
    elementType: { displayName: 'Button' },
    memoizedProps: { accessibilityLabel: 'Anna' },
  };
  // The third in a row is told by itself too.
  for (let i = 0; i < 3; i++) fireEvent(screen.root, 'touchStart', { _targetInst: button });
  const url = 'https://files.example/o/photo.jpg';
  addBreadcrumb({ category: 'xhr', data: { url: `${url}?alt=media&token=t1` } });

  crashReporter.captureError(new Error('Broken'));
  await flush();

  const [, , event = ''] = String(sent.mock.calls[0]?.[1]?.body).split('\n');
  const touch = { message: 'Touched Button', data: { path: [{ name: 'Button' }] } };
  expect(JSON.parse(event).breadcrumbs).toMatchObject([
    ...[touch, touch, touch, touch],
    { data: { url } },
  ]);
  expect(event).not.toMatch(/Anna|token=/);
  // An iPhone's own half notes each photo that it loads.
  expect(getClient()?.getOptions()).toMatchObject({ enableNetworkBreadcrumbs: false });
});
