import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type ViewStyle } from 'react-native';

import { mainTheme } from '#/ui/theme';

export type LinearGradientTextProps = {
  children: ReactElement<TextProps>;
  style?: StyleProp<ViewStyle>;
};

/** One text element, its letters filled with the brand's gradient. */
export function LinearGradientText({ children, style }: LinearGradientTextProps) {
  return (
    <MaskedView style={style} maskElement={children}>
      <LinearGradient
        colors={mainTheme.gradients.primary}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      {cloneElement(children, { style: [children.props.style, styles.sizeOnly] })}
    </MaskedView>
  );
}

const styles = StyleSheet.create({ sizeOnly: { opacity: 0 } });
