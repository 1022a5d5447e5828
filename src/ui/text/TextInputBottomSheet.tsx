import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useTypingOnly } from '#/platform/screen/typingOnly';
import { mainTheme } from '#/ui/theme';

import { TEXT_MAX_FONT_MULTIPLIER_CONTENT } from './fontScale';
import { inputLook } from './inputLook';
import { hintFromRight } from './readFromRight';
import { BottomSheetTextInput } from './sheetTextInput';

/** The text input for use inside a sheet, which moves up with the keyboard. */
export function TextInputBottomSheet({
  style,
  ...input
}: ComponentProps<typeof BottomSheetTextInput>) {
  const typing = useTypingOnly(input);
  return (
    <BottomSheetTextInput
      placeholderTextColor={mainTheme.colors.neutral_6}
      {...input}
      {...typing}
      placeholder={hintFromRight(input.placeholder)}
      maxFontSizeMultiplier={TEXT_MAX_FONT_MULTIPLIER_CONTENT}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...mainTheme.typography.body2,
    color: mainTheme.colors.text,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: mainTheme.colors.neutral_5,
    paddingLeft: 13,
    paddingRight: 13,
    paddingTop: 30,
    paddingBottom: 11,
    textTransform: 'none',
    ...inputLook,
  },
});
