import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import type { RecipePreviewNestedParams } from '#/app/routes';
import { useRead } from '#/core/async/useRead';
import { getCreatorByCreatorId } from '#/core/creators/creators';
import { fetchFullRecipe, fetchRecipe } from '#/core/recipes/documents';
import { canCookFrom, getOriginalCreatorId, isDmcaTakenDownRecipe } from '#/core/recipes/helpers';
import { checkIfRecipeInKitchen } from '#/core/recipes/kitchen';
import { type Recipe, RecipePreviewMode } from '#/core/recipes/records';
import { trackTasteProfileSignal } from '#/core/taste/signals';
import { useAuth } from '#/features/accounts';
import { onForeground } from '#/platform/device/appState';
import { createLogger } from '#/platform/logger';

import { getSessionTranslationLanguage } from '../translation/sessionTranslations';
import {
  ErrorInvalidUser,
  isFailedImport,
  loadFailedImport,
  loadRecipe,
  viewOfHeldRecipe,
} from './loadRecipe';
import { useRecipeContext } from './RecipeContext';
import { EMPTY_VIEW, type RecipeView } from './recipeView';
import { isOffline, reportFailure, showRecipeNotFound } from './reportFailure';
import { useLeaveRecipe } from './useLeaveRecipe';

const logger = createLogger({ screen: 'RecipePreviewNested' });

/** Puts the recipe of the route into the recipe context and keeps an eye on it. */
export function useRecipeLoading(params: RecipePreviewNestedParams | undefined): void {
  const {
    recipe: shown,
    creator: shownCreator,
    mode,
    setAllRecipeContextData,
    setRecipe,
    setMode,
    setCreator,
    translateRecipe,
  } = useRecipeContext();
  const { user, isAuthLoading } = useAuth();
  const userId = user?.uid;
  const viewedId = useRef<string>(undefined);
  const held = params?.recipe;
  const id = params?.recipeId ?? held?.uid;
  const hasFailed = isFailedImport(held);
  const leave = useLeaveRecipe(id);

  const wanted = !userId && isAuthLoading ? null : { userId, id };
  const { data: loaded, error } = useRead(wanted, async (source) => {
    if (!source.userId) throw new ErrorInvalidUser('User uid was null.');
    if (!source.id) throw new Error('Neither the recipe UID nor a recipe object was provided.');
    return held && hasFailed
      ? loadFailedImport(source.userId, held)
      : loadRecipe(source.userId, source.id);
  });

  const showHeld = useEffectEvent((recipeId: string | undefined) => {
    if (held && shown?.uid !== recipeId) setAllRecipeContextData(viewOfHeldRecipe(held));
  });

  const show = useEffectEvent((view: RecipeView) => {
    setAllRecipeContextData(view);
    if (hasFailed || !userId || viewedId.current === id) return;
    viewedId.current = id;
    trackView(userId, view);
  });

  const giveUp = useEffectEvent((error: unknown) => {
    if (isOffline(error) && held && canCookFrom(held)) {
      setAllRecipeContextData({ ...viewOfHeldRecipe(held), isLoading: false });
      return;
    }
    if (isOffline(error)) reportFailure('loadRecipe', error);
    // Whoever has signed out isn't looking for the recipe any more.
    else if (!(error instanceof ErrorInvalidUser)) showRecipeNotFound();
    leave();
  });

  // Before the first paint, so that what the opener holds never has the skeleton flash before it.
  useLayoutEffect(() => showHeld(id), [id]);

  useEffect(() => {
    if (loaded) show(loaded);
    else if (error) giveUp(error);
  }, [loaded, error]);

  // The form in which the recipe is changed lies above it, or an earlier start's is saved only now.
  // The phone's own copy may be older.
  const [changes, setChanges] = useState(0);
  useEffect(
    () =>
      eventBus.subscribeToEventRecipeUpdated(({ recipeId, platePhotoState }) => {
        if (recipeId === id && !platePhotoState) setChanges((count) => count + 1);
      }),
    [id],
  );
  const { data: changed } = useRead(loaded && changes > 0 && id ? { id, changes } : null, (asked) =>
    fetchFullRecipe(asked.id, true, false, { fromServer: true }),
  );
  // What stands around the recipe is as before, and over a slow line it would keep the change waiting.
  const showChanged = useEffectEvent((recipe: Recipe) => {
    const around = { creator: shownCreator, mode };
    setAllRecipeContextData({ ...EMPTY_VIEW, ...around, recipe, isLoading: false });
    const language = getSessionTranslationLanguage(recipe.uid);
    if (language) void translateRecipe(language, recipe.language);
  });
  useEffect(() => {
    if (changed) showChanged(changed);
  }, [changed]);

  // Over a slow connection the kitchen answers late, and only then can the recipe be saved.
  const { data: isSaved } = useRead(
    loaded?.isModeGuessed && userId && id ? { userId, id } : null,
    (asked) => checkIfRecipeInKitchen(asked.userId, asked.id),
  );
  const offerToSave = useEffectEvent(() => setMode(RecipePreviewMode.DISPLAY));
  useEffect(() => {
    if (isSaved === false) offerToSave();
  }, [isSaved]);

  // Its creator may answer late too.
  const { data: creator } = useRead(
    (loaded?.creator === undefined && getOriginalCreatorId(loaded?.recipe)) || null,
    getCreatorByCreatorId,
  );
  const showCreator = useEffectEvent(setCreator);
  useEffect(() => {
    if (creator) showCreator(creator);
  }, [creator]);

  // A recipe may be taken down while the app is in the background.
  const refreshIfTakenDown = useEffectEvent(async () => {
    if (!id || hasFailed) return;
    const fresh = await fetchRecipe(id, undefined, { fromServer: true }).catch(() => null);
    if (fresh && isDmcaTakenDownRecipe(fresh)) setRecipe(id, fresh);
  });
  useEffect(() => onForeground(refreshIfTakenDown), []);
}

function trackView(userId: string, { recipe, creator }: RecipeView) {
  if (!recipe) return;
  trackEvent('recipe_viewed', {
    recipe_id: recipe.uid,
    recipe_name: recipe.name,
    owner_uid: recipe.owner_uid,
    creator_id: recipe.creator_id,
    creator_username: creator?.username,
  });
  trackTasteProfileSignal({
    userId,
    type: 'recipe_viewed',
    recipeId: recipe.uid,
    signalKey: `view_${recipe.uid}`,
    source: 'mobile',
  }).catch((error) => logger.warn('Taste signal not written', { error }));
}
