import { BottomSheetView } from '@gorhom/bottom-sheet';
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useEnterSheet } from './useEnterSheet';

type Props = { children: ReactNode; isScrollable: boolean; style: StyleProp<ViewStyle> };

/** Gives the sheet its height, or takes the sheet's height if something inside scrolls. */
export function SheetContent({ children, isScrollable, style }: Props) {
  const start = useRef<View>(null);
  useEnterSheet(start);

  const content = (
    <View
      ref={start}
      // Otherwise a phone has no such view, and its screen reader nowhere to go.
      collapsable={false}
      tabIndex={-1}
      style={[styles.content, isScrollable && styles.fill, isScrollable && style]}
    >
      {children}
    </View>
  );
  if (isScrollable) return content;
  return <BottomSheetView style={StyleSheet.flatten(style)}>{content}</BottomSheetView>;
}

const styles = StyleSheet.create({
  // It has the focus only as a place to start from.
  content: { outlineStyle: 'solid', outlineWidth: 0 },
  fill: { flex: 1 },
});
