import type { AccessibilityRole } from 'react-native';

/** The role of a picture that can be pressed. */
export const IMAGE_BUTTON: AccessibilityRole = 'imagebutton';
