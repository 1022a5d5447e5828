/*
 * Draws one pressable card with a centred title, for a choice in the contact sheet. The title is
 * also the accessibility label, so screen readers and tests find the button by the text it shows.
 */
import { StyleSheet } from 'react-native';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export function ContactOption({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <ScaleButton
      accessibilityLabel={title}
      scaleAmount={0.97}
      onPress={onPress}
      containerStyle={styles.card}
    >
      <Title3 style={styles.title}>{title}</Title3>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 66,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
  title: { textAlign: 'center' },
});
