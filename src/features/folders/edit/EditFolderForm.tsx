/*
 * Edits a folder against a snapshot taken at the first render. The difference between that
 * snapshot and the watched values enables the save button, arms the leave guard and is what gets
 * written. The cover, the texts and the recipe rows change the same form through the provider, and
 * a successful save goes back one screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { eventBus } from '#/app/events';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import { updateFolder } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';
import { LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { useLeaveGuard } from '#/ui/dialogue/useLeaveGuard';
import { SaveModalHeader } from '#/ui/headers/SaveModalHeader';
import { SafeAreaContainerView } from '#/ui/layout';

import { EditFolderFormBody } from './EditFolderFormBody';
import { changesOf, type FolderForm, formOf } from './folderForm';

/** The button's dots show at least this long, which is as long as a row takes to fold away. */
const SUCCESS_PAUSE_MS = 500;

/** Begins with the folder as it is now; what others change meanwhile leaves the form alone. */
export function EditFolderForm({ folder }: { folder: RecipeFolder }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [start] = useState(() => formOf(folder));
  const form = useForm<FolderForm>({ defaultValues: start });
  const values = useWatch({ control: form.control }) as FolderForm;
  // Compared with `start` and not with the live folder, or a change from another device would
  // count as one made here.
  const hasChanges = Object.keys(changesOf(start, values)).length > 0;
  const { send, status } = useSending({
    timeLimitMs: LONG_TIMEOUT_MS,
    onFailure: showTryLaterModal,
  });
  // `start` stays as it was after a save, so `hasChanges` is still true then; without the status
  // the guard would ask about changes that are already written.
  const guard = useLeaveGuard(() => hasChanges && status !== 'succeeded');

  const write = (valid: FolderForm) =>
    send(async () => {
      // The last argument is the recipe list that the change set out from: `start.recipes` here,
      // and `valid.recipes` in the second write, which follows this one.
      await updateFolder(folder.uid, changesOf(start, valid), start.recipes);
      eventBus.publishEventFolderUpdated({ folderId: folder.uid });
      // The pause is part of `send`, so the save doesn't count as done before a late removal has
      // been looked for.
      await new Promise((resolve) => setTimeout(resolve, SUCCESS_PAUSE_MS));
      // A row that was still folding away at the press has left the form by now.
      const recipes = form.getValues('recipes');
      // Say five recipes were sent while one row was folding: the form now has four, and the
      // shorter list is written too. An equal length means that no row has left since.
      if (recipes.length < valid.recipes.length) {
        await updateFolder(folder.uid, { recipes }, valid.recipes);
      }
    });

  function save() {
    if (status === 'succeeded') return;
    Keyboard.dismiss();
    // `write` runs only if the rules that the text fields have registered are met.
    void form.handleSubmit(write)();
  }

  return (
    <SafeAreaContainerView omitTopPadding>
      <SaveModalHeader
        useSafeArea
        leftText={t('EditFolder.leftText')}
        onLeftPress={() => navigation.goBack()}
        title={t('EditFolder.text')}
        text={t('EditFolder.Save')}
        status={hasChanges ? status : 'disabled'}
        onPress={save}
        onSuccess={() => navigation.isFocused() && guard.pass(() => navigation.goBack())}
      />
      <FormProvider {...form}>
        <EditFolderFormBody recipeIds={start.recipes} />
      </FormProvider>
      <DialogueModal
        visible={guard.isAsking}
        title="Discard changes?"
        body="You have unsaved changes to this folder. Are you sure you want to discard them?"
        primaryButtonText="Keep editing"
        primaryButtonAction={guard.stay}
        secondaryButtonText="Discard"
        secondaryButtonAction={guard.leave}
        startsAtPrimary
      />
    </SafeAreaContainerView>
  );
}
