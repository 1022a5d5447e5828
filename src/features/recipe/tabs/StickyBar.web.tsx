import { View, type ViewStyle } from 'react-native';

import type { StickyBarProps } from './StickyBar';

/** The browser keeps it in place by itself, without trailing behind the scrolling. */
export function StickyBar({ children, topHeight }: StickyBarProps) {
  const sticky = { position: 'sticky', top: topHeight, zIndex: 1 } as unknown as ViewStyle;
  return <View style={sticky}>{children}</View>;
}
