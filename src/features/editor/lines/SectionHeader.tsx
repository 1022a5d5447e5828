/*
 * Draws the title line of a section, with a delete button when `onDelete` is given. What is typed
 * is held by `useTyping` and handed to `onRename` through `commit`, which runs when the field
 * loses focus.
 */
import { StyleSheet, View } from 'react-native';

import { submitsOnReturn } from '#/platform/screen/returnKey';
import { TextInputTitle3 } from '#/ui/text';

import { useTyping } from '../form/typing';
import { DeleteButton } from './DeleteButton';
import { lineStyles } from './lineStyles';

type Props = {
  title: string;
  placeholder: string;
  autoFocus: boolean;
  onRename: (title: string) => void;
  onReturn: () => void;
  /** The first section can't be deleted. */
  onDelete?: () => void;
};

export function SectionHeader({
  title,
  placeholder,
  autoFocus,
  onRename,
  onReturn,
  onDelete,
}: Props) {
  // Stored and returned text are trimmed alike: " Sauce " is renamed to "Sauce", and a title of
  // spaces becomes empty. The delete button then falls back to the placeholder for its name.
  const { value, onChangeText, commit } = useTyping(title, (typed) => {
    onRename(typed.trim());
    return typed.trim();
  });
  return (
    <View style={[lineStyles.line, styles.reversed]}>
      {/* Before the title for the Tab key: behind it, the next line's first blank would press this. */}
      {onDelete && <DeleteButton name={value || placeholder} onPress={onDelete} />}
      <TextInputTitle3
        {...submitsOnReturn(onReturn)}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        autoFocus={autoFocus}
        value={value}
        onChangeText={onChangeText}
        onBlur={commit}
        style={lineStyles.text}
      />
    </View>
  );
}

/**
 * Puts the button, which is first in the tree, at the far end of the line on screen; the order for
 * the Tab key stays as written.
 */
const styles = StyleSheet.create({ reversed: { flexDirection: 'row-reverse' } });
