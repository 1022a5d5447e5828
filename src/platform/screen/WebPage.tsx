import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';

import { settings } from '../settings';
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

/**
 * The phone refuses pages that come unencrypted, except those of the local back end. Most that old links
 * lead to come encrypted as well.
 */
const encrypted = (url: string) => (settings.useEmulators ? url : url.replace(/^http:/i, 'https:'));

const ENCRYPT_LINKS = `document.addEventListener('click', function (event) {
  var link = event.target.closest && event.target.closest('a[href^="http:"]');
  if (link) link.protocol = 'https:';
}, true);`;
const withEncryptedLinks = (script: string) =>
  settings.useEmulators ? script : ENCRYPT_LINKS + script;

/** A page that is ended again within this time is too much for the phone. */
const SOON_MS = 60_000;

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
  const [views, setViews] = useState(0);
  const endedAt = useRef(0);
  const [givenUp, setGivenUp] = useState<string>();
  // Another page has been asked for.
  if (givenUp !== undefined && givenUp !== url) setGivenUp(undefined);

  /** Short of memory, a phone ends a page and leaves its view blank. */
  function bringBack(reopen: () => void) {
    const isSoon = Date.now() - endedAt.current < SOON_MS;
    endedAt.current = Date.now();
    if (!isSoon) return reopen();
    setGivenUp(url);
    onChange({ url, canGoBack: false, canGoForward: false });
  }

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => (givenUp === url ? setGivenUp(undefined) : view.current?.reload()),
  }));

  if (givenUp === url) return renderError(undefined);
  return (
    <WebView
      key={views}
      ref={view}
      source={{ uri: encrypted(url) }}
      injectedJavaScript={withEncryptedLinks(script)}
      // An iPhone runs the script only where somebody listens to it.
      onMessage={() => {}}
      onNavigationStateChange={onChange}
      onError={({ nativeEvent }) => onLoadError(nativeEvent.description)}
      onHttpError={({ nativeEvent }) => onHttpError(nativeEvent.statusCode)}
      // An iPhone still knows the way back. Android can't use the view again.
      onContentProcessDidTerminate={() => bringBack(() => view.current?.reload())}
      onRenderProcessGone={() => bringBack(() => setViews(views + 1))}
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
      // Without it an iPhone ends a scroll where the finger leaves the page. Android takes the number only.
      decelerationRate={0.998}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction
      setSupportMultipleWindows={false}
    />
  );
}
