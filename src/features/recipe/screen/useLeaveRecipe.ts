import { CommonActions, useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';

/** Back to where the recipe was opened, or home when a link opened it. */
export function useLeaveRecipe(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.dispatch(resetToMainTabs);
  };
}

export const resetToMainTabs = CommonActions.reset({
  index: 0,
  routes: [{ name: SCREENS.ROOT.MAIN_TABS }],
});
