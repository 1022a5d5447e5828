import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AnimationPlayer, type AnimationPlayerProps } from '#/platform/media/AnimationPlayer';

export type AnimationStatus = 'loading' | 'loaded' | 'error';

type Props = AnimationPlayerProps & {
  style?: StyleProp<ViewStyle>;
  /** Shows until the animation has loaded, and when it can't be. */
  fallback?: ReactNode;
  onStatusChange?: (status: AnimationStatus) => void;
};

/** An animation that first lets its screen be drawn: creating the player takes a while. */
export function DotLottiePlayer({ style, fallback, onStatusChange, ...animation }: Props) {
  const [status, setStatus] = useState<AnimationStatus>('loading');
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    if (isLaidOut) return afterTwoFrames(() => setIsDue(true));
  }, [isLaidOut]);

  function report(next: AnimationStatus) {
    setStatus(next);
    onStatusChange?.(next);
  }

  return (
    <View style={[styles.container, style]} onLayout={() => setIsLaidOut(true)}>
      {status !== 'loaded' && fallback && <View style={StyleSheet.absoluteFill}>{fallback}</View>}
      {isDue && (
        <AnimationPlayer
          {...animation}
          onLoad={() => {
            report('loaded');
            animation.onLoad?.();
          }}
          onLoadError={() => {
            report('error');
            animation.onLoadError?.();
          }}
        />
      )}
    </View>
  );
}

function afterTwoFrames(work: () => void): () => void {
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(work);
  });
  return () => cancelAnimationFrame(frame);
}

const styles = StyleSheet.create({ container: { position: 'relative' } });
