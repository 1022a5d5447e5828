/*
 * Holds the state of the new folder's form and shares it with the name field through the form
 * context. The keyboard's done key and the right button use the same `submit`, and the left button
 * empties the name only.
 */
import { FormProvider, useForm } from 'react-hook-form';

import { useTranslation } from '#/i18n';
import type { AsyncButtonStatus } from '#/ui/loading/useOutcomeMark';
import { ActionBottomSheetFooter } from '#/ui/sheets/ActionBottomSheetFooter';

import { FolderBasicFormWithContext } from './FolderBasicFormWithContext';
import { FOLDER_FORM_DEFAULT_VALUES, type FolderFormValues } from './folderFormValues';

type Props = { onCreate: (values: FolderFormValues) => void; buttonState: AsyncButtonStatus };

export function FolderBasicForm({ onCreate, buttonState }: Props) {
  const { t } = useTranslation();
  const form = useForm({ defaultValues: FOLDER_FORM_DEFAULT_VALUES });
  // The name field registers its own `required` rule with this form, so an empty name ends here
  // and `onCreate` isn't called.
  const submit = form.handleSubmit((values) => onCreate(values));
  return (
    <FormProvider {...form}>
      <FolderBasicFormWithContext onSubmit={submit} />
      <ActionBottomSheetFooter
        type="dynamic_async"
        leftButtonText={t('Actions.Folder.createFolder.clear')}
        leftButtonAction={() => form.setValue('name', FOLDER_FORM_DEFAULT_VALUES.name)}
        rightButtonText={t('Actions.Folder.createFolder.create')}
        rightButtonAction={submit}
        asyncButtonApiStatus={buttonState}
      />
    </FormProvider>
  );
}
