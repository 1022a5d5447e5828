import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { RouteParams } from '#/app/routes';
import { inTurns } from '#/core/async/inTurns';
import { useSending } from '#/core/async/useSending';
import { scaleAndConvertProcessedIngredientToGroceryItemIngredient as toItems } from '#/core/grocery/fromIngredients';
import { putItemsOfRecipe } from '#/core/grocery/items';
import { untilKept } from '#/core/grocery/kept';
import { fetchFullRecipe } from '#/core/recipes/documents';
import type { Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView } from '#/ui/layout';
import { AboveKeyboard } from '#/ui/layout/AboveKeyboard';
import { SearchInput } from '#/ui/search/SearchInput';
import { useSearchDelay } from '#/ui/search/useSearchDelay';

import { useOpenedList } from '../activeList/useOpenedList';
import { handleError } from '../handleError';
import { recipeIdsOf } from '../items/grouping';
import { NotAddedError, showNotAdded } from './notAdded';
import { RecipeSearchListFooter } from './RecipeSearchListFooter';
import { RecipeSearchListSelect } from './RecipeSearchListSelect';

const READ_AT_ONCE = 4;

/** Picks recipes of the kitchen, and puts all their ingredients on a list. */
export function AddRecipeToGroceryList() {
  const { groceryListId, existingRecipeIds } =
    useRoute<RouteProp<RouteParams, 'AddRecipeToGroceryList'>>().params;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const userId = useAuth().user?.uid ?? '';
  const [text, setText] = useState('');
  const [query, setQuery] = useState('');
  useSearchDelay(text, setQuery);

  const [picked, setPicked] = useState<Recipe[]>([]);
  const [addedIds, setAddedIds] = useState<string[]>([]);
  const { items } = useOpenedList();
  // Reading many recipes can take minutes, and others use the list meanwhile.
  const itemsNow = useRef(items);
  useEffect(() => {
    itemsNow.current = items;
  }, [items]);
  const { send, status, isSending } = useSending({
    timeLimitMs: null,
    onFailure: showNotAdded,
  });
  // Only what isn't on the list is on offer, also after a failure or when somebody else adds a recipe.
  const isSettled = !isSending && status !== 'succeeded';
  const gone = isSettled ? [...addedIds, ...recipeIdsOf(items)] : [];
  const selected = picked.filter(({ uid = '' }) => !gone.includes(uid));

  function toggle(recipe: Recipe) {
    triggerHaptic('medium');
    const others = selected.filter(({ uid }) => uid !== recipe.uid);
    setPicked(others.length < selected.length ? others : [...others, recipe]);
  }

  async function add() {
    if (!isSettled) return;
    setPicked(selected);
    const inTurn = inTurns(READ_AT_ONCE);
    const addOne = async ({ uid = '' }: Recipe) => {
      // A search hit has no ingredients, and those of a kitchen entry may be from before an edit.
      const { ingredients } = await inTurn(() => fetchFullRecipe(uid));
      const onList = itemsNow.current;
      // Somebody else's stays as they put it there, with its ticks.
      if (!recipeIdsOf(onList).includes(uid)) {
        const added = toItems(ingredients ?? [], 1, uid, userId);
        await untilKept(
          putItemsOfRecipe(groceryListId, { uid }, added, userId, onList),
          handleError,
        );
      }
      setAddedIds((ids) => [...ids, uid]);
    };
    const isAdded = await send(async () => {
      const results = await Promise.allSettled(selected.map(addOne));
      const failure = results.find((result) => result.status === 'rejected');
      const missing = selected.filter((_, index) => results[index]?.status === 'rejected');
      if (failure) throw new NotAddedError(missing, failure.reason);
    });
    if (isAdded && navigation.isFocused()) navigation.goBack();
  }

  return (
    <SafeAreaContainerView>
      <GoBackHeader type="title_left" isTitleLarge title={t('Home.Recipes.title')} />
      <View style={styles.search}>
        <SearchInput
          autoFocus={false}
          placeholder={t('AddRecipeToGroceryList.SearchPlaceholder.title')}
          textInput={text}
          setTextInput={setText}
        />
      </View>
      <AboveKeyboard>
        <RecipeSearchListSelect
          query={query}
          excludeRecipeIds={[...existingRecipeIds, ...gone]}
          selectedRecipes={selected}
          onToggleRecipe={toggle}
        />
        <RecipeSearchListFooter
          selectedRecipes={selected}
          buttonStatus={status === 'failed' ? 'idle' : status}
          onNext={add}
        />
      </AboveKeyboard>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: 18, paddingBottom: 12 },
});
