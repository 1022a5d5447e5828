import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { type ReactNode, useCallback, useEffect, useState, useSyncExternalStore } from 'react';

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

type FooterProps = BottomSheetFooterProps & { slot: ReturnType<typeof createSlot> };

function Footer({ slot, ...position }: FooterProps) {
  const content = useSyncExternalStore(slot.subscribe, slot.read);
  return <BottomSheetFooter {...position}>{content}</BottomSheetFooter>;
}

/**
 * The sheet takes its footer as a component. It must stay the same one while its content changes,
 * or the buttons in it would start anew at every drawing.
 */
export function useFooterComponent(footer: ReactNode) {
  const [slot] = useState(createSlot);
  useEffect(() => slot.fill(footer), [slot, footer]);
  const component = useCallback(
    (position: BottomSheetFooterProps) => <Footer {...position} slot={slot} />,
    [slot],
  );
  return footer ? component : undefined;
}
