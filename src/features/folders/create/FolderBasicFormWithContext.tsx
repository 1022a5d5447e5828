/*
 * Binds the name input and its counter to the form around them. The text lives in the form alone,
 * so clearing it there empties both.
 */
import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { CharacterCounter } from '#/ui/inputs/CharacterCounter';
import { CustomBottomSheetTextInput } from '#/ui/inputs/CustomBottomSheetTextInput';

import type { FolderFormValues } from './folderFormValues';

/**
 * Shared by the input and the counter, so that the count ends where typing does.
 */
const MAX_NAME_LENGTH = 50;

/** The name field of the folder form around it. */
export function FolderBasicFormWithContext({ onSubmit }: { onSubmit: () => void }) {
  const { t } = useTranslation();
  // No `control` is passed, so this has to be drawn inside a FormProvider, as FolderBasicForm
  // does.
  const { field } = useController<FolderFormValues, 'name'>({
    name: 'name',
    rules: { required: true },
  });
  return (
    <View style={styles.field}>
      <CustomBottomSheetTextInput
        autoFocus
        title={t('Actions.Folder.createFolder.name')}
        maxLength={MAX_NAME_LENGTH}
        returnKeyType="done"
        value={field.value}
        onChangeText={field.onChange}
        onSubmitEditing={onSubmit}
      />
      <CharacterCounter text={field.value} maxCharacter={MAX_NAME_LENGTH} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8, paddingVertical: 24, paddingHorizontal: 18 } });
