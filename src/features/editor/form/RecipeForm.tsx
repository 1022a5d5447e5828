import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import type { Recipe } from '#/core/recipes/records';
import { closeAllSheets } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { LeaveQuestion } from '#/ui/dialogue/LeaveQuestion';
import { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';
import { SafeAreaContainerView } from '#/ui/layout';
import type { AsyncButtonStatus } from '#/ui/loading/useOutcomeMark';
import { useBottomSheetCleanup } from '#/ui/sheets/useBottomSheetCleanup';

import { TimeSheet } from '../details/TimeSheet';
import { RecipeAbout } from './RecipeAbout';
import { RecipeFormHeader } from './RecipeFormHeader';
import { isSame, type RecipeFormValues, startValuesOf, withFlatLists } from './recipeFormValues';
import { OpenFieldsContext, openFields } from './typing';

type Props = {
  recipe?: Recipe;
  /** The form as it was left, in place of the recipe. */
  left?: { start: RecipeFormValues; values: RecipeFormValues };
  createButtonState: AsyncButtonStatus;
  /** Gets the record when it is valid and has changed; tells whether it was saved. */
  onNext: (values: RecipeFormValues, start: RecipeFormValues) => Promise<boolean>;
  /** The way out after a save, on which nothing is asked. */
  onSaved: () => void;
};

export function RecipeForm({ recipe, left, createButtonState, onNext, onSaved }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [start] = useState(() => left?.start ?? startValuesOf(recipe));
  const [fields] = useState(openFields);
  const form = useForm<{ recipe: object }>({ defaultValues: left?.values ?? start });

  useEffect(() => void dispatch(closeAllSheets()), [dispatch]);
  useBottomSheetCleanup();

  function endEditing() {
    fields.endEditing();
    Keyboard.dismiss();
    return withFlatLists(form.getValues() as RecipeFormValues, start);
  }

  // What is being saved isn't lost by leaving, only by closing the app.
  const isSaving = createButtonState === 'loading';
  const guard = useLeaveGuard(
    (isClosingApp) => (isClosingApp || !isSaving) && !isSame(endEditing(), start),
  );

  function next() {
    const values = endEditing();
    void form.handleSubmit(async () => {
      if (isSame(values, start)) navigation.goBack();
      else if (await onNext(values, start)) guard.pass(onSaved);
    })();
  }

  return (
    <SafeAreaContainerView omitTopPadding>
      <RecipeFormHeader
        onNext={next}
        onCancel={() => navigation.goBack()}
        createButtonState={createButtonState}
      />
      <FormProvider {...form}>
        <OpenFieldsContext value={fields}>
          <RecipeAbout isSaving={isSaving} />
        </OpenFieldsContext>
        <TimeSheet />
      </FormProvider>
      <LeaveQuestion
        guard={guard}
        title={t('RecipeDescriptionInputPresenter.DialogueModal.title')}
        body={t('RecipeDescriptionInputPresenter.DialogueModal.body')}
        leave={t('RecipeDescriptionInputPresenter.DialogueModal.primaryButtonText')}
        stay={t('RecipeDescriptionInputPresenter.DialogueModal.secondaryButtonText')}
      />
    </SafeAreaContainerView>
  );
}
