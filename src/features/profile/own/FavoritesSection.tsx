/*
 * Lays the favourites out in a row of slots, with a button that switches edit mode on and off.
 * Each slot is a plate, a free place or, while the favourites aren't known, a skeleton. Opening,
 * choosing and removing are passed up to the parent; only edit mode is kept here. A removed plate
 * therefore goes once the parent hands in a list without it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { UserPlate } from '#/core/plates/records';
import { useTranslation } from '#/i18n';
import { TextButton } from '#/ui/buttons/TextButton';
import { photoLabel } from '#/ui/photos/photoLabel';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';
import { Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { FAVORITE_HEIGHT, YourFavoriteItem } from '../favorites/YourFavoriteItem';
import { getFavoriteSlotWidth, inSlots } from './favoriteSlots';

type Props = {
  /**
   * Their uids serve as keys, so they must differ.
   */
  favorites: readonly UserPlate[];
  /** A place isn't free before that. */
  isUnknown: boolean;
  onOpen: (plate: UserPlate) => void;
  onChoose: () => void;
  onRemove: (plate: UserPlate) => void;
};

/** The four places for favourite plates. */
export function FavoritesSection({ favorites, isUnknown, onOpen, onChoose, onRemove }: Props) {
  const { t } = useTranslation();
  const width = getFavoriteSlotWidth(useWindowDimensions().width);
  const [isEditing, setIsEditing] = useState(false);

  // In edit mode a press on a plate does nothing, so a missed remove button doesn't open it. A
  // free place can still be filled then.
  function press(plate: UserPlate | null) {
    if (!plate) onChoose();
    else if (!isEditing) onOpen(plate);
  }

  // With two favourites, index 2 stays within reach of the keyboard, and index 3 is marked as
  // repeated because 3 > 2. A plate that is already there is shown even while isUnknown is true.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Title3 accessibilityRole="header">{t('Favorites.Title')}</Title3>
        <TextButton
          title={t(isEditing ? 'Favorites.Done' : 'Favorites.Edit')}
          fontName="Title_5"
          color={mainTheme.colors.neutral_7}
          onPress={() => setIsEditing(!isEditing)}
        />
      </View>
      <View style={styles.slots}>
        {inSlots(favorites).map((plate, slot) =>
          plate || !isUnknown ? (
            <YourFavoriteItem
              key={plate?.uid ?? slot}
              label={photoLabel(t, slot + 1, t('Favorites.Title'))}
              mediaItem={plate?.media}
              isRepeated={slot > favorites.length}
              width={width}
              isEditMode={isEditing}
              onPress={() => press(plate)}
              onRemove={plate ? () => onRemove(plate) : undefined}
            />
          ) : (
            <Skeleton key={slot} width={width} height={FAVORITE_HEIGHT} radius={12} />
          ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginVertical: 24, paddingHorizontal: 18 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  slots: { flexDirection: 'row', gap: 8 },
});
