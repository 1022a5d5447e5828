/*
 * Draws the name and the description, each with a counter. `useTextField` binds a field to the
 * form around it and returns one set of props for the input and one for the counter. The rules
 * registered here are those that EditFolderForm's submit checks.
 */
import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { EDIT_FOLDER_FIELDS } from '#/ui/forms/formRules';
import { CharacterCounter } from '#/ui/inputs/CharacterCounter';
import { ShrinkingTextInput } from '#/ui/inputs/ShrinkingTextInput';
import { TextInputSubtitle3 } from '#/ui/text';
import { growing } from '#/ui/text/inputLook';
import { mainTheme } from '#/ui/theme';

import type { FolderForm } from './folderForm';

const { colors, typography } = mainTheme;

/** What an input needs, and its counter, which turns red when the text keeps the form from being saved. */
function useTextField(name: 'name' | 'description') {
  const { t } = useTranslation();
  const { placeholder, rules } = EDIT_FOLDER_FIELDS[name];
  const { field, fieldState } = useController<FolderForm, typeof name>({ name, rules });
  // With `ref` the form can put the focus on a field that fails its rules at saving.
  const { ref, value, onChange } = field;
  const most = rules.maxLength.value;
  // The form checks its rules only at the first submit, so the length is compared here as well.
  // With a limit of 50, the 51st character turns the counter red at once.
  const isWrong = fieldState.invalid || value.length > most;
  // Also the accessibility label, since a placeholder is gone as soon as there is text.
  const label = t(placeholder);
  return {
    input: { ref, value, onChangeText: onChange, placeholder: label, accessibilityLabel: label },
    counter: { text: value, maxCharacter: most, textColor: isWrong ? colors.error_2 : undefined },
  };
}

export function FolderTextFields() {
  const name = useTextField('name');
  const description = useTextField('description');
  return (
    <>
      <View style={styles.field}>
        <ShrinkingTextInput
          {...name.input}
          maxFontSize={32}
          minFontSize={15}
          textStyle={typography.title1}
          style={[styles.input, styles.name]}
        />
        <CharacterCounter {...name.counter} />
      </View>
      <View style={styles.field}>
        <TextInputSubtitle3
          {...description.input}
          multiline
          scrollEnabled={false}
          style={[styles.input, growing]}
        />
        <CharacterCounter {...description.counter} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  field: { alignItems: 'flex-end', gap: 4 },
  input: { width: '100%', paddingBottom: 8, borderBottomWidth: 1, borderColor: colors.neutral_3 },
  name: { height: 52, textAlign: 'center' },
});
