/*
 * Ties the followed kitchen to a component's life. The first render draws what was fetched ahead,
 * the effect then takes that kitchen over, and each change is stored with the id of its user. The
 * returned calls go through a ref that is filled only while a kitchen is followed, so at other
 * times they do nothing.
 */
import { useEffect, useRef, useState } from 'react';

import type { FollowedKitchen } from './followKitchen';
import type { RefreshOptions } from './importedRecipes';
import { tellOfImports } from './importNews';
import { kitchenAhead, takeKitchen } from './kitchenAhead';
import { EMPTY_KITCHEN, type KitchenState } from './kitchenHolder';

/**
 * With nobody signed in no page will arrive, so isLoading must not stay true.
 */
const NOBODYS_KITCHEN: KitchenState = { ...EMPTY_KITCHEN, isLoading: false };

/** The kitchen of the signed-in person, newest first and further back on request. */
export function useKitchenRecipes(userId: string | undefined) {
  const [kitchen, setKitchen] = useState(() => ({ userId, state: kitchenAhead(userId) }));
  const followed = useRef<FollowedKitchen>(null);

  useEffect(() => {
    if (!userId) return;
    const started = takeKitchen(userId, (state) => {
      setKitchen({ userId, state });
      tellOfImports(state.recipes);
    });
    followed.current = started;
    return () => {
      followed.current = null;
      started.stop();
    };
  }, [userId]);

  // Nobody sees the kitchen of the person who was signed in before.
  const own = kitchen.userId === userId ? kitchen.state : undefined;
  return {
    ...(own ?? (userId ? EMPTY_KITCHEN : NOBODYS_KITCHEN)),
    loadMore: async () => followed.current?.loadMore(),
    retry: () => followed.current?.retry(),
    refreshRecipe: async (recipeId: string, options?: RefreshOptions) =>
      followed.current?.refreshRecipe(recipeId, options),
  };
}
