/*
 * Draws the card that adds a recipe, in the size of a recipe card so that it lines up with the
 * others in the carousel. The whole card is the button, label included.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { FITTING_LABEL, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { CARD_SIZE } from './RecipeCard';

export function CardAddNew({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.card}>
      <View style={styles.square}>
        <Icon name="Plus" size={24} />
      </View>
      <Title6 {...FITTING_LABEL}>{t('GroceryRecipeList.AddRecipe.addToList')}</Title6>
    </TouchableOpacity>
  );
}

/**
 * The square has only a height: it stretches to the card's width, which is also `CARD_SIZE`. The
 * margin leaves room at the end of the row.
 */
const styles = StyleSheet.create({
  card: { width: CARD_SIZE, gap: 8, marginEnd: 36 },
  square: {
    height: CARD_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: mainTheme.colors.neutral_1,
  },
});
