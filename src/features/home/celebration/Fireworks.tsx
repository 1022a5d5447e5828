import { StyleSheet } from 'react-native';

import { firstRecipeFireworks } from '#/assets/animations';
import { DotLottiePlayer } from '#/ui/media/DotLottiePlayer';

/** Over everything, and out of the way of every touch. */
export const Fireworks = ({ loop = false }: { loop?: boolean }) => (
  <DotLottiePlayer source={firstRecipeFireworks} loop={loop} style={styles.layer} />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
