import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

const FADING = [
  'rgba(255, 255, 255, 1)',
  'rgba(221, 221, 221, 1)',
  'rgba(255, 255, 255, 1)',
] as const;

type Props = {
  type?: 'horizontal' | 'vertical';
  color?: readonly [string, string, ...string[]];
};

/** A hairline that fades out at both ends. */
export function LinearGradientLine({ type = 'horizontal', color = FADING }: Props) {
  const isVertical = type === 'vertical';
  return (
    <LinearGradient
      colors={color}
      start={{ x: 0, y: 0 }}
      end={isVertical ? { x: 0, y: 1 } : { x: 1, y: 0 }}
      style={isVertical ? styles.vertical : styles.horizontal}
    />
  );
}

const styles = StyleSheet.create({
  horizontal: { width: '100%', height: 1 },
  vertical: { width: 1, height: '100%' },
});
