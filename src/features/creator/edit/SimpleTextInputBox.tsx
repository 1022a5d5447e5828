import { StyleSheet, View } from 'react-native';

import { Subtitle4, TextInputBody2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  maxLength: number;
  height: number;
};

/** A boxed text with its length below. */
export function SimpleTextInputBox({ height, onChangeText, ...input }: Props) {
  const length = `${input.value.length}/${input.maxLength}`;
  return (
    <View style={styles.box}>
      <TextInputBody2
        {...input}
        // It is one paragraph, but all of it shows.
        multiline
        onChangeText={(text) => onChangeText(text.replace(/\s*\n\s*/g, ' '))}
        accessibilityLabel={input.placeholder}
        style={[styles.input, { height }]}
      />
      <Subtitle4>{length}</Subtitle4>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', gap: 7 },
  input: {
    width: '100%',
    paddingVertical: 24,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_3,
    borderRadius: 8,
    fontSize: 15,
    textAlignVertical: 'top',
  },
});
