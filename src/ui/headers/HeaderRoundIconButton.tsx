import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { mainTheme } from '#/ui/theme';

import { dotSizeInside } from './dotSizeInside';

const { colors } = mainTheme;
const SMALLEST_TOUCH_TARGET = 48;

type Props = {
  name: IconName;
  onPress?: () => void;
  /** Diameter. */
  size?: number;
  iconSize?: number;
  iconColor?: string;
  isLoading?: boolean;
  borderColor?: string;
  backgroundColor?: string;
  /** Replaces border and shadow. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

export function HeaderRoundIconButton({
  name,
  onPress,
  size = 36,
  iconSize = 24,
  iconColor,
  isLoading = false,
  borderColor = colors.neutral_2,
  backgroundColor = colors.shade_1,
  style,
  accessibilityLabel,
}: Props) {
  return (
    <ScaleButton
      accessibilityLabel={useIconLabel(name, accessibilityLabel)}
      hitSlop={Math.max(0, (SMALLEST_TOUCH_TARGET - size) / 2)}
      onPress={onPress}
      testID={`header-round-icon-button-${name}`}
    >
      <View
        style={[
          styles.circle,
          { width: size, height: size, borderRadius: size, backgroundColor },
          style ?? [styles.raised, { borderColor }],
        ]}
      >
        {isLoading ? (
          <LoadingDots loading color={iconColor} dotSize={dotSizeInside(size)} />
        ) : (
          <Icon name={name} size={iconSize} fill={iconColor} />
        )}
      </View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  raised: {
    borderWidth: 1,
    shadowColor: colors.shade_2,
    shadowOpacity: 0.02,
    shadowRadius: 3,
    shadowOffset: { width: 1, height: 3 },
  },
});
