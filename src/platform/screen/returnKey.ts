import type { TextInputProps } from 'react-native';

/** Return hands the text in and leaves the keyboard up, also in a field of several lines. */
export const submitsOnReturn = (onSubmit: () => void): TextInputProps => ({
  returnKeyType: 'done',
  submitBehavior: 'submit',
  onSubmitEditing: onSubmit,
});
