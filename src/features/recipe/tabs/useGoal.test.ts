import { act, renderHook } from '@testing-library/react-native';
import type { ScrollView, View } from 'react-native';

import { useGoal } from './useGoal';

const scrollTo = jest.fn();
const scroller = { current: { scrollTo } as unknown as ScrollView };
/** As far below the beginning of its tab as the test says. */
let below = 0;
const reviews = {
  measureLayout: (_: View, tell: (x: number, y: number) => void) => tell(0, below),
} as View;

const mount = (shown = 0) => {
  below = 1000;
  scrollTo.mockClear();
  const scrollers = { page: scroller, pager: scroller, collapsedAt: 400 };
  const { result, rerender } = renderHook((tab: number) => useGoal({ ...scrollers, shown: tab }), {
    initialProps: shown,
  });
  const pageMoves = async (...offsets: number[]) => {
    for (const at of offsets) await act(async () => result.current.onScrolled(at));
  };
  const load = (more: number) => {
    below += more;
    result.current.scrollProps.onContentSizeChange();
  };
  return { lead: () => result.current.aimAt(0, reviews), result, rerender, pageMoves, load };
};
const led = () => scrollTo.mock.calls.map(([{ y }]) => y);

test('what loads above a place doesn’t push it away, on the way there and afterwards', async () => {
  const { lead, pageMoves, load } = mount();
  lead();
  await pageMoves(0, 300, 700);
  load(200);
  await pageMoves(900, 1600);
  load(50);
  expect(led()).toEqual([1400, 1600, 1650]);
});

test('a browser that moves along with what grows above a place doesn’t leave it', async () => {
  const { lead, pageMoves, load } = mount();
  lead();
  await pageMoves(0, 1400);
  below += 200;
  await pageMoves(1457);
  load(0);
  expect(led()).toEqual([1400, 1600, 1600]);
});

test.each([
  ['back', [1400, 1390]],
  ['on, slowly', [1400, 1400.5, 1401, 1401.5]],
  ['back from the page’s end, which comes before the place', [1300, 1298]],
])('who scrolls %s stays there', async (_, offsets) => {
  const { lead, pageMoves, load } = mount();
  lead();
  await pageMoves(0, ...offsets);
  load(200);
  expect(led()).toEqual([1400]);
});

test('who touches the page stays there', () => {
  const { lead, result, load } = mount();
  lead();
  result.current.scrollProps.onTouchStart();
  load(200);
  expect(led()).toEqual([1400]);
});

test('a place in another tab is gone to once that tab is there', () => {
  const { lead, rerender, load } = mount(1);
  lead();
  load(0);
  expect(led()).toEqual([]);
  act(() => rerender(0));
  expect(led()).toEqual([1400]);
});
