import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';

// A browser makes room for the keyboard by itself and tells nothing about it.

export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;
export const KeyboardAvoidingView = View;
export const KeyboardStickyView = View;
export const KeyboardAwareScrollView = Animated.ScrollView;

export const useReanimatedKeyboardAnimation = () => ({
  height: useSharedValue(0),
  progress: useSharedValue(0),
});
