/*
 * Drives `useLoadMore` with short scripts, against a server whose requests are answered or refused
 * by hand, so that each race runs in a chosen order. `open` renders the hook and maps the words of
 * a script to steps, `play` awaits these one after another, and `shown` and `asked` sum up the
 * outcome in two short texts for the tables. In the first table the first page is a request like
 * the others; in the second it comes from a listener.
 */
import { act, renderHook } from '@testing-library/react-native';

import { heldAnswers } from '#/testing/answers';

import type { Page } from './pagedList';
import { useLoadMore } from './useLoadMore';

type Letters = Page<string, string>;

/** "ab+" is a page with two letters, after which more may follow. */
function page(text: string): Letters {
  // "ab+" gives the items a and b, the cursor "b" and `hasMore` true; "cd" ends the list. The
  // cursor is the last letter, so the requests can be read off as letters.
  const datas = [...text.replace('+', '')];
  return { datas, cursor: datas.at(-1) ?? null, hasMore: text.endsWith('+') };
}

function open(isLive: boolean) {
  const server = heldAnswers<Letters>();
  const listeners = new Set<{ onPage: (page: Letters) => void; onError: (e: Error) => void }>();
  const { result, rerender, unmount } = renderHook(
    (owner: string | null) =>
      useLoadMore<{ owner: string }, string, string>(owner ? { owner } : null, server.ask, {
        // Letters have no `uid`, so each is its own key; that is why "aab+" shows a single a.
        keyOf: (letter) => letter,
        followFirstPage: isLive
          ? (_, onPage, onError) => {
              const listener = { onPage, onError };
              // Holds the listeners that still run: its size tells whether one was stopped before
              // the next began.
              listeners.add(listener);
              return () => listeners.delete(listener);
            }
          : undefined,
      }),
    { initialProps: 'anna' },
  );
  const steps: Record<string, (first: string, second: string) => unknown> = {
    // Requests are numbered from 0 in the order of asking, whichever page they are for.
    answer: (index, text) => server.answer(Number(index), page(text)),
    refuse: (index) => server.refuse(Number(index)),
    // `void` keeps the promise from `act`, which would otherwise wait for an answer that only a
    // later step gives.
    more: () => act(() => void result.current.loadMore()),
    refresh: () => act(() => void result.current.refresh()),
    initialize: () => act(() => void result.current.initialize()),
    remove: (letter) => act(() => result.current.change((all) => all.filter((l) => l !== letter))),
    // A bare "owner" leaves the name empty, and so passes null as the source.
    owner: (name) => rerender(name || null),
    // Takes the oldest listener left, so after "cut" a page reaches the new one only if the failed
    // one is gone.
    live: (text) => act(() => [...listeners][0]?.onPage(page(text))),
    cut: () => act(() => [...listeners][0]?.onError(new Error('Cut'))),
  };
  return {
    listeners,
    unmount,
    async play(script: string) {
      for (const step of script.split(', ')) {
        const [name = '', first = '', second = ''] = step.split(' ');
        await steps[name]?.(first, second);
      }
    },
    shown() {
      const { datas, isLoading, isLoadingMore, error } = result.current;
      const marks = [isLoading && 'loading', isLoadingMore && 'more', error && 'failed'];
      return [datas.join(''), ...marks].filter(Boolean).join(' ');
    },
    // The second argument of a request is its cursor, null for a first page: "^bb" is a first
    // page, then two requests for what follows b.
    asked: () => server.ask.mock.calls.map(([, after]) => after ?? '^').join(''),
  };
}

// The last column has the cursor of each request, "^" for a first page.
test.each([
  ['pages follow each other', 'answer 0 ab+, more, answer 1 cd, more', 'abcd', '^b'],
  ['one page at a time', 'more, answer 0 ab+, more, more', 'ab more', '^b'],
  ['no item twice', 'answer 0 aab+, more, answer 1 bc', 'abc', '^b'],
  ['a failed page is told', 'answer 0 ab+, more, refuse 1', 'ab failed', '^b'],
  ['and asked for again', 'answer 0 ab+, more, refuse 1, more, answer 2 c', 'abc', '^bb'],
  ['so is a failed first page', 'refuse 0, more, answer 1 ab', 'ab', '^^'],
  ['the newest request wins', 'refresh, answer 1 new, answer 0 old', 'new', '^^'],
  ['an overtaken failure is nothing', 'refresh, refuse 0', 'loading', '^^'],
  [
    'a page from before a restart',
    'answer 0 a+, more, refresh, answer 2 x+, answer 1 b',
    'x',
    '^a^',
  ],
  ['a refresh keeps the items meanwhile', 'answer 0 ab, refresh', 'ab loading', '^^'],
  ['a new start does not', 'answer 0 ab, initialize', 'loading', '^^'],
  ['an equal source is the same', 'answer 0 ab, owner anna', 'ab', '^'],
  [
    'nothing shows under another source',
    'answer 0 a+, more, owner bert, answer 1 b',
    'loading',
    '^a^',
  ],
  ['no source reads nothing', 'answer 0 ab+, owner, more, refresh', '', '^'],
  ['a removal outlasts the next page', 'answer 0 ab+, more, remove a, answer 1 c', 'bc', '^b'],
])('%s', async (_, script, shown, asked) => {
  const list = open(false);
  await list.play(script);
  expect([list.shown(), list.asked()]).toEqual([shown, asked]);
});

// Here the first page is never requested, so number 0 is the first request for a further page. In
// the flood, "ab" shares no letter with "ef": what lies between is unknown, so the answer after f
// is dropped and the next request goes on from b.
test.each([
  ['alone, it is the list', 'live bc+, live ab+, more', 'ab more', 'b'],
  ['what is pushed off stays', 'live bc+, more, answer 0 de+, live ab+, more', 'abcde more', 'ce'],
  ['also while the next page comes', 'live bc+, more, live ab+, answer 0 de', 'abcde', 'c'],
  ['what is deleted goes', 'live ab+, more, answer 0 cd, live ac+', 'acd', 'b'],
  ['a short page is everything', 'live ab+, more, answer 0 c, live c', 'c', 'b'],
  ['a flood leaves no gap', 'live ef+, more, live ab+, answer 0 gh, more', 'ab more', 'fb'],
  ['a failed listener starts again', 'cut, more, live ab', 'ab', ''],
])('a live first page: %s', async (_, script, shown, asked) => {
  const list = open(true);
  await list.play(script);
  expect([list.shown(), list.asked(), list.listeners.size]).toEqual([shown, asked, 1]);
  // Leaving the screen has to stop the listener too, by the clean-up of the hook's effect.
  list.unmount();
  expect(list.listeners.size).toBe(0);
});
