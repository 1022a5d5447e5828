import { PixelRatio } from 'react-native';

import { useTextScale } from '#/ui/text';

import { useGridLayout } from '../lists/useGridLayout';

/** Free at both sides of the kitchen. */
export const SIDE = 18;
export const GAP = 16;

/** The list's own margin: each card brings half a gap at either side. */
export const MARGIN = SIDE - GAP / 2;

/** Room below a section's title, with its line. */
export const TITLE_FOOT = 13;

export function useKitchenSizes() {
  const scale = Math.max(useTextScale(), 1);
  const folder = useGridLayout(3.5, GAP, SIDE);
  const recipe = useGridLayout(2, GAP, SIDE, SIDE);
  return {
    recipe,
    /** A picture with a name and a creator, and the gap to the next row. Imports take as much. */
    row: PixelRatio.roundToNearestPixel(recipe + 10 + 40 * scale + GAP),
    folder,
    /** Folder tiles with names of two lines. */
    carousel: Math.round(folder + 8 + 40 * scale),
    foldersTitle: Math.round(28 * scale) + TITLE_FOOT,
  };
}
