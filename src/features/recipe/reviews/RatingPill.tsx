import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { eventBus } from '#/app/events';
import { useLive } from '#/core/backend/live';
import { isRecipeEditedByUser } from '#/core/recipes/helpers';
import type { Recipe } from '#/core/recipes/records';
import { subscribeToRecipeReviewStats } from '#/core/reviews/reading';
import { useAuth } from '#/features/accounts';

import { ReviewIndicator } from '../header/ReviewIndicator';
import { useRecipeContext } from '../screen/RecipeContext';
import { useShouldHideDemoSurfaces } from '../useShouldHideDemoSurfaces';
import { showsReviews } from './showsReviews';

const FADE = { duration: 300 };

/** The recipe's average, which leads to its reviews. */
export function RatingPill({ recipe }: { recipe: Recipe }) {
  const userId = useAuth().user?.uid;
  const { mode } = useRecipeContext();
  const isHidden = useShouldHideDemoSurfaces();
  const isWanted =
    !isHidden && showsReviews(recipe, mode, userId) && !isRecipeEditedByUser(recipe, userId);
  return isWanted ? <LivePill key={recipe.uid} recipeId={recipe.uid} /> : null;
}

function LivePill({ recipeId }: { recipeId: string }) {
  const { data: stats, isLoading } = useLive(recipeId, subscribeToRecipeReviewStats, null);
  const appeared = useSharedValue(0);
  const rising = useAnimatedStyle(() => ({
    opacity: appeared.get(),
    transform: [{ translateY: 8 * (1 - appeared.get()) }],
  }));
  useEffect(() => {
    if (!isLoading) appeared.set(withTiming(1, FADE));
  }, [appeared, isLoading]);

  if (isLoading) return null;
  return (
    <Animated.View style={rising}>
      <ReviewIndicator
        averageScore={stats?.total_ratings ? stats.average_score : null}
        onPress={() => eventBus.publishEventScrollToRecipeReviews({ recipeId })}
      />
    </Animated.View>
  );
}
