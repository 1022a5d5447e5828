import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { TextButton } from '#/ui/buttons/TextButton';
import { mainTheme } from '#/ui/theme';

import { DeleteItemsDialogue } from '../items/DeleteItemsDialogue';

const control = { fontName: 'Title_5', height: 44 } as const;

type Props = {
  isEditMode: boolean;
  setIsEditMode: (isOn: boolean) => void;
  isListEmpty: boolean;
  onClearAllPress: () => void;
};

/** Give it the list's id as `key`: its question is about one list. */
export function EditControls({ isEditMode, setIsEditMode, isListEmpty, onClearAllPress }: Props) {
  const { t } = useTranslation();
  const [isAsking, setIsAsking] = useState(false);
  const [editWidth, setEditWidth] = useState(0);

  return (
    <View style={styles.row}>
      {isEditMode && (
        <TextButton
          {...control}
          title={t('GroceryHeader.ClearAll.title')}
          color={mainTheme.colors.neutral_7}
          style={styles.clear}
          onPress={isListEmpty ? onClearAllPress : () => setIsAsking(true)}
        />
      )}
      <View
        onLayout={({ nativeEvent }) => {
          if (!isEditMode) setEditWidth(nativeEvent.layout.width);
        }}
      >
        <TextButton
          {...control}
          title={t(isEditMode ? 'GroceryHeader.Done.title' : 'GroceryHeader.Edit.title')}
          // A second tap where "Edit" stood mustn't meet what deletes everything.
          style={isEditMode && [styles.done, { minWidth: editWidth }]}
          onPress={() => setIsEditMode(!isEditMode)}
        />
      </View>
      {isAsking && (
        <DeleteItemsDialogue
          onCancel={() => setIsAsking(false)}
          onConfirm={() => {
            setIsAsking(false);
            onClearAllPress();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', gap: 20, marginStart: 'auto' },
  clear: { flexShrink: 1 },
  done: { justifyContent: 'flex-end' },
});
