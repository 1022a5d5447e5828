/*
 * Shows a person's favourite plates in one row, each as wide as a slot on the own profile, and
 * hands the id of a pressed plate to the caller.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { UserPlate } from '#/core/plates/records';
import { useTranslation } from '#/i18n';
import { photoLabel } from '#/ui/photos/photoLabel';
import { Title3 } from '#/ui/text';

import { YourFavoriteItem } from '../favorites/YourFavoriteItem';
import { getFavoriteSlotWidth } from '../own/favoriteSlots';

type Props = { plates: readonly UserPlate[]; onOpen: (plateId: string) => void };

/** Somebody's favourite plates, to look at. */
export function FavoritesRow({ plates, onOpen }: Props) {
  const { t } = useTranslation();
  // A window 390 wide gives (390 - 60) / 4 = 82.5, rounded down to 82, so four plates always fit.
  const width = getFavoriteSlotWidth(useWindowDimensions().width);
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">{t('Favorites.Title')}</Title3>
      <View style={styles.plates}>
        {plates.map(({ uid, media }, place) => (
          <YourFavoriteItem
            key={uid}
            label={photoLabel(t, place + 1, t('Favorites.Title'))}
            mediaItem={media}
            width={width}
            onPress={() => onOpen(uid)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The padding of 18 and the gap of 8 are counted in getFavoriteSlotWidth; change them together, or
 * four plates no longer fill the row properly.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 18 },
  plates: { flexDirection: 'row', gap: 8 },
});
