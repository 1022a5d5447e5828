import {
  CommonActions,
  type NavigationState,
  type PartialState,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { eventBus } from '#/app/events';
import { navigationRef } from '#/app/navigationRef';
import { type RouteParams, SCREENS } from '#/app/routes';
import { useSending } from '#/core/async/useSending';
import { reasonText } from '#/core/failureText';
import { EXTENDED_TIMEOUT_MS, LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import { isRecipeMediaUploadError } from '#/core/media/recipeMedia';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { store } from '#/core/store/store';
import { type Translate, useTranslation } from '#/i18n';

import { RecipeForm } from './form/RecipeForm';
import type { RecipeFormValues } from './form/recipeFormValues';
import { recipeSaver } from './saving/recipeSaver';
import { keepUnsavedForm, unsavedForm } from './saving/unsavedForms';

const MARK_MS = 300;

function getCreateRecipeErrorMessage(error: Error, t: Translate) {
  if (isRecipeMediaUploadError(error)) return t('Editor.PhotosFailed');
  return reasonText(error, t('Editor.SaveFailed'));
}

/** The id of the recipe that a screen below the form shows. */
function shownIn(below: { state?: NavigationState | PartialState<NavigationState> } | undefined) {
  const screen = below?.state?.routes[0];
  if (screen?.name !== SCREENS.RECIPE.RECIPE_PREVIEW_NESTED) return undefined;
  const { recipeId, recipe } = screen.params as RouteParams['RecipePreviewNested'];
  return recipeId ?? recipe.uid;
}

const personNow = () => selectCurrentUserProfile(store.getState())?.uid;

/** Writes a recipe by hand, or changes the one that it is opened with. */
export function CreateRecipe() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { recipe, unsaved } = useRoute<RouteProp<RouteParams, 'CreateRecipe'>>().params ?? {};
  const [left] = useState(() => unsavedForm(unsaved));
  const [saveRecipe] = useState(() => left?.saveRecipe ?? recipeSaver(recipe));
  const savedId = useRef('');
  const bringBack = useRef<() => void>(undefined);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const { send, status, reset } = useSending({
    // The longest request, and the photos after it.
    timeLimitMs: EXTENDED_TIMEOUT_MS + LONG_TIMEOUT_MS,
    onFailure(error) {
      eventBus.publish('SHOW_ALERT', { message: getCreateRecipeErrorMessage(error, t) });
      eventBus.publishEventRecipeImportLoadingScreenDismissed({ forceDismiss: true });
      if (!isOpen.current) bringBack.current?.();
    },
  });

  const showTextAgain = useEffectEvent(reset);
  useEffect(() => {
    if (status !== 'failed' && status !== 'succeeded') return;
    const timer = setTimeout(() => showTextAgain(), MARK_MS);
    return () => clearTimeout(timer);
  }, [status]);

  const save = (values: RecipeFormValues, start: RecipeFormValues) => {
    const person = personNow();
    // Whoever has left the form meanwhile relies on the recipe being saved.
    bringBack.current = () => {
      if (!navigationRef.isReady() || personNow() !== person) return;
      const params = { recipe, unsaved: keepUnsavedForm({ start, values, saveRecipe }) };
      navigationRef.dispatch(StackActions.push(SCREENS.RECIPE.CREATE_RECIPE, params));
    };
    return send(async () => {
      eventBus.publishEventRecipeImportLoadingScreenShown();
      savedId.current = await saveRecipe(values);
      eventBus.publishEventRecipeImportLoadingScreenDismissed();
    });
  };

  function openRecipe() {
    // Whoever has gone elsewhere meanwhile stays there.
    if (!navigation.isFocused()) return;
    // The screen's own state doesn't tell what the others show.
    const open = navigationRef.getRootState()?.routes ?? [];
    // Whoever changes a recipe while cooking goes on there, with the timer and the ticks.
    if (shownIn(open.at(-2)) === savedId.current) return navigation.goBack();
    const params = {
      screen: SCREENS.RECIPE.RECIPE_PREVIEW_NESTED,
      params: { recipeId: savedId.current },
    };
    // Another recipe may be being written beneath, as when this form has come back.
    if (open.filter(({ name }) => name === SCREENS.RECIPE.CREATE_RECIPE).length > 1) {
      navigation.dispatch(StackActions.replace(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, params));
      return;
    }
    const routes = [
      { name: SCREENS.ROOT.MAIN_TABS },
      { name: SCREENS.RECIPE.RECIPE_PREVIEW_STACK, params },
    ];
    // A timer may run in the recipe beneath. Its question belongs there: here is nothing left to do.
    navigation.goBack();
    navigationRef.dispatch(CommonActions.reset({ index: 1, routes }));
  }

  return (
    <RecipeForm
      recipe={recipe}
      left={left}
      createButtonState={status}
      onNext={save}
      onSaved={openRecipe}
    />
  );
}
