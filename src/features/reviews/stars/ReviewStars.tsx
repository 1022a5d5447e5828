import { View } from 'react-native';

import { StarIcon } from './StarIcon';
import { STARS, starFill } from './starFill';

type Props = { rating?: number | null; size?: number; gap?: number };

/** A rating as five stars, with halves. */
export function ReviewStars({ rating: given, size = 12, gap = 2 }: Props) {
  const rating = given ?? 0;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${rating} / 5`}
      style={{ flexDirection: 'row', gap }}
    >
      {STARS.map((star) => (
        <StarIcon key={star} size={size} fill={starFill(star, rating)} />
      ))}
    </View>
  );
}
