/** A browser moves nothing for a keyboard, and the sheet's own input fails there when it loses the focus. */
export { TextInput as BottomSheetTextInput } from 'react-native';
