/*
 * Fills the create card of the recipe grid with its translated texts and gives it the size of a
 * recipe, so that it fits its row.
 */
import { useTranslation } from '#/i18n';

import { CreateNewButton } from '../lists/CreateNewButton';
import { useKitchenSizes } from './kitchenSizes';

export function CreateRecipeCell({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <CreateNewButton
      type="recipe"
      size={useKitchenSizes().recipe}
      title={t('Home.Recipes.CreateRecipe.NextRecipe')}
      subtitle={t('Home.Recipes.CreateRecipe.FirstRecipe')}
      onPress={onPress}
    />
  );
}
