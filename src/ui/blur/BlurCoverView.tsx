import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { exhaustiveCheck } from '#/core/exhaustiveCheck';

import { ANDROID_BLUR_ENGINE } from './androidBlur';

type Direction = 'topToBottom' | 'bottomToTop' | 'leftToRight' | 'rightToLeft';

type Props = {
  /** The `BlurTargetView` below. Android only veils what it isn't told to blur. */
  target?: RefObject<View | null>;
  intensity?: number;
  /** Lets what is blurred fade into white. */
  showGradient?: boolean;
  gradientDirection?: Direction;
  /** Kept free at every side; a negative one reaches beyond the parent. */
  margin?: number;
};

/** Blurs its whole parent and lets every touch through. */
export function BlurCoverView({
  target,
  intensity = 6,
  showGradient = false,
  gradientDirection = 'topToBottom',
  margin = 0,
}: Props) {
  return (
    <View style={styles.cover}>
      <BlurView
        blurTarget={target}
        blurMethod={target && ANDROID_BLUR_ENGINE.method}
        tint="light"
        intensity={intensity}
        style={[styles.blur, { inset: margin }]}
      />
      {showGradient && (
        <LinearGradient
          colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)']}
          {...pointsOf(gradientDirection)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

function pointsOf(direction: Direction) {
  const [corner, below, beside] = [
    { x: 0, y: 0 },
    { x: 0, y: 1 },
    { x: 1, y: 0 },
  ];
  switch (direction) {
    case 'topToBottom':
      return { start: corner, end: below };
    case 'bottomToTop':
      return { start: below, end: corner };
    case 'leftToRight':
      return { start: corner, end: beside };
    case 'rightToLeft':
      return { start: beside, end: corner };
    default:
      return exhaustiveCheck(direction, `Unknown gradientDirection: ${direction}`);
  }
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'none' },
  blur: { position: 'absolute' },
});
