import { Pressable, StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { triggerHaptic } from '#/platform/device/haptics';
import { focusStart } from '#/platform/screen/focus';
import { usePressFeedback } from '#/ui/buttons/usePressFeedback';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { isAndroid } from '#/ui/layout';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { FITTING_LABEL, Title3 } from '#/ui/text';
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
  /** The keyboard starts here. */
  isStart?: boolean;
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
  isStart = false,
}: Props) {
  const { progress, gesture } = usePressFeedback({ disabled: isDisabled });
  const shrunk = useAnimatedStyle(() => ({ transform: [{ scale: 1 - 0.04 * progress.get() }] }));
  const textColor = type === 'primary' ? colors.neutral_1 : colors.shade_2;

  return (
    <GestureDetector gesture={gesture} touchAction="manipulation">
      <Pressable
        {...(isStart && focusStart)}
        accessibilityRole="button"
        accessibilityLabel={text}
        aria-busy={isLoading}
        disabled={isDisabled}
        onPress={onPress}
        onPressIn={() => triggerHaptic('medium')}
      >
        <Animated.View style={[styles.button, styles[type], isDisabled && styles.disabled, shrunk]}>
          {iconName && <Icon name={iconName} size={iconSize} color={iconFill} fill={iconFill} />}
          {isLoading ? (
            <LoadingDots loading color={iconFill ?? textColor} dotSize={iconSize} />
          ) : (
            <Title3 {...FITTING_LABEL} style={[styles.label, { color: textColor }]}>
              {text}
            </Title3>
          )}
        </Animated.View>
      </Pressable>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    ...(isAndroid ? { elevation: 3 } : { boxShadow: '3px 5px 3px rgba(34, 34, 34, 0.09)' }),
  },
  primary: { backgroundColor: colors.shade_2 },
  secondary: { backgroundColor: colors.shade_1 },
  disabled: { opacity: 0.4 },
  label: { flexShrink: 1, textAlign: 'center' },
});
