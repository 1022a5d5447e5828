/*
 * Crossfades two icons in the same place. A single progress value, 0 for the check box and 1 for
 * the delete icon, drives both, so their opacities add up to 1 throughout.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Icon } from '#/ui/icon/Icon';
import { mainTheme } from '#/ui/theme';

import { useProgress } from '../useProgress';

const SWAP_MS = 500;
const SHIFT = 20;

type Props = { isEditMode: boolean; isChecked: boolean };

/** The check box, which makes room for the delete icon in edit mode. */
export function RowIcons({ isEditMode, isChecked }: Props) {
  const editing = useProgress(isEditMode, SWAP_MS);
  // Halfway, at 0.5, the box is half faded and 10 to the right of its place.
  const box = useAnimatedStyle(() => ({
    opacity: 1 - editing.get(),
    transform: [{ translateX: SHIFT * editing.get() }],
  }));
  // Follows from the left: its offset runs from -20 through -10 to 0.
  const bin = useAnimatedStyle(() => ({
    opacity: editing.get(),
    transform: [{ translateX: SHIFT * (editing.get() - 1) }],
  }));
  return (
    <View>
      <Animated.View style={box}>
        <Icon name={isChecked ? 'BoxChecked' : 'BoxUnChecked'} size={24} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, bin]}>
        <Icon name="Delete" size={24} fill={mainTheme.colors.primary_1} />
      </Animated.View>
    </View>
  );
}
