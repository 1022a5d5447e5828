import { Platform, Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { triggerHaptic } from '#/platform/haptics';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  text: string;
  type: 'primary' | 'secondary';
  onPress: () => void;
  iconName?: IconName;
  iconSize?: number;
  iconFill?: string;
  isLoading?: boolean;
  isDisabled?: boolean;
};

export function DialogueButton({
  text,
  type,
  onPress,
  iconName,
  iconSize,
  iconFill,
  isLoading = false,
  isDisabled = false,
}: Props) {
  const press = useSharedValue(0);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: 1 - 0.04 * press.get() }] }));
  const textColor = type === 'primary' ? colors.neutral_1 : colors.shade_2;

  function pressIn() {
    triggerHaptic('medium');
    press.set(withTiming(1));
  }

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text}
      accessibilityState={{ busy: isLoading }}
      disabled={isDisabled}
      onPress={onPress}
      onPressIn={pressIn}
      onPressOut={() => press.set(withTiming(0))}
    >
      <Animated.View style={[styles.button, styles[type], isDisabled && styles.disabled, scaled]}>
        {iconName && <Icon name={iconName} size={iconSize} color={iconFill} fill={iconFill} />}
        {isLoading ? (
          <LoadingDots loading color={iconFill ?? textColor} dotSize={iconSize} />
        ) : (
          <Title3
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.label, { color: textColor }]}
          >
            {text}
          </Title3>
        )}
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    ...Platform.select({
      android: { elevation: 3 },
      default: { boxShadow: '3px 5px 3px rgba(34, 34, 34, 0.09)' },
    }),
  },
  primary: { backgroundColor: colors.shade_2 },
  secondary: { backgroundColor: colors.shade_1 },
  disabled: { opacity: 0.4 },
  label: { flexShrink: 1 },
});
