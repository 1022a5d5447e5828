import { useEffect, useRef } from 'react';

import { getOriginalCreatorId } from '#/core/recipes/helpers';
import type { Recipe } from '#/core/recipes/records';
import { fetchCreators } from '#/core/store/creatorsSlice';
import { fetchProfileByUserId, selectUserById } from '#/core/store/profileSlice';
import { store, useAppDispatch, useAppSelector } from '#/core/store/store';

/**
 * Every creator known so far; those of the recipes are read when they are missing. An edited copy names only
 * its editor, so that the person whose recipe it was is read too.
 */
export function useCreatorsOf(recipes: readonly Recipe[]) {
  const dispatch = useAppDispatch();
  const creators = useAppSelector(({ creatorsNew }) => creatorsNew.creatorsById);
  /** Not every id has a page: people write recipes too. */
  const asked = useRef(new Set<string>());

  useEffect(() => {
    const ids = new Set(recipes.map((recipe) => getOriginalCreatorId(recipe) ?? ''));
    const missing = [...ids].filter((id) => id && !creators[id] && !asked.current.has(id));
    if (!missing.length) return;
    for (const id of missing) asked.current.add(id);
    const copied = new Set(recipes.filter(({ type }) => type === 'fork').map(getOriginalCreatorId));
    dispatch(fetchCreators(missing))
      .unwrap()
      .then((found) => {
        const isKnown = (id: string) =>
          found.some(({ uid }) => uid === id) || selectUserById(store.getState(), id);
        for (const userId of missing.filter((id) => copied.has(id) && !isKnown(id))) {
          dispatch(fetchProfileByUserId({ userId }));
        }
      })
      .catch(() => {
        // The next change of the list asks again.
        for (const id of missing) asked.current.delete(id);
      });
  }, [recipes, creators, dispatch]);

  return creators;
}
