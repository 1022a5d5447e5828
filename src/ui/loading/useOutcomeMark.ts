import { useEffect, useRef } from 'react';
import { type SharedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type AsyncButtonStatus = 'idle' | 'loading' | 'succeeded' | 'failed' | 'disabled';

type Outcome = { onSuccess?: () => void; onFailure?: () => void };

/** As long as a timing without a duration of its own. */
const PAUSE_MS = 300;

/**
 * Draws the mark of an outcome (0 to 1) and then reports it, once for each arrival at "succeeded" or
 * "failed", whatever functions the later draws bring. A new status cuts the drawing short and not the
 * report; nothing is reported after the button has gone.
 */
export function useOutcomeMark(
  status: AsyncButtonStatus,
  { onSuccess, onFailure }: Outcome,
): SharedValue<number> {
  const mark = useSharedValue(0);
  const latest = useRef<Outcome>({});
  useEffect(() => {
    latest.current = { onSuccess, onFailure };
    return () => {
      latest.current = {};
    };
  }, [onSuccess, onFailure]);

  useEffect(() => {
    if (status !== 'succeeded' && status !== 'failed') {
      mark.set(0);
      return;
    }
    const report = () => {
      const callback = status === 'succeeded' ? 'onSuccess' : 'onFailure';
      latest.current[callback]?.();
    };
    mark.set(
      withDelay(
        PAUSE_MS,
        withTiming(1, undefined, () => scheduleOnRN(report)),
      ),
    );
  }, [status, mark]);

  return mark;
}
