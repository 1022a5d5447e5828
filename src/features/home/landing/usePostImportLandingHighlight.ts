/*
 * Turns a reported import into one run of the highlight. A report, heard live or found in
 * importUnderWay on mounting, is kept with the list as it was at that moment, and renders look for
 * its recipe from then on. Once it is found, home has focus and the overlay is gone, the awaited
 * import is swapped for a session; until then the recipe is handed out as pending.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { type EventPayloads, eventBus } from '#/app/events';
import { pickLatestReadyRecipeForDevPreview } from '#/features/import';
import type { KitchenListItem } from '#/features/kitchen';

import { type AwaitedImport, findLandingRecipe } from './awaitedImport';
import { forgetReportedImport, importUnderWay } from './importUnderWay';
import { useLandingPreview } from './useLandingPreview';

type Props = { recipes: readonly KitchenListItem[]; isHomeFocused: boolean };

/** A number of its own makes every run new to the card, also a second one on the same recipe. */
type HighlightSession = { recipeUid: string; sessionId: number; isOver: boolean };

/** Leads to the recipe that an import has brought, once it is ready and the kitchen is in view. */
export function usePostImportLandingHighlight({ recipes, isHomeFocused }: Props) {
  const [awaited, setAwaited] = useState<AwaitedImport | null>(null);
  const [isOverlayShown, setIsOverlayShown] = useState(false);
  const [session, setSession] = useState<HighlightSession>();

  const startHighlightSession = (recipeUid: string) =>
    setSession({ recipeUid, sessionId: (session?.sessionId ?? 0) + 1, isOver: false });

  // An effect event sees the recipes of the latest render, although the effect that subscribes
  // runs only on mounting.
  const awaitImport = useEffectEvent((reported: EventPayloads['RecipeImported']) =>
    setAwaited({ ...reported, kitchenBefore: recipes }),
  );
  useEffect(() => {
    setIsOverlayShown(importUnderWay.isOverlayShown);
    if (importUnderWay.reported) awaitImport(importUnderWay.reported);
    const subscriptions = [
      eventBus.subscribeToEventRecipeImported((reported) => awaitImport(reported)),
      eventBus.subscribeToEventRecipeImportLoadingScreenShown(() => setIsOverlayShown(true)),
      eventBus.subscribeToEventRecipeImportLoadingScreenHidden(() => setIsOverlayShown(false)),
    ];
    return () => {
      for (const stop of subscriptions) stop();
    };
  }, []);

  const target = awaited && findLandingRecipe(recipes, awaited);
  // Setting state while rendering makes React render again at once. Clearing awaited leaves that
  // next pass without a target; otherwise it would start session after session.
  if (target && isHomeFocused && !isOverlayShown) {
    setAwaited(null);
    startHighlightSession(target.uid);
  }

  const sessionId = session?.sessionId;
  // The report is dropped only when a session exists, so a screen that unmounts while still
  // waiting leaves it to the next one.
  useEffect(() => {
    if (sessionId) forgetReportedImport();
  }, [sessionId]);

  useLandingPreview(isHomeFocused, () => {
    const latest = pickLatestReadyRecipeForDevPreview(recipes);
    if (latest) startHighlightSession(latest.uid);
  });

  return {
    highlightSession: session && !session.isOver ? session : null,
    /** Ready, but its highlight can't play yet. */
    pendingLandingRecipeUid: target?.uid ?? null,
    isHomeContentSuppressedDuringImport: isOverlayShown,
    // The finished session stays in state, because the next one takes its number from it.
    onHighlightAnimationComplete: () => session && setSession({ ...session, isOver: true }),
  };
}
