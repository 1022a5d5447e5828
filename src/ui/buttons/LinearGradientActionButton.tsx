import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';

import { fittingText } from '#/platform/screen/fittingText';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import {
  FITTING_LABEL,
  FITTING_LINE,
  type FontDesignKey,
  getFontStyleFromDesignKey,
  TEXT_MAX_FONT_MULTIPLIER_CONTENT,
} from '#/ui/text';
import { colors, LinearGradientColors, mainTheme } from '#/ui/theme';

import { ScaleButton } from './ScaleButton';

type Props = {
  text: string;
  onPress?: () => void;
  /** All but "smallPill" are as wide as their place. */
  type?: 'action' | 'full' | 'big' | 'smallPill';
  isActive?: boolean;
  /** Keeps the colours but faded, for a short while. */
  disabled?: boolean;
  gradientColors?: readonly string[];
  /** The fill while the button isn't active. */
  defaultColor?: string;
  fontName?: FontDesignKey;
  fontColor?: string;
  borderRadius?: number;
  isLoading?: boolean;
  iconName?: IconName;
  iconSize?: number;
  iconColor?: string;
  iconGap?: number;
};

export function LinearGradientActionButton({
  text,
  onPress,
  type = 'action',
  isActive = true,
  disabled = false,
  gradientColors = LinearGradientColors,
  defaultColor = colors.shade_2,
  fontName = 'Title_4',
  fontColor = colors.shade_1,
  borderRadius = 7,
  isLoading = false,
  iconName,
  iconSize = 24,
  iconColor,
  iconGap = 6,
}: Props) {
  const isPill = type === 'smallPill';
  const fitting = isPill ? FITTING_LINE : FITTING_LABEL;
  const [first, second] = mainTheme.gradients.primary;
  const fill = isActive
    ? ([gradientColors[0] || first, gradientColors[1] || second] as const)
    : ([defaultColor, defaultColor] as const);
  return (
    <ScaleButton
      accessibilityLabel={text}
      aria-busy={isLoading}
      containerStyle={!isPill && styles.fullWidth}
      disabled={!isActive || disabled || isLoading}
      onPress={onPress}
    >
      <View
        style={[
          styles.body,
          isPill ? styles.pill : styles.full,
          { borderRadius },
          disabled && styles.faded,
        ]}
      >
        <LinearGradient
          colors={fill}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        {isLoading ? (
          <LoadingDots loading color="white" dotSize={12} />
        ) : (
          <View style={[styles.row, { gap: iconGap }]}>
            {iconName && (
              <Icon
                name={iconName}
                size={iconSize}
                color={iconColor}
                fill={iconColor}
                stroke={iconColor}
              />
            )}
            <Text
              {...fitting}
              {...fittingText(fitting)}
              maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
              style={[
                getFontStyleFromDesignKey(fontName),
                styles.label,
                { color: fontColor || colors.shade_2 },
              ]}
            >
              {text}
            </Text>
          </View>
        )}
      </View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  faded: { opacity: 0.7 },
  fullWidth: { width: '100%' },
  body: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  full: { width: '100%', minHeight: 56, paddingVertical: 4, paddingHorizontal: 30 },
  pill: { minHeight: 32, paddingHorizontal: 24 },
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
});
