import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { settings } from '../settings';
import type { WebPageProps } from './WebPage';
import { isPageAddress } from './webAddress';

export type { WebPageControls, WebPageProps } from './WebPage';

/** A browser doesn't tell where a page of another site has led. */
const UNKNOWN = 'about:blank';

/**
 * Shows a page within the page. Sites may refuse that, and only pages of the app's own address can be
 * looked into: of the others no more is known than the address that was asked for.
 */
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
  const [problem, setProblem] = useState<'unreachable' | 'refused'>();
  const frame = useRef<HTMLIFrameElement>(null);
  const [firstUrl] = useState(url);
  const history = useRef({ pages: [url], at: 0 });
  const requested = useRef<string | undefined>(url);

  /** Loads a page of the history. */
  function open(at: number) {
    setProblem(undefined);
    history.current.at = at;
    requested.current = history.current.pages[at];
    // Another `src` would be a step of the browser's own way back, which goes on after the frame is gone.
    frame.current?.contentWindow?.location.replace(requested.current ?? UNKNOWN);
  }

  const reload = () => open(history.current.at);

  function add(page: string) {
    const { pages, at } = history.current;
    history.current = { pages: [...pages.slice(0, at + 1), page], at: at + 1 };
  }

  const follow = useEffectEvent((wanted: string) => {
    if (wanted === history.current.pages[history.current.at]) return;
    add(wanted);
    reload();
  });
  useEffect(() => follow(url), [url]);

  /** The sample pages of the local back end say which link was pressed. */
  const openLink = useEffectEvent(({ data, origin, source }: MessageEvent) => {
    if (origin !== settings.consoleUrl || source !== frame.current?.contentWindow) return;
    if (typeof data?.open !== 'string' || !isPageAddress(data.open) || !mayOpen(data.open)) return;
    add(data.open);
    reload();
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => openLink(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  useImperativeHandle(ref, () => ({
    goBack: () => open(history.current.at - 1),
    goForward: () => open(history.current.at + 1),
    reload,
  }));

  function onLoad() {
    const page = frame.current?.contentWindow;
    const address = page && addressOf(page);
    const shown = address ?? requested.current ?? UNKNOWN;
    requested.current = undefined;
    if (shown !== history.current.pages[history.current.at]) {
      if (!mayOpen(shown)) {
        reload();
        return;
      }
      add(shown);
    }
    if (address) run(script, page.document);
    const { pages, at } = history.current;
    onChange({ url: shown, canGoBack: at > 0, canGoForward: at < pages.length - 1 });
    if (address) reportStatus(page);
    else void lookForProblem(shown);
  }

  function reportStatus({ performance }: Window) {
    const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    if (visit && visit.responseStatus >= 400) onHttpError(visit.responseStatus);
  }

  /** A frame calls the browser's own error page loaded, so the site is asked once more. */
  async function lookForProblem(page: string) {
    if (page === UNKNOWN) return;
    const isShown = () => page === history.current.pages[history.current.at];
    try {
      await fetch(page, { method: 'HEAD', mode: 'no-cors' });
    } catch {
      if (!isShown()) return;
      setProblem('unreachable');
      onLoadError('');
      return;
    }
    if ((await refusesFrames(page)) && isShown()) setProblem('refused');
  }

  return (
    <>
      <iframe
        ref={frame}
        src={firstUrl}
        title={url}
        onLoad={onLoad}
        sandbox="allow-scripts allow-same-origin allow-forms"
        style={{ flex: 1, border: 0, display: problem ? 'none' : undefined }}
      />
      {problem && renderError(undefined, problem === 'refused')}
    </>
  );
}

/** Only the local back end can look at what the site has answered. */
async function refusesFrames(page: string): Promise<boolean> {
  if (!settings.useEmulators) return false;
  try {
    const answer = await fetch(`${settings.consoleUrl}/framing?url=${encodeURIComponent(page)}`);
    return (await answer.json()).mayBeFramed === false;
  } catch {
    return false;
  }
}

function addressOf(page: Window): string | null {
  try {
    return page.location.href;
  } catch {
    return null;
  }
}

function run(script: string, document: Document) {
  const element = document.createElement('script');
  element.textContent = script;
  document.head.append(element);
}
