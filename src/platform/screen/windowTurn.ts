import { useEffect, useState } from 'react';
import { type ModalProps, Platform } from 'react-native';

/** An iPhone takes no longer to slide or fade a window. */
const MOVING_MS = 500;
/** One that hasn't shown by then stands on a covered screen, and keeps no other back. */
const NEVER_SHOWS_MS = 2000;
/** By then React has drawn what the same press opens or closes. */
const DRAWING_MS = 50;

/**
 * An iPhone shows one window of the app at a time, and over that one of the system. It refuses a second
 * without a word. One that is told to go while it still comes, or while another lies over it, stays for
 * ever: unseen, but in the way of every touch. So there nothing opens or closes while anything is in here.
 */
const moving = new Set<object>();
/** Called whenever something has come to rest. */
const waiting = new Set<() => unknown>();
/** The app's window that is open. */
let standing: object | undefined;
let systemWindow: object | undefined;

function rest(movement: object | undefined) {
  if (movement && moving.delete(movement)) for (const look of [...waiting]) look();
}

/** Keeps all others back for that long, or until `rest`. */
function move(ms: number, onTimeOut?: () => void): object {
  const movement = {};
  moving.add(movement);
  setTimeout(() => {
    if (moving.has(movement)) onTimeOut?.();
    rest(movement);
  }, ms);
  return movement;
}

function createWindow() {
  // React draws it a moment later.
  let isOpen = false;
  let opening: object | undefined;
  const leave = () => {
    if (standing === window) standing = undefined;
  };
  const window = {
    /** Whether it opens or closes now. */
    takesTurn(isWanted: boolean): boolean {
      if (isOpen === isWanted || moving.size > 0 || (isWanted && standing)) return false;
      isOpen = isWanted;
      if (isOpen) {
        standing = window;
        opening = move(NEVER_SHOWS_MS, leave);
      } else move(DRAWING_MS);
      return true;
    },
    hasShown() {
      // It may have waited below another screen.
      standing ??= window;
      rest(opening);
    },
    closes: (ms: number) => void move(ms, leave),
  };
  return window;
}

/** The result is for the `Modal`. Elsewhere than on an iPhone windows open and close at once. */
export function useWindowTurn(
  isWanted: boolean,
  animationType: ModalProps['animationType'],
): { visible: boolean; onShow: () => void } {
  const [window] = useState(createWindow);
  const [isOpen, setIsOpen] = useState(false);
  const closingMs = animationType === 'none' ? 0 : MOVING_MS;

  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    const look = () => window.takesTurn(isWanted) && setIsOpen(isWanted);
    look();
    waiting.add(look);
    return () => void waiting.delete(look);
  }, [window, isWanted]);

  // One that is taken out of the page closes without a turn.
  useEffect(
    () => (isOpen ? () => window.closes(closingMs) : undefined),
    [isOpen, window, closingMs],
  );

  return {
    visible: Platform.OS === 'ios' ? isOpen : isWanted,
    onShow: () => isOpen && window.hasShown(),
  };
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** For what opens a window of the system. Some answer while that still closes; here it has gone. */
export async function inWindowTurn<Result>(open: () => Promise<Result>): Promise<Result> {
  if (Platform.OS !== 'ios') return open();
  do await pause(DRAWING_MS);
  while (moving.size > 0);
  const own = {};
  systemWindow = own;
  moving.add(own);
  try {
    return await open();
  } finally {
    await pause(MOVING_MS);
    rest(own);
  }
}

/** What lies below it can't close yet. */
export const hasSystemWindow = (): boolean => !!systemWindow && moving.has(systemWindow);

/** For a touch of the app: no window of the system lies over it then, whatever became of its answer. */
export const endSystemWindow = (): void => rest(systemWindow);
