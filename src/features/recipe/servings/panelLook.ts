import { colors, mainTheme } from '#/ui/theme';

/** Free at the left and the right of the panel. */
export const SIDE = 18;

/** What bubble, track, reset button and chips have in common. */
export const whiteControl = {
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: mainTheme.colors.neutral_2,
  backgroundColor: colors.shade_1,
} as const;
