import { eventBus } from '#/app/events';
import type { Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';
import { RecipeReviewsSection } from '#/features/reviews';

import { Card } from '#/ui/layout/Card';

import { useRecipeContext } from '../screen/RecipeContext';
import { TabPlace } from '../tabs/TabPlace';
import { useShouldHideDemoSurfaces } from '../useShouldHideDemoSurfaces';
import { showsReviews } from './showsReviews';

export function ReviewsCard({ recipe }: { recipe: Recipe }) {
  const userId = useAuth().user?.uid;
  const { mode, creator } = useRecipeContext();
  const isHidden = useShouldHideDemoSurfaces();
  if (isHidden || !showsReviews(recipe, mode, userId)) return null;
  return (
    <TabPlace
      recipeId={recipe.uid}
      subscribe={eventBus.subscribeToEventScrollToRecipeReviews}
      style={{ marginTop: 12 }}
    >
      <Card>
        <RecipeReviewsSection
          recipeId={recipe.uid}
          isReviewsDisabled={recipe.reviews_disabled}
          isRatingsDisabled={recipe.ratings_disabled}
          recipeName={recipe.name}
          recipeImage={recipe.media?.[0] ?? null}
          recipeCreator={creator}
        />
      </Card>
    </TabPlace>
  );
}
