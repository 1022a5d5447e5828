/*
 * Lays out a heading with its explanation above a progress bar, with an optional pair of figures
 * over the bar's two ends. It holds no state and works nothing out: the caller supplies finished
 * texts and the fraction.
 */
import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '#/ui/loading/ProgressBar';
import { Subtitle4, Title4, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

type Props = {
  title: string;
  subtitle: string;
  /** From 0 to 1. */
  progress: number;
  /** How far it is, and how far it has to go. */
  figures?: readonly [string, string];
};

/**
 * The figures come already translated, the first to the left and the second to the right. Without
 * them their row is not rendered, so no gap is left above the bar.
 */
export const TasteProgressCard = ({ title, subtitle, progress, figures }: Props) => (
  <View style={styles.card}>
    <View style={styles.texts}>
      <Title4 accessibilityRole="header">{title}</Title4>
      <Subtitle4 style={styles.subtitle}>{subtitle}</Subtitle4>
    </View>
    <View style={styles.texts}>
      {figures && (
        <View style={styles.figures}>
          <Title6>{figures[0]}</Title6>
          <Title6 style={styles.subtitle}>{figures[1]}</Title6>
        </View>
      )}
      <ProgressBar progress={progress} height={6} colors={[colors.shade_2, colors.shade_2]} />
    </View>
  </View>
);

/**
 * Both halves of the card use the same group style: 12 within a group, 24 between the two.
 */
const styles = StyleSheet.create({
  card: {
    gap: 24,
    marginHorizontal: 24,
    marginBottom: 12,
    padding: 20,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  texts: { gap: 12 },
  subtitle: { color: colors.neutral_7 },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
});
