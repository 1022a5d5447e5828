/*
 * Gives the cards one tap handler, which first reports the tap and then runs the action for the
 * card's type. One action switches the assistant's mode, the other hides the assistant and leads
 * to another screen.
 */
import { useNavigation } from '@react-navigation/native';

import { buttonPressed } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { SCREENS } from '#/app/routes';
import { setAskKiroMode } from '#/core/store/askKiroSlice';
import { useAppDispatch } from '#/core/store/store';

import { AskKiroCardType } from './cardTypes';

/** Where each of the assistant's cards leads on the recipe screen. */
export function useAskKiroCards(): (type: AskKiroCardType) => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  // A Record over the card types, so a type added without an action doesn't compile.
  const actions: Record<AskKiroCardType, () => void> = {
    [AskKiroCardType.SCALE_AND_CONVERT]: () => dispatch(setAskKiroMode('CONVERT')),
    [AskKiroCardType.GROCERY_LIST]: () => {
      dispatch(setAskKiroMode('HIDDEN'));
      navigation.navigate(SCREENS.RECIPE.RECIPE_PREVIEW_SCREEN_ADD_RECIPE_TO_GROCERY_LIST);
      eventBus.publish('GL_RELOAD_LIST');
    },
  };
  return (type) => {
    buttonPressed(type, { screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED });
    actions[type]();
  };
}
