/*
 * Drives a web page from the address it keeps: `url` goes down to the page, and each page change
 * comes back through `follow`, which trusts it, sends it to the recipe check or blocks it. Typed
 * text enters through `submit`, and `mayOpen` decides on a page before it opens. `lastSeen` ties
 * them together: while it holds an address, another report of that page starts no new check, so
 * `reload` and `submit` clear it before a page that needs a fresh verdict.
 */
import { useRef, useState } from 'react';

import type { BrowserViewerParams } from '#/app/routes';
import { showSimpleErrorModal } from '#/core/errorModal';
import { useTranslation } from '#/i18n';
import type { WebPageControls, WebPageProps } from '#/platform/screen/WebPage';

import { defaultStartPage, isSamePage, normalizeURL } from './address';
import { checkIfURLIsAllowed, containsBlockedSearchTerms } from './safeBrowsing';
import { useRecipeCheck } from './useRecipeCheck';

type Page = Parameters<WebPageProps['onChange']>[0];
type BlockedReason = 'body' | 'bodyInappropriateTerms' | 'bodyAppStoreViolation';

/** Which page shows, whether it may, and whether it holds a recipe. */
export function useBrowser({
  url: firstUrl,
  shouldAutoValidateFirstUrl = false,
  isReadOnly = false,
}: BrowserViewerParams) {
  const { t } = useTranslation();
  const controls = useRef<WebPageControls>(null);
  const [url, setUrl] = useState(firstUrl ?? defaultStartPage());
  const [steps, setSteps] = useState({ canGoBack: false, canGoForward: false });
  const [isBlocked, setIsBlocked] = useState(false);
  const lastSeen = useRef<string | null>(null);
  // Holds for one page: `follow` clears it at the first page it handles, so a link from there gets
  // the usual checks.
  const isNextPageTrusted = useRef(shouldAutoValidateFirstUrl);
  const recipe = useRecipeCheck(shouldAutoValidateFirstUrl);

  const sayBlocked = (reason: BlockedReason) =>
    showSimpleErrorModal({
      title: t('GlobalErrorModalText.BrowserContentBlocked.title'),
      message: t(`GlobalErrorModalText.BrowserContentBlocked.${reason}`),
    });

  // `isBlocked` outlives the way back to the start page, because `follow` leaves it alone; an
  // accepted address in `submit` takes it away.
  function block(reason: BlockedReason) {
    setIsBlocked(true);
    recipe.settle(false);
    setUrl(defaultStartPage());
    sayBlocked(reason);
  }

  function fail(error: string) {
    recipe.settle(false);
    showSimpleErrorModal({
      title: t('GlobalErrorModalText.BrowserError.title'),
      message: t('GlobalErrorModalText.BrowserError.bodyWithDescription', { error }),
    });
  }

  function reload() {
    // It counts as a new page and is checked again.
    lastSeen.current = null;
    controls.current?.reload();
  }

  function follow({ url: next, canGoBack, canGoForward }: Page) {
    setSteps({ canGoBack, canGoForward });
    // Only the steps are news here: without this return a repeated report would abort the running
    // check and start it again.
    if (isSamePage(next, lastSeen.current)) return;
    lastSeen.current = next;
    setUrl(next);
    if (isNextPageTrusted.current) {
      isNextPageTrusted.current = false;
      recipe.settle(true);
    } else if (checkIfURLIsAllowed(next)) void recipe.check(next);
    else block('body');
  }

  /** Takes what was typed into the address field. */
  function submit(typed: string) {
    const text = typed.trim();
    // The field was only looked at.
    if (isReadOnly || (text === url && !isBlocked)) return;
    if (!text) {
      showSimpleErrorModal({
        title: t('GlobalErrorModalText.BrowserInvalidUrl.title'),
        message: t('GlobalErrorModalText.BrowserInvalidUrl.body'),
      });
      return;
    }
    // Asked about the words as typed, before `normalizeURL` turns them into an address.
    if (containsBlockedSearchTerms(text)) return block('bodyInappropriateTerms');
    const next = normalizeURL(text);
    if (!checkIfURLIsAllowed(next)) return block('bodyAppStoreViolation');
    setIsBlocked(false);
    // `isBlocked` still has this render's value in spite of the line above. Setting the same `url`
    // would change nothing, hence the reload.
    if (next === url && !isBlocked) return reload();
    // Also the page from before a block, or another spelling of this one, needs a new verdict.
    lastSeen.current = null;
    recipe.settle(false);
    setUrl(next);
  }

  function mayOpen(next: string): boolean {
    if (next.startsWith('about:')) return true;
    // Refused without a message, while a forbidden address below is told of; neither touches
    // `url`, unlike `block`.
    if (isReadOnly && firstUrl && !isSamePage(next, firstUrl)) return false;
    if (checkIfURLIsAllowed(next)) return true;
    sayBlocked('body');
    return false;
  }

  return {
    url,
    isBlocked,
    isRecipePage: recipe.isRecipePage,
    isValidating: recipe.isValidating,
    ...steps,
    goBack: () => controls.current?.goBack(),
    goForward: () => controls.current?.goForward(),
    reload,
    submit,
    page: {
      ref: controls,
      url,
      mayOpen,
      onChange: follow,
      onLoadError: (description: string) =>
        fail(description || t('GlobalErrorModalText.BrowserError.loadFailed')),
      onHttpError: (status: number) => {
        // A 404 just takes the verdict away, a 503 also shows an error.
        if (status >= 500) {
          fail(t('GlobalErrorModalText.BrowserError.serverError', { status }));
        } else recipe.settle(false);
      },
    },
  };
}
