import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';

export type AnimationPlayerProps = {
  /** An animation file of the app, or the content of one. */
  source: number | AnimationObject;
  loop?: boolean;
  autoplay?: boolean;
  speed?: number;
  onLoad?: () => void;
  onLoadError?: () => void;
  onComplete?: () => void;
};

/** Plays an animation file; it covers the whole of its parent. */
export const AnimationPlayer = ({
  source,
  loop = false,
  autoplay = true,
  speed = 1,
  onLoad,
  onLoadError,
  onComplete,
}: AnimationPlayerProps) => (
  <LottieView
    // Its types don't know that it takes files of the app too.
    source={source as AnimationObject}
    autoPlay={autoplay}
    loop={loop}
    speed={speed}
    resizeMode="cover"
    style={StyleSheet.absoluteFill}
    onAnimationLoaded={onLoad}
    onAnimationFailure={onLoadError}
    onAnimationFinish={(isCancelled) => isCancelled || onComplete?.()}
  />
);
