/*
 * Draws a row of stars for a rating by asking starFill about each position, and reads out as a
 * single image.
 */
import { View } from 'react-native';

import { useTranslation } from '#/i18n';

import { StarIcon } from './StarIcon';
import { STARS, starFill } from './starFill';

type Props = { rating?: number | null; size?: number; gap?: number };

/** A rating as five stars, with halves. */
export function ReviewStars({ rating: given, size = 12, gap = 2 }: Props) {
  const { t } = useTranslation();
  // A missing rating shows five empty stars. The label speaks the exact value: 3.7 is read as 3.7
  // but drawn as three and a half.
  const rating = given ?? 0;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={t('Reviews.StarsOf', { rating })}
      style={{ flexDirection: 'row', gap }}
    >
      {STARS.map((star) => (
        <StarIcon key={star} size={size} fill={starFill(star, rating)} />
      ))}
    </View>
  );
}
