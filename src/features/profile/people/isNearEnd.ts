import type { NativeScrollEvent } from 'react-native';

const NEAR = 200;

/** Whether the next page of what is scrolled should come. */
export const isNearEnd = ({
  layoutMeasurement,
  contentOffset,
  contentSize,
}: Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR;
