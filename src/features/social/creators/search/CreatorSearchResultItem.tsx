/*
 * Draws one pressable row: a round creator picture and, beside it, a name of at most two lines.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { CreatorDefaultProfile } from '#/ui/avatars/CreatorDefaultProfile';
import { Title5 } from '#/ui/text';

/**
 * Gives the picture and its frame their width and height; the frame's corner radius is half of it,
 * 78 / 2 = 39, which turns the square into a circle.
 */
const SIZE = 78;

type Props = { image: MediaItem | null; name: string; onPress: () => void };

export const CreatorSearchResultItem = ({ image, name, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
    <View style={styles.picture}>
      <CreatorDefaultProfile width={SIZE} height={SIZE} image={image} />
    </View>
    <Title5 numberOfLines={2} style={styles.name}>
      {name}
    </Title5>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, overflow: 'hidden' },
  name: { flex: 1 },
});
