import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '#/app/routes';
import { useKeepAwake } from '#/platform/device/keepAwake';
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
  if (!recipe) return <RecipeDetailSkeleton />;
  // Another recipe starts at its top, without the ticks and the timer of the one before.
  return <RecipePreview key={recipe.uid} recipe={recipe} />;
}
