import { useWindowDimensions } from 'react-native';

/** As high as wide on a phone; a wide window still shows what stands below the picture. */
export function useHeroHeight(): number {
  const { width, height } = useWindowDimensions();
  return Math.min(width, Math.round(height * 0.6));
}
