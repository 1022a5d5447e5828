import { cloneElement } from 'react';
import { type TextStyle, View } from 'react-native';

import { mainTheme } from '#/ui/theme';

import type { LinearGradientTextProps } from './LinearGradientText';

const gradientLetters: TextStyle & Record<'backgroundImage' | 'backgroundClip', string> = {
  backgroundImage: `linear-gradient(to bottom right, ${mainTheme.gradients.primary.join(', ')})`,
  backgroundClip: 'text',
  color: 'transparent',
};

export function LinearGradientText({ children, style }: LinearGradientTextProps) {
  return (
    <View style={style}>
      {cloneElement(children, { style: [children.props.style, gradientLetters] })}
    </View>
  );
}
