/*
 * Checks the cell size and the choice of thumbnail together, on screens of different pixel
 * density.
 */
import { PixelRatio } from 'react-native';

import { getGridCellSize, getPlateThumbnailLoadProps } from './gridSizes';

// 390 points give a cell of 129: 387 pixels at ratio 3, above the limit of 300, but 258 at ratio
// 2. A width of 0 gives a cell of −1, which is raised to 0.
test.each([
  [3, 390, 387, '720x720'],
  [2, 390, 258, '300x300'],
  [2, 0, 0, '300x300'],
])('at %d pixels a point, a cell of a window of %d points', (ratio, width, size, thumbnailSize) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(ratio);
  expect(getPlateThumbnailLoadProps(getGridCellSize(width))).toEqual({ size, thumbnailSize });
});
