/*
 * Shows recipes as cards or rows and leaves layout and paging to `TileOrRowList`, to which the
 * remaining list props pass through. For each recipe it looks up a creator among those given and
 * hands it to the card or row. Cards get their navigation from here; a row brings its own, with
 * the same target and params.
 */
import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import type { ResolvedCreator } from '#/core/creators/creators';
import { getOriginalCreatorId } from '#/core/recipes/helpers';
import { useTranslation } from '#/i18n';

import type { KitchenListItem } from '../body/kitchenOrder';
import { RecipeGridItemNew } from '../recipeCard/RecipeGridItemNew';
import { CreateNewButton } from './CreateNewButton';
import { RecipeListItem } from './RecipeListItem';
import { LIST_SIDE, type ListProps, TileOrRowList } from './TileOrRowList';
import { useGridLayout } from './useGridLayout';

type Props = ListProps & {
  /**
   * Each `uid` becomes the key of a list item, so a recipe must not occur twice.
   */
  data: readonly KitchenListItem[];
  /**
   * Keyed by the id that `getOriginalCreatorId` returns for a recipe.
   */
  creators?: Record<string, ResolvedCreator>;
  /** Adds the way to a new recipe. */
  onCreateRecipePress?: () => void;
};

/** Recipes in rows, or as cards three by three. */
export function RecipesList({ creators = {}, onCreateRecipePress, ...list }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Three columns have two gaps between them: on a window 390 wide a card gets (390 - 2 * 10 - 2 *
  // 18) / 3, about 111.3. The numbers must match the `grid` below, whose cells are padded by half
  // a gap at each side.
  const width = useGridLayout(3, 10, LIST_SIDE, LIST_SIDE);
  // May be undefined despite its type, when the recipe has no such id or `creators` lacks it. A
  // row then relies on what the store knows.
  const creatorOf = (recipe: KitchenListItem) => creators[getOriginalCreatorId(recipe) ?? ''];

  return (
    <TileOrRowList
      {...list}
      grid={{ columns: 3, gap: 10, rowGap: 20 }}
      createButton={
        onCreateRecipePress && (
          <CreateNewButton
            type="recipe"
            size={list.isGridView ? width : undefined}
            title={t('YourKitchen.RecipeList.CreateRecipe.title')}
            onPress={onCreateRecipePress}
          />
        )
      }
      renderItem={(recipe) =>
        list.isGridView ? (
          <RecipeGridItemNew
            recipe={recipe}
            creator={creatorOf(recipe)}
            width={width}
            thumbnailSize="720x720"
            isCreatorPillButtonVisible={false}
            onPress={() =>
              navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {
                screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
                params: { recipeId: recipe.uid, recipe },
              })
            }
          />
        ) : (
          <RecipeListItem recipe={recipe} creator={creatorOf(recipe)} />
        )
      }
    />
  );
}
