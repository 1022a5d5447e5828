import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, type TextStyle } from 'react-native';

import { useTypingOnly } from '#/platform/screen/typingOnly';
import { getColorHexWithOpacity, mainTheme } from '#/ui/theme';

import { TEXT_MAX_FONT_MULTIPLIER_CONTENT } from './fontScale';
import { inputLook } from './inputLook';
import { hintFromRight } from './readFromRight';

const { typography, colors } = mainTheme;

type Font = Pick<TextStyle, 'fontFamily' | 'fontSize' | 'lineHeight'>;

export type PlainTextInputProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** Replaces the type size of the component. */
  textStyle?: Font;
};

function PlainTextInput({
  font,
  textStyle,
  style,
  ...input
}: PlainTextInputProps & { font: Font }) {
  const typing = useTypingOnly(input);
  return (
    <TextInput
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
      placeholderTextColor={colors.neutral_6}
      cursorColor={colors.primary_1}
      selectionColor={getColorHexWithOpacity(colors.primary_1, 0.2)}
      selectionHandleColor={colors.primary_1}
      {...input}
      {...typing}
      placeholder={hintFromRight(input.placeholder)}
      style={[textStyle ?? font, styles.input, input.allowFontScaling === false && unscaled, style]}
    />
  );
}

/** For a browser, which doesn't know `allowFontScaling`. */
const unscaled = { zoom: 1 } as object;

const styles = StyleSheet.create({
  input: { color: colors.text, paddingVertical: 0, ...inputLook },
});

export const TextInputBody2 = (input: PlainTextInputProps) => (
  <PlainTextInput {...input} font={typography.body2} />
);
export const TextInputSubtitle3 = (input: PlainTextInputProps) => (
  <PlainTextInput {...input} font={typography.subtitle3} />
);
export const TextInputTitle3 = (input: PlainTextInputProps) => (
  <PlainTextInput {...input} font={typography.title3} />
);
