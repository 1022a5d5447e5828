/*
 * Draws one recipe of the row: a square picture, up to two lines of name and, in edit mode, a
 * delete button over the corner. `isEditMode` drives the button's animation as well as whether it
 * can be reached or pressed, so while hidden it lets touches through to the card below. The button
 * is a sibling of the touchable card, which keeps the two presses apart.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useTranslation } from '#/i18n';
import { outOfReach } from '#/platform/screen/outOfReach';
import { Avatar } from '#/ui/avatars/Avatar';
import { IconButton } from '#/ui/icon/IconButton';
import { SquareImage } from '#/ui/media/SquareImage';
import { Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useProgress } from '../useProgress';
import type { GroceryListRecipe } from './useListRecipes';

const { colors } = mainTheme;

/**
 * The loading skeleton sizes its placeholders with this too, so a change here alters both.
 */
export const CARD_SIZE = 106;

type Props = {
  recipe: GroceryListRecipe;
  isEditMode: boolean;
  showsAdder: boolean;
  onPress: () => void;
  onDeletePress: () => void;
};

export function RecipeCard({ recipe, isEditMode, showsAdder, onPress, onDeletePress }: Props) {
  const { t } = useTranslation();
  // The adder's profile may be missing, and then no disc is drawn even if `showsAdder` is true. A
  // username "mara" falls back to "MA", an empty or missing one to "??".
  const { name, media, addedByUserProfile: adder } = recipe;
  const editing = useProgress(isEditMode);
  // At progress 0 the button is invisible and unshifted. At 1 it is opaque and moved by 14, which
  // turns its `right: 18` into a gap of 4, the same as at the top.
  const sliding = useAnimatedStyle(() => ({
    opacity: editing.get(),
    transform: [{ translateX: 14 * editing.get() }],
  }));

  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={onPress}
        style={styles.card}
      >
        <SquareImage media={media?.[0]} size={CARD_SIZE} iconSize={60} />
        {showsAdder && adder && (
          <View style={[styles.disc, styles.adder]}>
            <Avatar
              src={adder.profile_photo}
              size={32}
              fallbackText={adder.username?.slice(0, 2).toUpperCase() || '??'}
            />
          </View>
        )}
        <Title6 numberOfLines={2}>{name}</Title6>
      </TouchableOpacity>
      <Animated.View
        {...outOfReach(!isEditMode)}
        pointerEvents={isEditMode ? 'auto' : 'none'}
        style={[styles.delete, sliding]}
      >
        <IconButton
          name="Delete"
          accessibilityLabel={t('Editor.Delete', { name })}
          size={24}
          fill={colors.primary_1}
          disabled={!isEditMode}
          onPress={onDeletePress}
          style={styles.disc}
        />
      </Animated.View>
    </View>
  );
}

/**
 * The adder's disc starts at 106 - 8 - 36 = 62, so it ends 8 above the picture's lower edge.
 */
const styles = StyleSheet.create({
  card: { width: CARD_SIZE, gap: 8 },
  disc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.shade_1,
  },
  adder: { position: 'absolute', left: 8, top: CARD_SIZE - 8 - 36 },
  delete: { position: 'absolute', top: 4, right: 18 },
});
