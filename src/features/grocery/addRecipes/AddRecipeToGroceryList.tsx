import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AddRecipeToGroceryListParams } from '#/app/routes';
import { useSending } from '#/core/async/useSending';
import type { Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { GoBackHeader } from '#/ui/headers/GoBackHeader';
import { SafeAreaContainerView } from '#/ui/layout';
import { SearchInput } from '#/ui/search/SearchInput';
import { useSearchDelay } from '#/ui/search/useSearchDelay';

import { handleError } from '../handleError';
import { RecipeSearchListFooter } from './RecipeSearchListFooter';
import { RecipeSearchListSelect } from './RecipeSearchListSelect';
import { recipeAdder } from './recipeAdder';

type Props = { route: { params: AddRecipeToGroceryListParams } };

/** Picks recipes of the kitchen, and puts all their ingredients on a list. */
export function AddRecipeToGroceryList({ route }: Props) {
  const { groceryListId, existingRecipeIds } = route.params;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const userId = useAuth().user?.uid ?? '';
  const [text, setText] = useState('');
  const [query, setQuery] = useState('');
  useSearchDelay(text, setQuery);

  const [picked, setPicked] = useState<Recipe[]>([]);
  const [addedIds, setAddedIds] = useState<string[]>([]);
  const [addRecipe] = useState(() => recipeAdder(groceryListId, userId));
  const { send, status, isSending } = useSending({ onFailure: handleError });
  // After a failure, only what didn't get onto the list is still on offer.
  const isSettled = !isSending && status !== 'succeeded';
  const gone = isSettled ? addedIds : [];
  const selected = picked.filter(({ uid = '' }) => !gone.includes(uid));

  function toggle(recipe: Recipe) {
    triggerHaptic('medium');
    const others = selected.filter(({ uid }) => uid !== recipe.uid);
    setPicked(others.length < selected.length ? others : [...others, recipe]);
  }

  async function add() {
    if (!isSettled) return;
    setPicked(selected);
    const addOne = async ({ uid = '' }: Recipe) => {
      await addRecipe(uid);
      setAddedIds((ids) => [...ids, uid]);
    };
    const isAdded = await send(() => Promise.all(selected.map(addOne)));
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
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', paddingHorizontal: 18, paddingBottom: 12 },
});
