import { CommonActions, useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import { removeRecipeFromState } from '#/core/store/recipesSlice';
import { useAppDispatch } from '#/core/store/store';

/** Back to where the recipe was opened, or home when a link opened it. */
export function useLeaveRecipe(recipeId: string | undefined): () => void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return () => {
    if (navigation.canGoBack()) return navigation.goBack();
    if (recipeId) dispatch(removeRecipeFromState(recipeId));
    navigation.dispatch(resetToMainTabs);
  };
}

const resetToMainTabs = CommonActions.reset({
  index: 0,
  routes: [{ name: SCREENS.ROOT.MAIN_TABS }],
});
