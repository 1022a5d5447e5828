/*
 * A small centred pill that passes its press straight on; what gets selected is up to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export function SelectAllButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <ScaleButton accessibilityLabel={text} containerStyle={styles.place} onPress={onPress}>
      <View style={styles.pill}>
        <Title6 style={styles.label}>{text}</Title6>
      </View>
    </ScaleButton>
  );
}

/**
 * The outer area is at least 48 high even where the pill is lower, and being centred keeps it from
 * stretching across the list.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', minHeight: 48, marginTop: 4 },
  pill: {
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 28,
    backgroundColor: colors.shade_2,
  },
  label: { color: colors.background },
});
