import { Pressable, StyleSheet, View } from 'react-native';

import { Body4, Subtitle3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
const FORWARD = '›';

export type Action = {
  label: string;
  description?: string;
  /** Of the small mark in front. */
  colour: string;
  onPress: () => void;
};

export const ActionRow = ({ label, description, colour, onPress }: Action) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <View style={[styles.mark, { backgroundColor: colour }]} />
    <View style={styles.texts}>
      <Subtitle3 style={styles.label}>{label}</Subtitle3>
      {description && <Body4 style={styles.description}>{description}</Body4>}
    </View>
    <Subtitle3>{FORWARD}</Subtitle3>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: colors.shade_1,
  },
  pressed: { backgroundColor: colors.neutral_1 },
  mark: { width: 10, height: 10, borderRadius: 5 },
  texts: { flex: 1 },
  label: { color: colors.shade_2 },
  description: { color: colors.neutral_7 },
});
