/*
 * Draws a bar along the bottom edge of the screen with a single button for saving the recipe. The
 * mode in the recipe context decides what a press does: in PREVIEW it names the folder sheet as
 * active in the store, otherwise it starts the save at once. While that save runs, the button is
 * inactive and shows as loading.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type Recipe, RecipePreviewMode } from '#/core/recipes/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { mainTheme } from '#/ui/theme';

import { useRecipeContext } from './RecipeContext';
import { useSaveRecipe } from './useRecipeActions';

const { colors } = mainTheme;

/** Offers somebody else's recipe for one's own kitchen; a preview asks for the folders first. */
export function SaveBar({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { isSaving, handleSaveRecipe } = useSaveRecipe(recipe);
  const dispatch = useAppDispatch();
  const isPreview = useRecipeContext().mode === RecipePreviewMode.PREVIEW;
  const askForFolders = () => dispatch(setActiveSheet({ sheet: 'SAVE_TO_FOLDER' }));
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 18 }]}>
      <LinearGradientActionButton
        text={t('RecipePreviewScreen.MenuOptions.SaveToKitchen')}
        isActive={!isSaving}
        isLoading={isSaving}
        defaultColor={colors.primary}
        onPress={isPreview ? askForFolders : handleSaveRecipe}
      />
    </View>
  );
}

/**
 * The bar is laid over the content and takes no room in the layout. The component's paddingBottom
 * overrides this padding at the bottom only: an inset of 34 gives 52 there and 18 on the other
 * sides.
 */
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
