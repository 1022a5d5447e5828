import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  name: IconName;
  accessibilityLabel: string;
  onPress: () => void;
  disabled?: boolean;
  size?: number;
  iconSize?: number;
  iconColor?: string;
  backgroundColor?: string;
  isLoading?: boolean;
};

export function AnimatedIconButton({
  name,
  disabled = false,
  size = 34,
  iconSize = 24,
  iconColor = colors.neutral_7,
  backgroundColor = 'rgba(247, 247, 247, 0.70)',
  isLoading = false,
  ...button
}: Props) {
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(disabled ? 0.5 : 1) }));
  return (
    <ScaleButton {...button} disabled={disabled} hitSlop={8} scaleAmount={0.95}>
      <Animated.View
        style={[styles.circle, { width: size, height: size, backgroundColor }, fading]}
      >
        {isLoading ? (
          <LoadingDots loading color={iconColor} dotSize={iconSize} />
        ) : (
          <Icon name={name} size={iconSize} fill={iconColor} />
        )}
      </Animated.View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    borderWidth: 1,
    borderColor: colors.neutral_3,
  },
});
