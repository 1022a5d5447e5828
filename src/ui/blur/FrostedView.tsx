import { BlurTargetView, BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ANDROID_BLUR_ENGINE, ANDROID_NUTRITION_BLUR } from './androidBlur';

const { method, tint } = ANDROID_BLUR_ENGINE;
const { intensity, reductionFactor, overlayOpacity } = ANDROID_NUTRITION_BLUR;
const EDGE = 'rgba(245, 246, 250, 1)';
const CLEAR = 'rgba(245, 246, 250, 0)';

/** Its content behind frosted glass. Blur is only a look: give it nothing that must not be read. */
export function FrostedView({ children }: { children: ReactNode }) {
  const target = useRef<View>(null);
  return (
    <View>
      <BlurTargetView ref={target}>{children}</BlurTargetView>
      <View style={styles.cover}>
        <BlurView
          blurTarget={target}
          blurMethod={method}
          tint={tint}
          intensity={intensity}
          blurReductionFactor={reductionFactor}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.veil} />
        <LinearGradient
          colors={[EDGE, CLEAR, CLEAR, EDGE]}
          locations={[0, 0.08, 0.92, 1]}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'white', opacity: overlayOpacity },
});
