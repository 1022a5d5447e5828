import { type DimensionValue, View } from 'react-native';

import { ShimmerBand } from './ShimmerBand';

type Props = {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  isShimmerEnabled?: boolean;
  testID?: string;
};

/** A grey block in place of a text, a picture or a card that is still loading. */
export function Skeleton({
  width = '100%',
  height = 16,
  radius = 8,
  isShimmerEnabled = true,
  testID,
}: Props) {
  return (
    <View
      testID={testID}
      aria-hidden
      style={{
        width,
        height,
        borderRadius: radius,
        overflow: 'hidden',
        backgroundColor: 'rgba(0,0,0,0.08)',
      }}
    >
      {isShimmerEnabled && <ShimmerBand />}
    </View>
  );
}
