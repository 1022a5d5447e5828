import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { WebView } from 'react-native-webview';
import PhoneView, { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';
import {
  createOnShouldStartLoadWithRequest,
  defaultOriginWhitelist,
} from 'react-native-webview/lib/WebViewShared';

import { WebPage, type WebPageControls } from './WebPage';

jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({}));
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({
  __esModule: true,
  default: class PhoneView extends jest.requireActual('react').Component {
    render = () => null;
  },
  Commands: { reload: jest.fn() },
}));
jest.mock('react-native-webview', () => ({
  WebView: jest.requireActual('react-native-webview/lib/WebView.ios').default,
}));

const controls = createRef<WebPageControls>();
const onChange = jest.fn();
const page = (url: string) => (
  <WebPage
    ref={controls}
    url={url}
    script="ran.push(true)"
    onChange={onChange}
    onLoadError={() => {}}
    onHttpError={() => {}}
    mayOpen={() => true}
    renderError={() => <Text>No page</Text>}
  />
);

/** What the phone's own view has been given. */
const phoneView = () => screen.UNSAFE_getByType(PhoneView);

test.each([
  ['https://soup.example', true],
  ['about:blank', true],
  ['tel:123', false],
  ['market://details?id=x', false],
  ['tavorecipes://settings', false],
])('%s opens in the page or nowhere', (url, opens) => {
  const { canOpenURL } = jest.mocked(require('react-native').Linking);
  canOpenURL.mockClear().mockResolvedValue(true);
  render(page('about:blank'));

  // The library's own gate, with what the page has given it.
  const { originWhitelist = defaultOriginWhitelist, onShouldStartLoadWithRequest } =
    screen.UNSAFE_getByType(WebView).props;
  const load = jest.fn();
  const ask = createOnShouldStartLoadWithRequest(
    load,
    originWhitelist,
    onShouldStartLoadWithRequest,
  );
  ask({ nativeEvent: { url, lockIdentifier: 1 } } as never);
  expect(load.mock.lastCall[0]).toBe(opens);
  expect(canOpenURL).not.toHaveBeenCalled();
});

test.each([
  ['http://soup.example/lentils?a=http:', 'https://soup.example/lentils?a=http:'],
  ['https://soup.example/', 'https://soup.example/'],
])('%s opens encrypted, typed or pressed', (address, opened) => {
  render(page(address));
  expect(phoneView().props).toMatchObject({ newSource: { uri: opened }, messagingEnabled: true });

  const ran: boolean[] = [];
  const link = new URL(address);
  const press = jest.fn();
  const document = {
    addEventListener: (_: string, listener: () => void) => press.mockImplementation(listener),
  };
  new Function('document', 'ran', phoneView().props.injectedJavaScript)(document, ran);
  press({ target: { closest: () => (link.protocol === 'http:' ? link : null) } });
  press({ target: document });
  expect(link.href).toBe(opened);
  expect(ran).toEqual([true]);
});

test.each([
  ['onContentProcessDidTerminate', 'An iPhone loads it again, and still knows the way back', 1],
  ['onRenderProcessGone', 'Android gets another view', 0],
] as const)('a page ended by %s comes back. %s', (ending, _, reloads) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1e12);
  const end = () => act(() => phoneView().props[ending]({ nativeEvent: {} }));
  const address = () => phoneView().props.newSource.uri;
  jest.mocked(Commands.reload).mockClear();
  render(page('https://soup.example/'));
  screen.rerender(page('https://soup.example/lentils'));
  const first = phoneView().instance;
  end();
  expect(Commands.reload).toHaveBeenCalledTimes(reloads);
  expect(phoneView().instance === first).toBe(reloads === 1);
  expect(address()).toBe('https://soup.example/lentils');

  now.mockReturnValue(1e12 + 600_000);
  end();
  expect(address()).toBe('https://soup.example/lentils');
});

test('a page that is ended again at once says so, until it or another is asked for', () => {
  const end = () => act(() => phoneView().props.onRenderProcessGone?.({ nativeEvent: {} }));
  render(page('https://soup.example/'));
  end();
  end();
  screen.getByText('No page');
  expect(onChange).toHaveBeenLastCalledWith(
    expect.objectContaining({ canGoBack: false, canGoForward: false }),
  );

  act(() => controls.current?.reload());
  end();
  screen.getByText('No page');
  screen.rerender(page('https://bread.example/'));
  screen.rerender(page('https://soup.example/'));
  expect(phoneView().props.newSource.uri).toBe('https://soup.example/');
});
