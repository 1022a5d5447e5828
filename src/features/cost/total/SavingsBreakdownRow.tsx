/*
 * Draws one recipe of the savings list as a pressable row: picture, name and the money saved,
 * which comes ready as text.
 */
import { StyleSheet, View } from 'react-native';

import type { SavingsBreakdownItem } from '#/core/recipes/cost';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  item: SavingsBreakdownItem;
  /** The saving as money. */
  saved: string;
  /**
   * Gets the whole item back, so the list can hand one handler to every row.
   */
  onPress: (item: SavingsBreakdownItem) => void;
};

/**
 * The label joins name and money into one phrase for screen readers. It carries the full name,
 * even where the visible one is cut after two lines.
 */
export const SavingsBreakdownRow = ({ item, saved, onPress }: Props) => (
  <ScaleButton
    scaleAmount={0.97}
    onPress={() => onPress(item)}
    accessibilityLabel={`${item.recipe_name}, ${saved}`}
    containerStyle={styles.row}
  >
    <BaseImage mediaItem={item.recipe_image_url} size={72} style={styles.picture} />
    <View style={styles.texts}>
      <Title5 numberOfLines={2}>{item.recipe_name}</Title5>
      <Subtitle4 style={styles.saved}>{saved}</Subtitle4>
    </View>
  </ScaleButton>
);

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', gap: 14 },
  picture: { width: 72, height: 72, borderRadius: 14 },
  texts: { flex: 1, gap: 2 },
  saved: { color: mainTheme.colors.neutral_7 },
});
