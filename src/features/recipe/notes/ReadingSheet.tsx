import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

type Props = {
  name: 'RECIPE_PREVIEW_DESCRIPTION' | 'RECIPE_PREVIEW_NOTE';
  /** A scroll view of the sheet's kind. */
  children: ReactNode;
};

/** As high as its text. A long one scrolls, and leaves some backdrop to tap. */
export function ReadingSheet({ name, children }: Props) {
  const { height } = useWindowDimensions();
  const { frame } = useNamedSheet(name);
  return (
    <CommonBottomSheet
      {...frame}
      maxDynamicContentSize={height * 0.9}
      shouldShowIndicator
      hasScrollableContent
    >
      {children}
    </CommonBottomSheet>
  );
}
