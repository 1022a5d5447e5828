import { useState } from 'react';

import type { BottomSheetName } from '#/core/store/bottomSheetSlice';
import { useAppSelector } from '#/core/store/store';

import { selectBottomSheetProps } from './selectBottomSheetProps';

/** What the sheet was last opened with. Closing clears that, while the sheet is still to be seen. */
export function useSheetProps<Props extends object>(name: BottomSheetName): Props | null {
  const props = useAppSelector(selectBottomSheetProps<Props>(name));
  const [last, setLast] = useState(props);
  if (props && props !== last) setLast(props);
  return props ?? last;
}
