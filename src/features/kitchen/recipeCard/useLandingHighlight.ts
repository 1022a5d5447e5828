import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { cancelAnimation, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { POST_IMPORT_HIGHLIGHT_TOTAL_MS } from '#/features/import';
import { triggerHaptic } from '#/platform/device/haptics';

const RUN = { duration: POST_IMPORT_HIGHLIGHT_TOTAL_MS, easing: Easing.linear };

/** Plays one highlight for each new run; without a run the card is at rest. */
export function useLandingHighlight(run: number | undefined, onComplete?: () => void) {
  const progress = useSharedValue(0);
  const [finishedRun, setFinishedRun] = useState<number>();
  const [hasRun, setHasRun] = useState(run !== undefined);
  if (run !== undefined && !hasRun) setHasRun(true);

  const finish = useEffectEvent((finished: number) => {
    triggerHaptic('success');
    setFinishedRun(finished);
    onComplete?.();
  });

  useLayoutEffect(() => {
    if (run === undefined) return;
    const end = () => finish(run);
    progress.set(0);
    progress.set(
      withTiming(1, RUN, (isFinished) => {
        if (!isFinished) return;
        progress.set(0);
        scheduleOnRN(end);
      }),
    );
    return () => {
      cancelAnimation(progress);
      progress.set(0);
    };
  }, [run, progress]);

  return {
    progress,
    isHighlighted: run !== undefined && run !== finishedRun,
    /** Stays true: a card that took back its moving parts would load its picture again. */
    hasRun,
  };
}
