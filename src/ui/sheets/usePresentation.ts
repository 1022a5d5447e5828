import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type RefObject, useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

import { countShown } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import { coverPage } from '#/platform/screen/backButton';

type Options = { isVisible: boolean; closesAtOnce: boolean; onDismiss?: () => void };
type Phase = 'closed' | 'presented' | 'open' | 'closing';

const LONGEST_CLOSING_MS = 1000;

/**
 * Presents and dismisses the sheet as `isVisible` says. The sheet takes its time to close, and its
 * owner may want it back before it has: such a late closing is not reported but followed by a new
 * opening. Callbacks may come from an earlier drawing, hence the references.
 */
export function usePresentation(
  sheet: RefObject<BottomSheetModal | null>,
  { isVisible, closesAtOnce, onDismiss }: Options,
) {
  const phase = useRef<Phase>('closed');
  const isWanted = useRef(isVisible);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  function present() {
    phase.current = 'presented';
    sheet.current?.present();
  }

  function dismiss() {
    phase.current = 'closing';
    const close = () => sheet.current?.dismiss(closesAtOnce ? { duration: 0 } : undefined);
    close();
    // One that was only just rising sinks without a word and stays in the page, until told again.
    clearTimeout(closing.current);
    closing.current = setTimeout(() => phase.current === 'closing' && close(), LONGEST_CLOSING_MS);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the wish counts
  useEffect(() => {
    // The keyboard of the page would cover the sheet, and that of the sheet the page.
    if ((isVisible || isWanted.current) && Keyboard.isVisible()) Keyboard.dismiss();
    isWanted.current = isVisible;
    if (isVisible) {
      if (phase.current === 'closed') present();
      return coverPage(() => {
        if (phase.current === 'open') sheet.current?.dismiss();
        return true;
      });
    }
    if (phase.current === 'open') dismiss();
  }, [isVisible]);

  useEffect(() => {
    if (!isVisible) return;
    store.dispatch(countShown(1));
    return () => void store.dispatch(countShown(-1));
  }, [isVisible]);

  /** A sheet can't be dismissed before it moves, so one that is no longer wanted goes here. */
  function animateTo(index: number) {
    // Another sheet may have taken its place in its first moment, and what it says comes late.
    if (index < 0 || phase.current === 'closed') return;
    if (isWanted.current) phase.current = 'open';
    else dismiss();
  }

  return {
    animateTo,
    /**
     * With reduced motion or a busy script, the sheet arrives without having said that it moves. And one
     * that was dismissed in its very first moment opens nevertheless.
     */
    arrivedAt(index: number) {
      if (phase.current !== 'open') animateTo(index);
    },
    dismissed() {
      const wasAskedFor = phase.current === 'closing';
      phase.current = 'closed';
      if (wasAskedFor && isWanted.current) present();
      else onDismiss?.();
    },
  };
}
