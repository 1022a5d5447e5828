import { useFlashListContext } from '@shopify/flash-list';
import { Fragment, type RefObject, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { useListCell } from '#/platform/screen/listCells';

type Props = ViewProps & { ref: RefObject<View | null>; index: number };

/**
 * A cell for FlashList. A measurement can arrive after its cell has moved up or gone, and the list
 * throws when it is told of a place that it no longer has. This reports for the cell as it is now.
 */
export function ListCell({ onLayout, ref, index, children, ...view }: Props) {
  const list = useFlashListContext();
  const { key, ...marks } = useListCell(index, (place) => {
    const { data, keyExtractor } = list?.getRef()?.props ?? {};
    const item = data?.[place];
    return item === undefined ? undefined : keyExtractor?.(item, place);
  });
  const report = useRef(onLayout);
  useLayoutEffect(() => {
    report.current = onLayout;
    return () => {
      report.current = undefined;
    };
  }, [onLayout]);
  return (
    <View ref={ref} {...view} {...marks} onLayout={(event) => report.current?.(event)}>
      <Fragment key={key}>{children}</Fragment>
    </View>
  );
}
