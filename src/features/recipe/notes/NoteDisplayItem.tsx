/*
 * Shows a note's text beside its number in a round badge, cut to three lines unless told
 * otherwise. The row can be pressed only if the caller passes a handler.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { RecipeNote } from '#/core/recipes/records';
import { Body3, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

type Props = {
  note: RecipeNote;
  number: number;
  /** Shows only the first lines of the text. */
  isCollapsed?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
};

export function NoteDisplayItem({ note, number, isCollapsed = true, ...presses }: Props) {
  // Either handler is enough to make the row a `Pressable` with the button role. With neither it
  // is a plain `View`, so assistive technology does not announce a button that does nothing.
  const isButton = Boolean(presses.onPress ?? presses.onLongPress);
  const Row = isButton ? Pressable : View;
  return (
    <Row accessibilityRole={isButton ? 'button' : undefined} {...presses} style={styles.row}>
      <View style={styles.badge}>
        <Title3>{number}</Title3>
      </View>
      <Body3 numberOfLines={isCollapsed ? 3 : undefined} style={styles.text}>
        {note.text}
      </Body3>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  badge: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_1,
    ...shadows.containerLight,
  },
  text: { flex: 1 },
});
