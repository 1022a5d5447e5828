import type { Ref } from 'react';
import type { View } from 'react-native';

/** For the control of a window at which the keyboard starts. A phone's screen reader starts with the title. */
export const useKeyboardStart = (_isStart: boolean): Ref<View> | undefined => undefined;
