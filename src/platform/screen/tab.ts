import { type AccessibilityRole, Platform } from 'react-native';

/** The role of one of several tabs. An iPhone has no word for it and would say its name alone. */
export const TAB: AccessibilityRole = Platform.OS === 'ios' ? 'button' : 'tab';
