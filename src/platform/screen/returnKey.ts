import { Platform, type TextInputProps } from 'react-native';

/**
 * Return hands the text in and leaves the keyboard up, also in a field of several lines. An iPhone may
 * correct the last word with the same press, of which it tells right after.
 */
export const submitsOnReturn = (onSubmit: () => void): TextInputProps => ({
  returnKeyType: 'done',
  submitBehavior: 'submit',
  onSubmitEditing: Platform.OS === 'ios' ? () => queueMicrotask(onSubmit) : onSubmit,
});
