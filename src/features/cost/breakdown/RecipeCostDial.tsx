/*
 * Draws an amount inside a ring, with a label beneath. One progress value from 0 to 1 drives both
 * the arc and the figure, so they finish together. The gauge is keyed by its amount, so a new
 * amount mounts a new gauge that counts from the start. When blurred, the digits are replaced by
 * dots, a blur is laid over the face and the gauge is marked as hidden for screen readers.
 */
import { BlurTargetView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { formatRecipeCostAmount } from '#/core/money/money';
import { BlurCoverView } from '#/ui/blur/BlurCoverView';
import { Subtitle4, Title6 } from '#/ui/text';
import { useCountUp } from '#/ui/text/useCountUp';
import { LinearGradientColors, mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
/**
 * The count runs to this number whatever the amount is and is then divided back into a fraction,
 * so 250 stands for 0.25.
 */
const STEPS = 1000;

type GaugeProps = {
  amountLocal: number;
  currency: string;
  size?: number;
  variant?: 'Muted' | 'Gradient';
  isBlurred?: boolean;
  /** The ring fills and the amount counts up each time it changes. */
  shouldAnimate?: boolean;
  animationDurationMs?: number;
};

/** An amount in a ring. */
export const RecipeCostDial = ({ label, ...gauge }: GaugeProps & { label: string }) => (
  <View style={styles.dial}>
    <Gauge key={gauge.amountLocal} {...gauge} />
    <Subtitle4 style={styles.label}>{label}</Subtitle4>
  </View>
);

/**
 * All measures except the stroke and border widths and the 6 points of margin scale with size.
 */
function Gauge({
  amountLocal,
  currency,
  size = 96,
  variant = 'Muted',
  isBlurred = false,
  shouldAnimate = false,
  animationDurationMs = 800,
}: GaugeProps) {
  // The blur needs a handle on the view it covers, so the face is held here and passed on as its
  // target.
  const face = useRef<View>(null);
  const progress = useCountUp(STEPS, animationDurationMs, shouldAnimate) / STEPS;
  // A stroke lies half on each side of its radius. At size 96 the radius is 45, the ring reaches
  // to 46.5 and 1.5 points stay free before the edge, so nothing is cut off.
  const radius = (size - 6) / 2;
  // The dash is as long as the whole ring, and the offset hides the part not yet reached. With
  // radius 45 that is about 283, so at progress 0.25 the offset is about 212 and a quarter of the
  // ring shows.
  const circumference = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: 3, fill: 'none' };
  // The proportions are those of a dial of 96, with a rim of 72 and an inner disc of 46. At size
  // 88 they become 66 and about 42.
  const outer = size * (72 / 96);
  const amount = formatRecipeCostAmount(amountLocal * progress, currency);
  return (
    <View aria-hidden={isBlurred} style={[styles.centred, { width: size, height: size }]}>
      <BlurTargetView ref={face} style={[StyleSheet.absoluteFill, styles.centred]}>
        <Svg width={size} height={size} style={styles.ring}>
          <Circle {...ring} stroke={colors.neutral_2} />
          <Circle
            {...ring}
            stroke={variant === 'Muted' ? colors.neutral_6 : colors.primary_1}
            strokeLinecap="round"
            strokeDasharray={circumference}
            strokeDashoffset={circumference * (1 - progress)}
          />
        </Svg>
        <View style={[styles.centred, styles.rim, round(outer)]}>
          <View style={[styles.centred, styles.clipped, round(outer - size * (26 / 96))]}>
            {variant === 'Gradient' && (
              <LinearGradient
                colors={LinearGradientColors}
                style={[StyleSheet.absoluteFill, styles.tint]}
              />
            )}
            <Title6 numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7}>
              {isBlurred ? amount.replace(/\d/g, '•') : amount}
            </Title6>
          </View>
        </View>
      </BlurTargetView>
      {isBlurred && (
        <View style={[StyleSheet.absoluteFill, styles.clipped, { borderRadius: size / 2 }]}>
          <BlurCoverView target={face} intensity={12} />
        </View>
      )}
    </View>
  );
}

/**
 * A radius of half the side turns a square into a circle.
 */
const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  dial: { alignItems: 'center', gap: 8 },
  label: { textAlign: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  // The arc starts at the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  rim: { borderWidth: 1, borderColor: colors.neutral_2, backgroundColor: colors.shade_1 },
  clipped: { overflow: 'hidden' },
  tint: { opacity: 0.12 },
});
