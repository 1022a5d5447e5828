import { useEffect, useEffectEvent } from 'react';

import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { useLoadMore } from '#/core/async/useLoadMore';
import { useRead } from '#/core/async/useRead';
import type { Cursor } from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import { readCreator } from '#/core/creators/creators';
import { fetchCreatorFoldersForUsers } from '#/core/folders/folders';
import { fetchCreatorRecipes } from '#/core/recipes/queries';
import { useTranslation } from '#/i18n';

type Source = { creatorId: string };

async function foldersPage({ creatorId }: Source, after: Cursor | null) {
  const { docs, lastDoc, hasMore } = await fetchCreatorFoldersForUsers(creatorId, after, 4);
  return { datas: docs, cursor: lastDoc, hasMore };
}

async function recipesPage({ creatorId }: Source, after: Cursor | null) {
  const { recipes, lastDoc, hasMore } = await fetchCreatorRecipes(creatorId, after, 6);
  return { datas: recipes, cursor: lastDoc, hasMore };
}

/** The creator, and page by page what they show. */
export function useCreatorPage(creatorId: string) {
  const { t } = useTranslation();
  const source = creatorId ? { creatorId } : null;
  const { data: creator, isLoading, error, refresh } = useRead(creatorId || null, readCreator);
  const folders = useLoadMore(source, foldersPage);
  const recipes = useLoadMore(source, recipesPage);

  const reload = useEffectEvent(() => {
    void refresh();
    if (recipes.error) void recipes.refresh();
  });
  useEffect(() => eventBus.subscribe('CREATOR_PROFILE_UPDATED', () => reload()).unsubscribe, []);

  const { uid, name } = creator ?? {};
  useEffect(() => {
    if (name) trackEvent('creator_page_viewed', { creator_id: uid, creator_name: name });
  }, [uid, name]);

  /** What to say in place of the page; an empty text stands for a creator who isn't there. */
  function problemOf(): string | null {
    if (!creatorId) return 'No creator ID provided';
    const failure = (!creator && error) || (!recipes.datas.length && recipes.error);
    // The page comes by itself once the connection is back.
    if (isConnectionFailure(failure)) return t('ErrorMessages.RecipeImport.networkError');
    if (!creator) return error ? 'Failed to load creator profile' : '';
    return failure ? 'Failed to load creator recipes' : null;
  }

  return { creator, isLoading, folders, recipes, problem: problemOf() };
}
