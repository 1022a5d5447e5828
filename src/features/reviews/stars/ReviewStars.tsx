import { View } from 'react-native';

import { StarIcon } from './StarIcon';
import { STARS, starFill } from './starFill';

type Props = { rating?: number; size?: number; gap?: number };

/** A rating as five stars, with halves. */
export function ReviewStars({ rating = 0, size = 12, gap = 2 }: Props) {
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
