import { useIsFocused } from '@react-navigation/native';

import type { BottomSheetName } from '#/core/store/bottomSheetSlice';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

/** The grocery tab stays mounted below a folder, and both have these sheets: the one in front shows. */
export function useScreenSheet(name: BottomSheetName) {
  const isFocused = useIsFocused();
  const { close, frame } = useNamedSheet(name);
  return { close, frame: { ...frame, isVisible: frame.isVisible && isFocused } };
}
