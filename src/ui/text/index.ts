export { type FontDesignKey, getFontStyleFromDesignKey } from './designKeys';
export * from './fontScale';
export { LinearGradientText } from './LinearGradientText';
export { StyledText } from './StyledText';
export { TextInputBottomSheet } from './TextInputBottomSheet';
export * from './textInputs';
export * from './themeText';
