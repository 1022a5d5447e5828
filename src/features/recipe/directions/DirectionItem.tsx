import { memo, useRef } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';

import type { Direction, Ingredient } from '#/core/recipes/records';
import { rowWithControls } from '#/platform/screen/rowWithControls';
import { Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { DirectionTextDisplay } from './DirectionTextDisplay';
import { tokenizeDirection } from './directionTokens';
import { useRecipeTokens } from './useRecipeTokens';

/** The time as the step has it, and the step itself. */
export type TimePress = (time: string, stepNumber: number, step: View | null) => void;

type Props = {
  direction: Direction;
  /** Their words stand out in the text. */
  ingredientGroups?: Ingredient[];
  /** Its place in the whole list, from 0. */
  index: number;
  isChecked: boolean;
  onToggle: (index: number) => void;
  onTimePress: TimePress;
};

/** A numbered step. A tap ticks it, and redraws no other; a tap on a time only starts the timer. */
export const DirectionItem = memo(function DirectionItem({
  direction,
  ingredientGroups,
  index,
  isChecked,
  onToggle,
  onTimePress,
}: Props) {
  const number = index + 1;
  const { tokens: ingredientWords } = useRecipeTokens(ingredientGroups);
  const tokens = tokenizeDirection(direction.text ?? '', ingredientWords);
  const times = isChecked ? [] : tokens.filter(({ type }) => type === 'time');
  const { row, mark, text } = rowWithControls(
    { role: 'checkbox', 'aria-checked': isChecked, onPress: () => onToggle(index) },
    `${number} ${direction.text}`,
  );
  const step = useRef<View>(null);
  const startTimer = (time: string) => onTimePress(time, number, step.current);

  return (
    <Pressable
      {...row}
      ref={step}
      // A screen reader takes the row as one thing and can't reach the times in it.
      accessibilityActions={times.map(({ value }) => ({ name: value, label: value }))}
      onAccessibilityAction={({ nativeEvent }) => startTimer(nativeEvent.actionName)}
      style={styles.row}
    >
      <Title1 {...mark} style={isChecked && styles.checked}>
        {number}
      </Title1>
      <DirectionTextDisplay
        tokens={tokens}
        isCompleted={isChecked}
        saidByRow={text}
        onTimePress={startTimer}
      />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { gap: 6, paddingVertical: 16 },
  checked: { color: mainTheme.colors.neutral_7 },
});
