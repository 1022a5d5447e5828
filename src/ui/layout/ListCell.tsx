import { type Ref, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { ref?: Ref<View>; index: number };

/**
 * A cell for FlashList. A measurement can arrive after its cell has moved up or gone, and the list
 * throws when it is told of a place that it no longer has. This reports for the cell as it is now.
 */
export function ListCell({ onLayout, index: _, ...view }: Props) {
  const report = useRef(onLayout);
  useLayoutEffect(() => {
    report.current = onLayout;
    return () => {
      report.current = undefined;
    };
  }, [onLayout]);
  return <View {...view} onLayout={(event) => report.current?.(event)} />;
}
