import { BottomSheetFlatList, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

import { useScrollEvents } from './useScrollEvents';

const events = { scrollEventsHandlersHook: useScrollEvents };

/** What scrolls inside a sheet. */
export const SheetScrollView = (props: ComponentProps<typeof BottomSheetScrollView>) => (
  <BottomSheetScrollView {...props} {...events} />
);

export const SheetFlatList = <Item,>(props: ComponentProps<typeof BottomSheetFlatList<Item>>) => (
  <BottomSheetFlatList<Item> {...props} {...events} />
);
