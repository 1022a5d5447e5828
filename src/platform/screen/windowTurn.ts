import { useEffect, useEffectEvent, useState } from 'react';
import type { ModalProps } from 'react-native';

import { currentAppState } from '../device/appState';

/**
 * On an iPhone windows can't come and go as they like:
 *
 * - The app may show one, and over that the system one: the photo library, the camera, the share sheet. Any
 *   other is refused without a word, also while the one before still fades away.
 * - Who closes a window that has another over it closes only the upper one. The lower one stays for ever:
 *   unseen, but in the way of every touch.
 *
 * So there they take turns. The app's window opens once no other is there, and closes once nothing lies over
 * it. The system's open through `inSystemWindow`, and what opens in a window is drawn in it by `IphoneWindow`.
 */

/** An iPhone takes no longer to slide or fade a window away. For those that don't say when they have gone. */
const CLOSING_MS = 500;
/** A window that has neither come nor gone by then was refused. */
const REFUSED_MS = 2000;
/** By then React has drawn what the same press opens or closes. */
const DRAWING_MS = 50;

/** The app's window, from when it is asked for until it has gone. */
let standing: object | undefined;
/** Whose turn it is: while a window comes or goes, or one of the system lies over it. */
let turn: object | undefined;
let limit: ReturnType<typeof setTimeout>;
/** Called when somebody else may have a turn. */
const waiting = new Set<() => void>();

/** Keeps all others back until `rest`. */
function move(window: object) {
  standing = window;
  turn = window;
}

function restAfter(ms: number, onTimeOut?: () => void) {
  clearTimeout(limit);
  limit = setTimeout(() => {
    // What moves there may wait for the person to come back.
    if (currentAppState() === 'background') return restAfter(ms, onTimeOut);
    onTimeOut?.();
    rest(undefined);
  }, ms);
}

function rest(window: object | undefined) {
  clearTimeout(limit);
  standing = window;
  turn = undefined;
  for (const look of [...waiting]) look();
}

type WindowProps = Pick<ModalProps, 'visible' | 'animationType' | 'onShow' | 'onDismiss'>;

/** What the `Modal` of an iPhone gets, and its `key`. */
export function useWindowTurn(
  isWanted: boolean,
  /** Another screen lies over its own. The phone would wait with it, and keep all others back. */
  isCovered: boolean,
  animationType: ModalProps['animationType'],
): [WindowProps, key: number] {
  const [self] = useState(() => ({}));
  const [step, setStep] = useState<'closed' | 'opening' | 'open'>('closed');
  const [refusals, setRefusals] = useState(0);

  useEffect(() => {
    const look = () => {
      const mayMove = isWanted ? !standing && !isCovered : standing === self;
      if (!mayMove || turn) return;
      move(self);
      setStep(isWanted ? 'opening' : 'closed');
    };
    look();
    waiting.add(look);
    return () => void waiting.delete(look);
  }, [self, isWanted, isCovered]);

  // It is drawn, so the phone has been asked. What that refuses it forgets: then it gets a new one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them asks
  useEffect(() => {
    // It may have opened meanwhile, and the turn be another's.
    if (turn !== self) return;
    restAfter(REFUSED_MS, () => {
      setStep('closed');
      setRefusals((count) => count + 1);
    });
  }, [self, step, refusals]);

  // One that is taken out of the page closes without a turn, and can't say when it has gone.
  const leave = useEffectEvent(() => {
    if (standing !== self) return;
    move(self);
    restAfter(animationType === 'none' ? DRAWING_MS : CLOSING_MS);
  });
  useEffect(() => () => leave(), []);

  const props: WindowProps = {
    visible: step !== 'closed',
    // One that is taken away while the phone still fades it in would stay, too. So it is there at once,
    // and what it holds fades in.
    animationType: step === 'opening' ? 'none' : animationType,
    onShow() {
      if (step !== 'opening') return;
      setStep('open');
      rest(self);
    },
    onDismiss() {
      if (step === 'closed' && standing === self) rest(undefined);
    },
  };
  return [props, refusals];
}

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Waits until no window moves. Then none of the app's comes or goes until the result is called. */
export async function holdWindows(): Promise<() => void> {
  do await pause(DRAWING_MS);
  while (turn);
  const own = {};
  turn = own;
  return () => {
    // The page may have lost the app's window meanwhile: then that one's turn goes on.
    if (turn === own) rest(standing);
  };
}
