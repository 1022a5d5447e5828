import { act, renderHook } from '@testing-library/react-native';

import { announce } from '#/platform/screen/announce';

import { useResultAnnouncement } from './useResultAnnouncement';

jest.useFakeTimers();
jest.mock('#/platform/screen/announce', () => ({ announce: jest.fn() }));

test('the number of hits is said when typing has paused, not at each letter or further page', () => {
  const said = () => jest.mocked(announce).mock.calls.flat();
  const answer = { nbHits: 30, isLoading: false, isLoadingMore: false, isUnavailable: false };
  type Screen = Partial<typeof answer> & { query: string };
  const { rerender } = renderHook(
    ({ query, ...found }: Screen) => useResultAnnouncement(query, { ...answer, ...found }),
    { initialProps: { query: '' } },
  );
  const show = (screen: Screen, ms = 2000) => {
    rerender(screen);
    act(() => jest.advanceTimersByTime(ms));
  };

  show({ query: '' });
  show({ query: 'p' }, 500);
  show({ query: 'pi', isLoading: true }, 500);
  show({ query: 'pi' }, 500);
  show({ query: 'pie', isLoading: true });
  expect(said()).toEqual([]);
  show({ query: 'pie' });
  show({ query: 'pie', isLoading: true, isLoadingMore: true });
  show({ query: 'pie' });
  expect(said()).toEqual(['30 results']);
  show({ query: 'pies' });
  show({ query: 'pies!', isUnavailable: true });
  expect(said()).toEqual(['30 results', '30 results', 'Search unavailable']);
});
