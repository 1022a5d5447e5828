import { BottomSheetHandle, type BottomSheetHandleProps } from '@gorhom/bottom-sheet';

/** Says nothing to a screen reader, whose user can't drag it: a sheet has other ways out. */
export const SheetHandle = (handle: BottomSheetHandleProps) => (
  <BottomSheetHandle
    {...handle}
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
  />
);
