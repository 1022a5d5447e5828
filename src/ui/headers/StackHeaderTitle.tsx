import type { ComponentProps } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

import { fittingText } from '#/platform/screen/fittingText';
import { STACK_NAVI_HEADER_SIDE_WIDTH } from '#/ui/layout';
import { FITTING_LINE, TEXT_MAX_FONT_MULTIPLIER_CONTENT } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type AnimatedTextProps = ComponentProps<typeof Animated.Text>;

type Props = Pick<AnimatedTextProps, 'onLayout' | 'style'> & {
  children?: string;
  tintColor?: string;
};

const GAP = 8;

/** The title that the stack navigators draw in their own headers. */
export function StackHeaderTitle({ children, onLayout, style, tintColor }: Props) {
  const { width } = useWindowDimensions();
  // The navigator leaves less room at its sides than our buttons take.
  const maxWidth = width - 2 * (STACK_NAVI_HEADER_SIDE_WIDTH + GAP);
  return (
    <Animated.Text
      accessibilityRole={children ? 'header' : undefined}
      {...FITTING_LINE}
      {...fittingText(FITTING_LINE)}
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
      onLayout={onLayout}
      style={[
        mainTheme.typography.title4,
        { maxWidth, color: mainTheme.colors.text },
        style,
        tintColor !== undefined && { color: tintColor },
      ]}
    >
      {children}
    </Animated.Text>
  );
}

export const stackHeaderTitleRenderer = (title: Props) => <StackHeaderTitle {...title} />;
