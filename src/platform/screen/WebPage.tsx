import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { isPageAddress } from './webAddress';

export type WebPageControls = { goBack: () => void; goForward: () => void; reload: () => void };

export type WebPageProps = {
  ref?: Ref<WebPageControls>;
  url: string;
  /** Runs inside each page once it has loaded. */
  script: string;
  /** The page moved on, started or ended loading. */
  onChange: (page: { url: string; canGoBack: boolean; canGoForward: boolean }) => void;
  onLoadError: (description: string) => void;
  onHttpError: (status: number) => void;
  /** Asked before a page opens. Addresses of other schemes are refused unasked. */
  mayOpen: (url: string) => boolean;
  /** Takes the place of a page that couldn't be loaded, or that refuses to show inside another. */
  renderError: (description: string | undefined, isRefused?: boolean) => ReactElement;
};

/** Pages of the web inside the app, which leave nothing behind on the phone. */
export function WebPage({
  ref,
  url,
  script,
  onChange,
  onLoadError,
  onHttpError,
  mayOpen,
  renderError,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
  }));
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      injectedJavaScript={script}
      onNavigationStateChange={onChange}
      onError={({ nativeEvent }) => onLoadError(nativeEvent.description)}
      onHttpError={({ nativeEvent }) => onHttpError(nativeEvent.statusCode)}
      // What isn't on this list the view hands to the system, without asking.
      originWhitelist={['*']}
      // Pages within the page are not what the person opened.
      onShouldStartLoadWithRequest={({ url: next, isTopFrame }) =>
        isPageAddress(next) && (isTopFrame === false || mayOpen(next))
      }
      renderError={(_domain, _code, description) => renderError(description)}
      incognito
      cacheEnabled={false}
      sharedCookiesEnabled={false}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction
      setSupportMultipleWindows={false}
    />
  );
}
