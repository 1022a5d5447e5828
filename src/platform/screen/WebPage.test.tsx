import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import {
  createOnShouldStartLoadWithRequest,
  defaultOriginWhitelist,
} from 'react-native-webview/lib/WebViewShared';

import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

test.each([
  ['https://soup.example', true],
  ['about:blank', true],
  ['tel:123', false],
  ['market://details?id=x', false],
  ['tavorecipes://settings', false],
])('%s opens in the page or nowhere', (url, opens) => {
  const { canOpenURL } = jest.mocked(require('react-native').Linking);
  canOpenURL.mockClear().mockResolvedValue(true);
  const events = { onChange() {}, onLoadError() {}, onHttpError() {} };
  render(
    <WebPage
      {...events}
      url="about:blank"
      script=""
      mayOpen={() => true}
      renderError={() => <View />}
    />,
  );

  // The library's own gate, with what the page has given it.
  const { originWhitelist = defaultOriginWhitelist, onShouldStartLoadWithRequest } =
    screen.UNSAFE_getByType(WebView).props;
  const load = jest.fn();
  createOnShouldStartLoadWithRequest(
    load,
    originWhitelist,
    onShouldStartLoadWithRequest,
  )({ nativeEvent: { url } } as never);
  expect(load.mock.lastCall[0]).toBe(opens);
  expect(canOpenURL).not.toHaveBeenCalled();
});
