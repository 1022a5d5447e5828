import type { ResolvedCreator } from '#/core/creators/creators';
import { getOriginalCreatorId } from '#/core/recipes/helpers';
import type { Recipe } from '#/core/recipes/records';
import { selectUserById } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { getImportAuthor } from '#/features/import';
import { useTranslation } from '#/i18n';

/** Name and picture of whoever made the recipe: a creator's page or another person. */
export function useCreatorIdentity(recipe: Recipe, given?: ResolvedCreator) {
  const { t } = useTranslation();
  const id = getOriginalCreatorId(recipe) ?? '';
  const creator = useAppSelector(({ creatorsNew }) => creatorsNew.creatorsById[id]) ?? given;
  const person = useAppSelector((state) => selectUserById(state, id));
  const names = [
    creator?.name,
    getImportAuthor(recipe),
    // Recipes carry people's usernames, too.
    person?.username || person?.name,
    // A fork's own creator is whoever changed it.
    recipe.type === 'fork' ? '' : recipe.creator_name,
  ];
  return {
    name: names.map((name) => name?.trim()).find(Boolean) ?? t('Common.Unknown'),
    picture: creator?.media?.download_url ?? person?.profile_photo,
    isKnownCreator: creator !== undefined,
  };
}
