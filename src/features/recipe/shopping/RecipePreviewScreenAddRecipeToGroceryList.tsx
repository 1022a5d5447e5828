import { useRecipeContext } from '../screen/RecipeContext';
import { IngredientChoice } from './IngredientChoice';

export function RecipePreviewScreenAddRecipeToGroceryList() {
  const { recipe } = useRecipeContext();
  // A link may put another recipe in this one's place: that starts with everything ticked.
  return recipe && <IngredientChoice key={recipe.uid} recipe={recipe} />;
}
