import { useEffect, useEffectEvent, useState } from 'react';

import { eventBus } from '#/app/events';
import { findRecipeForPostImportHighlight, type ImportIdentity } from '#/features/import';

import type { KitchenListItem } from '#/features/kitchen';

type Props = { recipes: readonly KitchenListItem[]; isHomeFocused: boolean };

/** A number of its own makes every run new to the card, also a second one on the same recipe. */
export type HighlightSession = { recipeUid: string; sessionId: number; isOver: boolean };

/** Leads to the recipe that an import has brought, once it is ready and the kitchen is in view. */
export function usePostImportLandingHighlight({ recipes, isHomeFocused }: Props) {
  const [awaited, setAwaited] = useState<ImportIdentity | null>(null);
  const [isOverlayShown, setIsOverlayShown] = useState(false);
  const [session, setSession] = useState<HighlightSession>();

  const awaitImport = useEffectEvent((recipeId?: string, kitchenDocUid?: string) =>
    setAwaited({
      recipeId,
      kitchenDocUid,
      uidsBeforeImport: new Set(recipes.map(({ uid }) => uid)),
    }),
  );
  useEffect(() => {
    const subscriptions = [
      eventBus.subscribeToEventRecipeImported(({ recipeId, userKitchenRecipeDocUid }) =>
        awaitImport(recipeId, userKitchenRecipeDocUid),
      ),
      eventBus.subscribeToEventRecipeImportLoadingScreenShown(() => setIsOverlayShown(true)),
      eventBus.subscribeToEventRecipeImportLoadingScreenHidden(() => setIsOverlayShown(false)),
    ];
    return () => {
      for (const stop of subscriptions) stop();
    };
  }, []);

  const target = awaited && findRecipeForPostImportHighlight(recipes, awaited);
  if (target && isHomeFocused && !isOverlayShown) {
    setAwaited(null);
    setSession({
      recipeUid: target.uid,
      sessionId: (session?.sessionId ?? 0) + 1,
      isOver: false,
    });
  }

  const highlightSession = session?.isOver ? undefined : session;
  return {
    highlightSession,
    /** Already stands first, although its highlight can't play yet. */
    pinnedRecipeUid: highlightSession?.recipeUid ?? target?.uid,
    isHomeContentSuppressedDuringImport: isOverlayShown,
    onHighlightAnimationComplete: () => session && setSession({ ...session, isOver: true }),
  };
}
