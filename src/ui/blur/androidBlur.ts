import type { BlurViewProps } from 'expo-blur';

export const ANDROID_BLUR_ENGINE = {
  method: 'dimezisBlurView',
  tint: 'light',
} as const satisfies { method: BlurViewProps['blurMethod']; tint: BlurViewProps['tint'] };

export const ANDROID_NUTRITION_BLUR = {
  strategy: 'blurWithOverlay',
  intensity: 10,
  reductionFactor: 2,
  overlayOpacity: 0.45,
} as const;
