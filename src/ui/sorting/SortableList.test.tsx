import { act, render } from '@testing-library/react-native';
import Sortable from 'react-native-sortables';

import { moveItem } from './moveItem';
import { SortableList } from './SortableList';

jest.mock('react-native-sortables', () => ({ Grid: jest.fn(() => null) }));

// The list is "abcd" when the item is lifted, and may have changed when it is dropped.
test.each([
  ['down', 'abcd', 'a', 2, 'bcad'],
  ['up', 'abcd', 'd', 0, 'dabc'],
  ['where it was', 'abcd', 'b', 1, undefined],
  ['another came in above', 'xabcd', 'b', 0, 'bxacd'],
  ['it was removed meanwhile', 'acd', 'b', 0, undefined],
  ['its place is gone', 'ab', 'a', 3, undefined],
])('a drop: %s', (_, atDrop, key, toIndex, expected) => {
  let sorted: string | undefined;
  const list = (letters: string) => (
    <SortableList
      data={[...letters]}
      keyOf={(letter) => letter}
      renderItem={() => null}
      onMove={(from, to) => {
        sorted = moveItem([...letters], from, to).join('');
      }}
    />
  );
  render(list('abcd')).rerender(list(atDrop));
  const [grid] = jest.mocked(Sortable.Grid).mock.lastCall ?? [];
  act(() => grid?.onDragEnd?.({ key, fromIndex: 'abcd'.indexOf(key), toIndex } as never));

  expect(sorted).toBe(expected);
});
