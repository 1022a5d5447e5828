import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import type { GroceryItem } from '#/core/grocery/records';
import { usePreferences } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { pressedByKey } from '#/platform/screen/pressKey';
import { isTapTooMany } from '#/ui/buttons/isTapTooMany';
import { TextInputSubtitle3 } from '#/ui/text';

import type { EditQueue } from '../editing/editQueue';
import { cardStyles } from './cardStyles';
import { ItemLabel } from './ItemLabel';
import { displayTextOf } from './itemText';
import { LeavingRow } from './LeavingRow';
import { RowIcons } from './RowIcons';

type Props = {
  item: GroceryItem;
  isEditMode: boolean;
  /** It was just ticked or deleted. */
  isRemoved: boolean;
  edits: EditQueue;
  /** The check box, or in edit mode the delete icon. */
  onPress: (item: GroceryItem) => void;
};

/** An item that is still to be bought. Memoised, as the list asks for all its rows at every tick. */
export const GroceryIngredientItem = memo(function GroceryIngredientItem({
  item,
  isEditMode,
  isRemoved,
  edits,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const units = usePreferences().userPreferences.preferredUnits;
  const text = displayTextOf(item, units);
  const press = () => isRemoved || onPress(item);

  return (
    <LeavingRow itemId={item.uid} isRemoved={isRemoved}>
      <Pressable
        accessibilityRole={isEditMode ? 'button' : 'checkbox'}
        accessibilityLabel={isEditMode ? t('Editor.Delete', { name: text }) : text}
        aria-checked={isEditMode ? undefined : isRemoved}
        // Ticks follow each other at one spot, as the list moves up, and can be taken back.
        onPress={(event) => (isEditMode && isTapTooMany(event)) || press()}
        {...(!isEditMode && pressedByKey(' ', press))}
        style={cardStyles.box}
      >
        <RowIcons isEditMode={isEditMode} isChecked={isRemoved} />
      </Pressable>
      {isEditMode ? (
        <TextInputSubtitle3
          key={item.uid}
          accessibilityLabel={text}
          defaultValue={edits.textOf(item) ?? text}
          onChangeText={(typed) => edits.note(item, typed, text)}
          style={styles.input}
        />
      ) : (
        <ItemLabel item={item} units={units} lines={2} isStruck={isRemoved} />
      )}
    </LeavingRow>
  );
});

const styles = StyleSheet.create({
  input: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingHorizontal: 0 },
});
