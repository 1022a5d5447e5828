import { useState } from 'react';

import type { SheetParams } from '#/core/store/bottomSheetSlice';
import { useAppSelector } from '#/core/store/store';

import { selectBottomSheetProps } from './selectBottomSheetProps';

/** What the sheet was last opened with. Closing clears that, while the sheet is still to be seen. */
export function useSheetProps<Name extends keyof SheetParams>(name: Name) {
  const props = useAppSelector(selectBottomSheetProps(name));
  const [last, setLast] = useState(props);
  if (props && props !== last) setLast(props);
  return props ?? last;
}
