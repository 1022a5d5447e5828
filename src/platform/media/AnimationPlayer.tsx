import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';

export type AnimationPlayerProps = {
  /** The content of a Lottie file. */
  source: AnimationObject;
  loop?: boolean;
  onFinish?: () => void;
};

/** Plays an animation file over the whole of its parent. */
export const AnimationPlayer = ({ source, loop = false, onFinish }: AnimationPlayerProps) => (
  <LottieView
    source={source}
    autoPlay
    loop={loop}
    style={StyleSheet.absoluteFill}
    onAnimationFinish={(isCancelled) => isCancelled || onFinish?.()}
    // Whoever waits for the end mustn't wait for ever.
    onAnimationFailure={onFinish}
  />
);
