import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { type ReactNode, useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';

function createSlot() {
  let content: ReactNode = null;
  const listeners = new Set<() => void>();
  return {
    read: () => content,
    fill(next: ReactNode) {
      content = next;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

type FooterProps = BottomSheetFooterProps & {
  slot: ReturnType<typeof createSlot>;
  onHeight: (height: number) => void;
};

function Footer({ slot, onHeight, ...position }: FooterProps) {
  const content = useSyncExternalStore(slot.subscribe, slot.read);
  return (
    <BottomSheetFooter {...position}>
      <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>{content}</View>
    </BottomSheetFooter>
  );
}

/**
 * The sheet takes its footer as a component. It must stay the same one while its content changes,
 * or the buttons in it would start anew at every drawing. It lies over the content, which therefore
 * needs to know its height.
 */
export function useFooter(footer: ReactNode) {
  const [slot] = useState(createSlot);
  const [height, setHeight] = useState(0);
  useEffect(() => slot.fill(footer), [slot, footer]);
  const component = useCallback(
    (position: BottomSheetFooterProps) => <Footer {...position} slot={slot} onHeight={setHeight} />,
    [slot],
  );
  return footer ? { component, height } : { height: 0 };
}
