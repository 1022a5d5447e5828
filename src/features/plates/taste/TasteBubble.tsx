import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Display5, FITTING_LINE, Title7 } from '#/ui/text';
import { useCountUp } from '#/ui/text/useCountUp';
import { mainTheme } from '#/ui/theme';

export const TASTE_BUBBLE_SIZE = 76;

type Props = {
  label: string;
  /** From 0 to 100. */
  value: number | null;
  textColor: string;
  backgroundColor: string;
  icon: number;
  /** Counts up to the value. */
  isAnimated?: boolean;
  animationDuration?: number;
  isShowLabel?: boolean;
};

/** The score in one dimension of taste. */
export function TasteBubble({
  label,
  value,
  textColor,
  backgroundColor,
  icon,
  isAnimated = false,
  animationDuration = 1500,
  isShowLabel = true,
}: Props) {
  const count = useCountUp(value ?? 0, animationDuration, isAnimated && value !== null);
  return (
    <View
      accessible
      accessibilityLabel={`${label}: ${value ?? '-'}`}
      role="img"
      style={styles.bubble}
    >
      <View style={styles.box} aria-hidden>
        <View style={[styles.circle, { backgroundColor }]}>
          {/* At most three digits, which count up: nothing to fit at every frame. */}
          <Display5 numberOfLines={1} style={{ color: textColor }}>
            {value === null ? '-' : count}
          </Display5>
          {/* Inside: Android would draw the raised circle over what lies beside it. */}
          <Image source={icon} style={styles.picture} />
        </View>
      </View>
      {isShowLabel && (
        <Title7 aria-hidden {...FITTING_LINE} style={styles.label}>
          {label}
        </Title7>
      )}
    </View>
  );
}

const HEIGHT = 90;
const EDGE = 2;

const styles = StyleSheet.create({
  bubble: { width: TASTE_BUBBLE_SIZE },
  box: { height: HEIGHT, justifyContent: 'flex-end' },
  circle: {
    width: TASTE_BUBBLE_SIZE,
    height: TASTE_BUBBLE_SIZE,
    borderRadius: TASTE_BUBBLE_SIZE / 2,
    borderWidth: EDGE,
    borderColor: mainTheme.colors.shade_1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 10,
    ...mainTheme.shadows.container,
  },
  picture: {
    position: 'absolute',
    top: TASTE_BUBBLE_SIZE - HEIGHT - EDGE,
    alignSelf: 'center',
    width: 36,
    height: 36,
  },
  label: { marginTop: 8, textAlign: 'center' },
});
