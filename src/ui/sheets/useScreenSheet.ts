import { useIsFocused } from '@react-navigation/native';

import type { BottomSheetName } from '#/core/store/bottomSheetSlice';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

/** For a sheet that several screens mount under one name: only that of the screen in front shows. */
export function useScreenSheet(name: BottomSheetName) {
  const isFocused = useIsFocused();
  const { close, frame } = useNamedSheet(name);
  return { close, frame: { ...frame, isVisible: frame.isVisible && isFocused } };
}
