import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { mainTheme } from '#/ui/theme';

import { useSaveRecipe } from './useRecipeActions';

const { colors } = mainTheme;

/** Offers somebody else's recipe for one's own kitchen. */
export function SaveBar({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { isSaving, handleSaveRecipe } = useSaveRecipe(recipe);
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 18 }]}>
      <LinearGradientActionButton
        text={t('RecipePreviewScreen.MenuOptions.SaveToKitchen')}
        isActive={!isSaving}
        isLoading={isSaving}
        defaultColor={colors.primary}
        onPress={handleSaveRecipe}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 18,
    borderTopWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
  },
});
