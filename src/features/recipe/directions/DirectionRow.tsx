import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import type { Direction } from '#/core/recipes/records';
import { Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { DirectionText } from './DirectionText';

type Props = {
  direction: Direction;
  /** Its place in the whole list, from 0. */
  index: number;
  isChecked: boolean;
  onToggle: (index: number) => void;
  onTimePress: (time: string, stepNumber: number) => void;
};

/** A numbered step. A tap ticks it, and redraws no other; a tap on a time only starts the timer. */
export const DirectionRow = memo(function DirectionRow({
  direction: { text = '' },
  index,
  isChecked,
  onToggle,
  onTimePress,
}: Props) {
  const number = index + 1;
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      accessibilityLabel={`${number} ${text}`}
      onPress={() => onToggle(index)}
      style={styles.row}
    >
      <Title1 style={isChecked && styles.checked}>{number}</Title1>
      <DirectionText
        text={text}
        isCompleted={isChecked}
        onTimePress={(time) => onTimePress(time, number)}
      />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { gap: 6, paddingVertical: 16 },
  checked: { color: mainTheme.colors.neutral_7 },
});
