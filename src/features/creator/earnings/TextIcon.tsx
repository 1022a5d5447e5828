/*
 * Draws a short text, an exclamation mark by default, in a circle whose side follows the layout's
 * scale.
 */
import { StyleSheet, Text, View } from 'react-native';

import { rWidth } from '#/ui/layout';
import { getFontStyleFromDesignKey } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
/**
 * Also serves unscaled as the radius. A radius of half the side or more gives a circle, so 52
 * holds for sides up to 104.
 */
const SIZE = 52;

/** A letter in a red circle. */
export function TextIcon({ text = '!' }: { text?: string }) {
  const size = rWidth(SIZE);
  // Hidden from screen readers, so the words beside it must carry the meaning. The letter ignores
  // the system's font size, or it could outgrow the circle.
  return (
    <View aria-hidden style={[styles.circle, { width: size, height: size }]}>
      <Text allowFontScaling={false} style={[getFontStyleFromDesignKey('Display_5'), styles.text]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE,
    borderWidth: 2,
    borderColor: colors.shade_1,
    backgroundColor: colors.error_2,
    boxShadow: '0px 4px 2px rgba(0, 0, 0, 0.08)',
  },
  text: { color: colors.shade_1 },
});
