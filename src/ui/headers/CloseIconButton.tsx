import { StyleSheet, TouchableOpacity } from 'react-native';

import { Icon } from '#/ui/icon/Icon';
import { useIconLabel } from '#/ui/icon/useIconLabel';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { mainTheme } from '#/ui/theme';

import { dotSizeInside } from './dotSizeInside';

const SIZE = 36;

type Props = {
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  backgroundColor?: string;
  iconSize?: number;
  /** For a cross that takes something away instead of closing. */
  accessibilityLabel?: string;
};

export function CloseIconButton({
  onPress,
  disabled = false,
  isLoading = false,
  backgroundColor = mainTheme.colors.neutral_3,
  iconSize = 24,
  accessibilityLabel,
}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={useIconLabel('CloseGrey', accessibilityLabel)}
      disabled={disabled || isLoading}
      onPress={onPress}
      style={[styles.circle, { backgroundColor }]}
    >
      {isLoading ? (
        <LoadingDots loading color="white" dotSize={dotSizeInside(SIZE)} />
      ) : (
        <Icon name="CloseGrey" size={iconSize} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
