import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSending } from '#/core/async/useSending';
import { newGroceryListId } from '#/core/grocery/lists';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { CharacterCounter } from '#/ui/inputs/CharacterCounter';
import { CustomBottomSheetTextInput } from '#/ui/inputs/CustomBottomSheetTextInput';
import { ActionBottomSheetFooter } from '#/ui/sheets/ActionBottomSheetFooter';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { colors } from '#/ui/theme';

import { handleError } from '../handleError';

const LONGEST_NAME = 12;

type Props = {
  title: string;
  label: string;
  buttonText: string;
  initialName?: string;
  /** Rejects when it failed. `newId` is the same for every try, so that no list is made twice. */
  onSubmit: (name: string, newId: string) => Promise<unknown>;
  onClose: () => void;
};

/** The inside of a sheet that asks for a name. It starts anew with each opening of the sheet. */
export function NameForm({ title, label, buttonText, initialName = '', onSubmit, onClose }: Props) {
  const { t } = useTranslation();
  const [text, setText] = useState(initialName);
  const [newId] = useState(newGroceryListId);
  const { send, status } = useSending({ onFailure: handleError });
  // The button stays busy while the sheet slides away.
  const isBusy = status === 'loading' || status === 'succeeded';
  const buttonStatus = isBusy ? 'loading' : 'idle';

  const name = text.trim();
  // The field takes more: a Chinese word is typed in Latin letters, and counts them until it is chosen.
  const isTooLong = name.length > LONGEST_NAME && name !== initialName;

  async function submit() {
    if (!name || isTooLong || isBusy || !(await send(() => onSubmit(name, newId)))) return;
    triggerHaptic();
    onClose();
  }

  return (
    <>
      <BottomSheetHeader title={title} onPressLeft={onClose} />
      <View style={styles.field}>
        <CustomBottomSheetTextInput
          autoFocus
          title={label}
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
        />
        <CharacterCounter
          text={text}
          maxCharacter={LONGEST_NAME}
          characterText={` ${t('Actions.characters')}`}
          textColor={isTooLong ? colors.error_2 : undefined}
        />
      </View>
      <ActionBottomSheetFooter
        leftButtonText={t('Actions.Clear')}
        leftButtonAction={() => setText('')}
        type="dynamic_async"
        asyncButtonApiStatus={isTooLong ? 'disabled' : buttonStatus}
        rightButtonText={buttonText}
        rightButtonAction={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({ field: { gap: 8, paddingVertical: 24, paddingHorizontal: 18 } });
