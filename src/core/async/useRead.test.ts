/*
 * Puts the answers to `useRead` in a chosen order and checks what is shown at the end. `open`
 * renders the hook for "soup", which already sends request 0, so the first refresh is request 1.
 */
import { act, renderHook } from '@testing-library/react-native';

import { heldAnswers } from '#/testing/answers';

import { useRead } from './useRead';

function open() {
  const server = heldAnswers<string | null>();
  const hook = renderHook((id: string | null) => useRead(id, server.ask), { initialProps: 'soup' });
  return { ...server, ...hook, refresh: () => act(() => void hook.result.current.refresh()) };
}

const races: [string, (read: ReturnType<typeof open>) => Promise<unknown>, object][] = [
  ['nothing is an answer too', (read) => read.answer(0, null), { data: null, isLoading: false }],
  [
    'a late answer never shows under another id',
    async (read) => {
      // Request 0 was for "soup"; its answer comes when "cake" is the source, and must leave that
      // one loading.
      read.rerender('cake');
      await read.answer(0, 'Soup');
    },
    { data: undefined, isLoading: true },
  ],
  [
    'the newest request wins',
    async (read) => {
      await read.refresh();
      await read.answer(1, 'New');
      // Request 0 is overtaken by request 1, so its late answer must not replace "New".
      await read.answer(0, 'Old');
    },
    { data: 'New', isLoading: false },
  ],
  [
    'a failed refresh keeps the answer',
    async (read) => {
      await read.answer(0, 'Soup');
      await read.refresh();
      await read.refuse(1);
    },
    { data: 'Soup', error: new Error('Refused') },
  ],
  [
    'a refresh ends a failure',
    async (read) => {
      await read.refuse(0);
      await read.refresh();
      await read.answer(1, 'Soup');
    },
    { data: 'Soup', error: null },
  ],
];

test.each(races)('%s', async (_, play, expected) => {
  const read = open();
  await play(read);
  // Compares just the named fields; the functions that the hook returns stay out of it.
  expect(read.result.current).toMatchObject(expected);
});
