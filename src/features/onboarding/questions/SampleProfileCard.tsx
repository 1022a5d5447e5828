/*
 * Draws the card of a made-up cook, with a photo and name on one side and three counts on the
 * other. The parent's flag switches the counts from zero to their targets, and each count then
 * animates by itself.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { tasteProfileUser } from '#/assets/images';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';
import { Subtitle3, Title2, Title4, Title6 } from '#/ui/text';
import { useCountUp } from '#/ui/text/useCountUp';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;
/**
 * Matches the length of the bubble animation on the teaser page, so that both finish together.
 */
const COUNT_MS = 1800;

/** These words are the same in every language. */
const COUNTS = [
  ['Recipes', 52],
  ['Folders', 13],
  ['Reviews', 16],
] as const;

/**
 * While the flag is false each count gets 0; once it is true, Recipes gets 52 and runs up to it.
 * Only the second and third counts have a line above them.
 */
export function SampleProfileCard({ isCounting }: { isCounting: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.half}>
        <Image source={tasteProfileUser} contentFit="cover" style={styles.photo} />
        <StyledPadding height={16} />
        <Title4 style={styles.centred}>
          {t('AppOnboarding.Pages.TasteProfileTeaser.UserName')}
        </Title4>
        <Subtitle3 style={styles.centred}>
          {t('AppOnboarding.Pages.TasteProfileTeaser.Tavo')}
        </Subtitle3>
      </View>
      <View style={[styles.half, styles.counts]}>
        {COUNTS.map(([label, count], position) => (
          <View key={label} style={position > 0 && styles.below}>
            <Count label={label} value={isCounting ? count : 0} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * A screen reader gets one label with the target, such as "Recipes: 52". The two texts are hidden
 * from it, so it does not read the passing numbers.
 */
function Count({ label, value }: { label: string; value: number }) {
  const count = useCountUp(value, COUNT_MS, true);
  return (
    <View accessible accessibilityLabel={`${label}: ${value}`} role="img">
      <Title2 aria-hidden>{count}</Title2>
      <Title6 aria-hidden style={styles.label}>
        {label}
      </Title6>
    </View>
  );
}

/**
 * The photo's radius of 56 is half its side of 112, which makes it a circle.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 40,
    paddingVertical: 18,
    paddingHorizontal: 40,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  half: { flex: 1, alignItems: 'center' },
  photo: { width: 112, height: 112, borderRadius: 56 },
  centred: { textAlign: 'center' },
  counts: { alignItems: 'stretch', justifyContent: 'center' },
  below: { marginTop: 10, paddingTop: 10, borderTopWidth: 1, borderColor: colors.neutral_3 },
  label: { color: colors.neutral_7 },
});
