import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { TAB } from '#/platform/screen/tab';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const ENDS = [0, 1];

type Props = { title: string; onPress: () => void; isSelected?: boolean };

export function SelectableButton({ title, onPress, isSelected = false }: Props) {
  const selection = useSharedValue(isSelected ? 1 : 0);
  useEffect(() => selection.set(withTiming(isSelected ? 1 : 0)), [isSelected, selection]);
  const colouring = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(selection.get(), ENDS, [colors.shade_1, colors.shade_5]),
    borderColor: interpolateColor(selection.get(), ENDS, [colors.neutral_3, colors.primary_1]),
  }));
  return (
    <Pressable
      accessibilityRole={TAB}
      aria-selected={isSelected}
      onPress={onPress}
      style={styles.cell}
    >
      <Animated.View style={[styles.button, colouring]}>
        <Title6 style={styles.title}>{title}</Title6>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1 },
  button: {
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingVertical: 8,
    borderRadius: 8,
    borderWidth: 1,
    ...mainTheme.shadows.containerLight,
  },
  title: { color: colors.shade_2 },
});
