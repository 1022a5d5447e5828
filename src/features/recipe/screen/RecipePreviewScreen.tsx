import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '#/app/routes';
import { useKeepAwake } from '#/platform/keepAwake';
import { useRecipeContext } from './RecipeContext';
import { RecipeDetailSkeleton } from './RecipeDetailSkeleton';
import { RecipePreview } from './RecipePreview';
import { useRecipeLoading } from './useRecipeLoading';

export function RecipePreviewScreen() {
  const { params } = useRoute<RouteProp<RouteParams, 'RecipePreviewNested'>>();
  const { recipe } = useRecipeContext();
  useRecipeLoading(params);
  // Nobody cooks with clean hands: the display has to stay on.
  useKeepAwake();
  return recipe ? <RecipePreview recipe={recipe} /> : <RecipeDetailSkeleton />;
}
