import { View } from 'react-native';

import { TextInputTitle3 } from '#/ui/text';

import { useTyping } from '../form/typing';
import { DeleteButton } from './DeleteButton';
import { lineStyles } from './lineStyles';

type Props = {
  title: string;
  placeholder: string;
  autoFocus: boolean;
  onRename: (title: string) => void;
  /** The first section can't be deleted. */
  onDelete?: () => void;
};

export function SectionHeader({ title, placeholder, autoFocus, onRename, onDelete }: Props) {
  const { value, onChangeText, commit } = useTyping(title, (typed) => {
    onRename(typed.trim());
    return typed.trim();
  });
  return (
    <View style={lineStyles.line}>
      <TextInputTitle3
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        returnKeyType="done"
        autoFocus={autoFocus}
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={commit}
        onBlur={commit}
        style={lineStyles.text}
      />
      {onDelete && <DeleteButton name={value || placeholder} onPress={onDelete} />}
    </View>
  );
}
