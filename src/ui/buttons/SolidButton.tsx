import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { fadingOut } from '#/platform/screen/fadingOut';
import { StyledPadding } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title4, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { ScaleButton } from './ScaleButton';

const { colors } = mainTheme;

type Props = {
  text: string;
  type?: 'small' | 'big';
  disabled?: boolean;
  onPress?: () => void;
  backgroundColor?: string;
  fontColor?: string;
  hasBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  /** 0 counts as not given. */
  borderRadius?: number;
  icon?: ReactElement;
  iconPosition?: 'left' | 'right';
  iconGap?: number;
};

/** A filled button as wide as its place. */
export function SolidButton({
  text,
  type = 'small',
  disabled = false,
  onPress,
  backgroundColor = colors.shade_2,
  fontColor = colors.shade_1,
  hasBorder = false,
  containerStyle,
  isLoading = false,
  borderRadius,
  icon,
  iconPosition = 'left',
  iconGap = 8,
}: Props) {
  const isSmall = type === 'small';
  const Label = isSmall ? Title6 : Title4;
  const bodyOpacity = useAnimatedStyle(() => ({ opacity: withTiming(disabled ? 0.95 : 1) }));
  const labelOpacity = useAnimatedStyle(() => ({ opacity: withTiming(isLoading ? 0 : 1) }));

  return (
    <ScaleButton
      accessibilityLabel={text}
      aria-busy={isLoading}
      containerStyle={[styles.fullWidth, containerStyle]}
      disabled={disabled || isLoading}
      onPress={onPress}
    >
      <Animated.View
        style={[
          styles.body,
          isSmall ? styles.small : styles.big,
          hasBorder && styles.border,
          { backgroundColor, borderRadius: borderRadius || (isSmall ? 8 : 7) },
          bodyOpacity,
        ]}
      >
        <Animated.View style={[styles.row, labelOpacity]}>
          {icon && iconPosition === 'left' && (
            <>
              {icon}
              <StyledPadding width={iconGap} />
            </>
          )}
          <Label style={[styles.label, { color: fontColor }]}>{text}</Label>
          {icon && iconPosition === 'right' && (
            <>
              <StyledPadding width={iconGap} />
              {icon}
            </>
          )}
        </Animated.View>
        {isLoading && (
          <Animated.View entering={FadeIn} exiting={fadingOut()} style={styles.dots}>
            <View style={styles.lowered}>
              <LoadingDots loading color={fontColor} dotSize={12} />
            </View>
          </Animated.View>
        )}
      </Animated.View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  fullWidth: { width: '100%' },
  body: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  small: { paddingVertical: 8, paddingHorizontal: 21 },
  big: { paddingVertical: 16, paddingHorizontal: 30 },
  border: { borderWidth: 1, borderColor: colors.neutral_2 },
  row: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
  dots: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  lowered: { paddingTop: 10 },
});
