import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { adjustable } from '#/platform/screen/adjustable';
import { turnedByKeys } from '#/platform/screen/pressKey';

import { StarIcon } from '../stars/StarIcon';
import { STARS, starFill } from '../stars/starFill';

const STAR_SIZE = 48;
const LOWEST = 1;
const HIGHEST = 5;

const within = (rating: number) => Math.min(Math.max(rating, LOWEST), HIGHEST);

type Props = { stars: number; onSelectStars: (stars: number) => void; label: string };

/** Half a star at a time, by touch, mouse or keys. The first half star alone counts as a whole one. */
export function StarRating({ stars, onSelectStars, label }: Props) {
  const { t } = useTranslation();
  function select(rating: number) {
    triggerHaptic('medium');
    onSelectStars(within(rating));
  }
  const step = (by: number) => select(stars + by / 2);

  return (
    <View
      {...adjustable(step)}
      accessibilityLabel={label}
      // Without a value, browsers would say the one in the middle.
      aria-valuemin={Math.min(stars, LOWEST)}
      aria-valuemax={HIGHEST}
      aria-valuenow={stars}
      aria-valuetext={t('Reviews.StarsOf', { rating: stars })}
      {...turnedByKeys(step)}
      style={styles.stars}
    >
      {STARS.map((star) => (
        <View key={star} style={styles.star}>
          <StarIcon size={STAR_SIZE} fill={starFill(star, stars)} />
          <View style={styles.halves}>
            <Half onPress={() => select(star - 0.5)} />
            <Half onPress={() => select(star)} />
          </View>
        </View>
      ))}
    </View>
  );
}

const Half = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.half} />
);

const styles = StyleSheet.create({
  stars: { alignSelf: 'center', flexDirection: 'row', borderRadius: 12 },
  // The space around a star belongs to it, so that no finger falls between two.
  star: { paddingHorizontal: 4, paddingVertical: 8 },
  halves: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  half: { flex: 1 },
});
