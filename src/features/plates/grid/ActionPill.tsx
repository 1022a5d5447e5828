/*
 * Draws a pressable pill with an icon and a label, filled with a gradient when primary and
 * outlined otherwise. It keeps no state, and the label also serves as the accessibility label.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { FITTING_LABEL, Title5 } from '#/ui/text';
import { colors, mainTheme } from '#/ui/theme';

type Props = { text: string; iconName: IconName; isPrimary?: boolean; onPress?: () => void };

/** One of two buttons that share a row: room for a word or three beside the icon. */
export const ActionPill = ({ text, iconName, isPrimary = false, onPress }: Props) => (
  <ScaleButton accessibilityLabel={text} containerStyle={styles.place} onPress={onPress}>
    <View style={[styles.pill, !isPrimary && styles.outlined]}>
      {isPrimary && (
        <LinearGradient
          colors={mainTheme.gradients.primary}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Icon name={iconName} size={24} {...(isPrimary && white)} />
      <Title5 {...FITTING_LABEL} style={[styles.text, isPrimary && { color: colors.shade_1 }]}>
        {text}
      </Title5>
    </View>
  </ScaleButton>
);

/**
 * Spread over the icon only when primary; spreading false adds no props, so the icon otherwise
 * keeps its own colours. Being read at render time, it may stand below the component.
 */
const white = { color: colors.shade_1, fill: colors.shade_1, stroke: colors.shade_1 };

/**
 * `flex: 1` gives pills in a row equal shares, and a single one the whole width. The radius of 26
 * is half the least height of 52, which rounds the ends fully, and `overflow` clips the gradient
 * to that shape.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  pill: {
    width: '100%',
    minHeight: 52,
    paddingVertical: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    overflow: 'hidden',
    borderRadius: 26,
  },
  outlined: { borderWidth: 1, borderColor: colors.neutral_3, backgroundColor: colors.shade_1 },
  text: { flexShrink: 1, textAlign: 'center' },
});
