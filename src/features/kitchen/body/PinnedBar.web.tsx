import { View, type ViewStyle } from 'react-native';

import type { PinnedBarProps } from './PinnedBar';

/** A bar only stays in view as long as its parent does; this makes the whole list the parent. */
export const pinnedBarParent: ViewStyle = { display: 'contents' };

/** A browser scrolls without the script, so the script would always be late to hold the bar. */
export function PinnedBar({ children, top, level }: PinnedBarProps) {
  const sticky = { position: 'sticky', top, zIndex: level } as unknown as ViewStyle;
  return <View style={sticky}>{children}</View>;
}
