import type { ComponentProps } from 'react';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { mainTheme } from '#/ui/theme';

type Props = Omit<ComponentProps<typeof FullWidthSolidButton>, 'type' | 'backgroundColor'> & {
  isDark?: boolean;
};

/** One of the ways in: black for Apple, as they want it, light for the others. */
export function AuthSheetButton({ isDark = false, ...button }: Props) {
  return (
    <FullWidthSolidButton
      {...button}
      type={isDark ? 'default' : 'custom'}
      backgroundColor={mainTheme.colors.shade_1}
      hasBorder={!isDark}
      iconSize={24}
      iconGap={12}
    />
  );
}
