import type { ComponentProps } from 'react';
import { Animated } from 'react-native';

import { TEXT_MAX_FONT_MULTIPLIER_CONTENT } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type AnimatedTextProps = ComponentProps<typeof Animated.Text>;

type Props = Pick<AnimatedTextProps, 'onLayout' | 'style'> & {
  children?: string;
  tintColor?: string;
};

/** The title that the stack navigators draw in their own headers. */
export function StackHeaderTitle({ children, onLayout, style, tintColor }: Props) {
  return (
    <Animated.Text
      accessibilityRole="header"
      numberOfLines={1}
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
      onLayout={onLayout}
      style={[
        mainTheme.typography.title4,
        { color: mainTheme.colors.text },
        style,
        tintColor !== undefined && { color: tintColor },
      ]}
    >
      {children}
    </Animated.Text>
  );
}

export const stackHeaderTitleRenderer = (title: Props) => <StackHeaderTitle {...title} />;
