import type { ScrollViewProps, ViewStyle } from 'react-native';

type Snapping = { scroller?: ScrollViewProps; window?: ViewStyle; row?: ViewStyle };

/** Props and styles for a scroll view that comes to rest with one of its equal rows in the middle. */
export const snapping = (rowHeight: number): Snapping => ({
  scroller: { snapToInterval: rowHeight, decelerationRate: 'fast' },
});
