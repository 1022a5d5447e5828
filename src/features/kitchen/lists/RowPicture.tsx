/*
 * Fixes the picture of a row at one size, shared with the tiles that stand in for it.
 */
import type { ComponentProps } from 'react';

import { SquareImage } from '#/ui/media/SquareImage';
import { colors } from '#/ui/theme';

export const ROW_PICTURE_SIDE = 78;

/**
 * Size and icon colour follow the spread, so they win over what the caller passes.
 */
export const RowPicture = (image: Omit<ComponentProps<typeof SquareImage>, 'size'>) => (
  <SquareImage {...image} size={ROW_PICTURE_SIDE} iconColor={colors.neutral_2} />
);
