import { renderHook } from '@testing-library/react-native';

import { useListCell } from './listCells';

test.each([
  ['stays when its item moves up', 'bcd', 0, false],
  ['stays when scrolling hands it on', 'abcd', 3, false],
  ['is built anew when its item is gone', 'acd', 2, true],
])('what a cell holds %s', (_, after, place, isBuiltAnew) => {
  const { result, rerender } = renderHook(
    ({ data, index }: { data: string; index: number }) => useListCell(index, (at) => data[at]),
    { initialProps: { data: 'abcd', index: 1 } },
  );
  const before = result.current.key;
  rerender({ data: after, index: place });
  expect(result.current.key !== before).toBe(isBuiltAnew);
});
