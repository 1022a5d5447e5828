import {
  createContext,
  useContext,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type ModalProps, Platform } from 'react-native';

/** An iPhone takes that long to slide or fade a window away. */
const CLOSING_MS = 500;

/** What windows open from: the app or, for those that stand in it, a window. */
export function createOpener() {
  const listeners = new Set<() => void>();
  let standing = 0;
  return {
    isFree: () => standing === 0,
    listen(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    count(change: 1 | -1) {
      standing += change;
      for (const listener of listeners) listener();
    },
  };
}

export const OpenerContext = createContext(createOpener());

/**
 * An iPhone refuses a window beside another, also beside one that is just closing, without a word, and
 * would never show it. There it waits until the other has gone. The result is for the `Modal`.
 */
export function useWindowTurn(
  isWanted: boolean,
  animationType: ModalProps['animationType'],
): { visible: boolean; onShow: () => void } {
  const { isFree, listen, count } = useContext(OpenerContext);
  const mayOpen = useSyncExternalStore(listen, isFree) || Platform.OS !== 'ios';
  const [isOpen, setIsOpen] = useState(isWanted && mayOpen);
  if (isOpen !== isWanted && (mayOpen || !isWanted)) setIsOpen(isWanted);
  const visible = isOpen && isWanted;

  const isStanding = useRef(false);
  const closingMs = animationType === 'none' ? 0 : CLOSING_MS;
  useEffect(() => {
    if (!visible) return;
    return () => {
      if (isStanding.current) setTimeout(() => count(-1), closingMs);
      isStanding.current = false;
    };
  }, [visible, closingMs, count]);

  return {
    visible,
    onShow() {
      // One on a covered screen may be visible and never show. And it may hear late that it has, when
      // it closes already.
      if (!visible || isStanding.current) return;
      isStanding.current = true;
      count(1);
    },
  };
}
