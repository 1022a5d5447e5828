import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { useSending } from '#/core/async/useSending';
import { checkRecipeExistsInList, getItemsAround, putItemsOfRecipe } from '#/core/grocery/items';
import { untilKept } from '#/core/grocery/kept';
import type { GroceryList } from '#/core/grocery/records';
import type { Recipe } from '#/core/recipes/records';

import { reportFailure } from '../screen/reportFailure';
import { chosenItems } from './chosenItems';

type Wanted = {
  recipe: Recipe;
  selection: ReadonlySet<string>;
  scale: number;
  userId: string | undefined;
};

const onFailure = (error: unknown) => reportFailure('addIngredientsToList', error);

/** From the choice of a list to that list's tab. A list that holds the recipe waits for a "Replace". */
export function useAddToList({ recipe, selection, scale, userId }: Wanted) {
  const navigation = useNavigation();
  const [pendingList, setPendingList] = useState<GroceryList | null>(null);
  const { send, isSending } = useSending({ onFailure });

  async function addIngredientsToList(listId: string, replaces: boolean) {
    if (!userId) return;
    const items = chosenItems({ recipe, selection, scale, userId });
    if (items.length === 0 && !replaces) return;
    const isDone = await send(async () => {
      const onList = await getItemsAround(listId, recipe.uid);
      const change = putItemsOfRecipe(listId, recipe, items, userId, onList);
      await untilKept(change, onFailure);
    });
    // Whoever has left meanwhile stays where they went.
    if (!isDone || items.length === 0 || !navigation.isFocused()) return;
    navigate(SCREENS.ROOT.MAIN_TABS, {
      screen: SCREENS.MAIN_TABS.GROCERY_LIST,
      params: { listId },
    });
    // Whoever cooks is asked whether to leave, and goes on at the recipe otherwise.
    if (navigation.isFocused()) navigation.goBack();
  }

  async function handleGroceryListSelection(list: GroceryList) {
    let holdsRecipe = false;
    const isKnown = await send(async () => {
      holdsRecipe = await checkRecipeExistsInList(list.uid, recipe.uid);
    });
    if (!isKnown) return;
    if (holdsRecipe) setPendingList(list);
    else await addIngredientsToList(list.uid, false);
  }

  async function handleReplaceRecipe() {
    setPendingList(null);
    if (pendingList) await addIngredientsToList(pendingList.uid, true);
  }

  return {
    isSending,
    pendingList,
    addIngredientsToList,
    handleGroceryListSelection,
    handleReplaceRecipe,
    handleCancelDuplicate: () => setPendingList(null),
  };
}
