import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone has no keyboard to walk through the screen with. */
export function useKeyboardFocus(_content: RefObject<View | null>) {}
