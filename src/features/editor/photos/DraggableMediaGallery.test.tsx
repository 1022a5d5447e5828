/*
 * Checks that photos can be reordered through the actions offered to a screen reader, without a
 * drag gesture.
 */
import { render } from '@testing-library/react-native';

import { chooseOnPhones, lostOnPhones } from '#/testing/screenReader';

import { DraggableMediaGallery } from './DraggableMediaGallery';

test('photos are sorted without dragging them', () => {
  const onMove = jest.fn();
  const data = ['a', 'b'].map((id) => ({ id, type: 'photo' as const, uri: `${id}.jpg` }));
  render(
    <DraggableMediaGallery
      data={data as never}
      onPlaceholderPress={() => {}}
      onDelete={() => {}}
      onMove={onMove}
    />,
  );
  chooseOnPhones('Move Photo 2', 'Move up');
  // Names count from 1 and positions from 0: moving "Photo 2" up is a move from 1 to 0.
  expect(onMove).toHaveBeenCalledWith(1, 0);
  expect(lostOnPhones()).toEqual([]);
});
