import { Platform } from 'react-native';

import { asErrand, beginErrand } from '../device/appState';
import { holdWindows, pause } from './windowTurn';

/**
 * Some answer first, and close then, in about half a second. A window of the app that is closed before that stays
 * for ever, so this is ample.
 */
const LEAVING_MS = 700;
/** Until then the press that has opened one may be followed by another. */
const COMING_MS = 1000;
/** A photo may come from the cloud long after its library has closed. */
const ANSWER_MS = 60_000;

type SystemWindow = { openedAt: number; endErrand: () => void; onLeft: () => void };
/** On an iPhone only. */
let current: SystemWindow | undefined;
const postponed: (() => void)[] = [];

/**
 * Opens a window of the system, on an iPhone in its turn, and gives its answer once it has gone. A share sheet
 * never answers when somebody chooses "Print" there and leaves that: then `unanswered` is the answer.
 */
export async function inSystemWindow<Result>(
  open: () => Promise<Result>,
  unanswered?: Result,
): Promise<Result> {
  if (Platform.OS !== 'ios') return asErrand(open);
  const endErrand = beginErrand();
  const letGo = await holdWindows();
  const noAnswer = new Promise<Result>((resolve) => {
    current = {
      openedAt: Date.now(),
      endErrand,
      onLeft() {
        current = undefined;
        letGo();
        for (const work of postponed.splice(0)) work();
        if (unanswered !== undefined) setTimeout(resolve, LEAVING_MS, unanswered);
      },
    };
  });
  const own = current;
  try {
    return await Promise.race([open(), noAnswer]);
  } finally {
    await pause(LEAVING_MS);
    if (current === own) own?.onLeft();
    endErrand();
  }
}

/** For a touch of the app: no window of the system lies over it then, whatever becomes of its answer. */
export function noticeTouch(): void {
  if (!current || Date.now() < current.openedAt + COMING_MS) return;
  setTimeout(current.endErrand, ANSWER_MS);
  current.onLeft();
}

/** For what may take a window out of the page: below one of the system it would stay. */
export function afterSystemWindow(work: () => void): void {
  if (current) postponed.push(work);
  else work();
}
