/*
 * Keeps the one countdown of a recipe and hands out `open` through a ref, so that a time tapped in
 * a step can reach it from outside. A tap becomes a target, which takes the timer at once or,
 * while another time is counting down, waits in a prompt. A countdown runs exactly as long as it
 * has a deadline, and that alone switches the one-second interval on and off. Ticks and the play
 * and minute buttons store a new countdown beside the same target object, which the focus effect
 * relies on.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DirectionStepTimerAction } from '#/analytics/events';
import { trackDirectionStepTimer } from '#/analytics/track';
import { useTranslation } from '#/i18n';
import { onForeground } from '#/platform/device/appState';
import { triggerHaptic } from '#/platform/device/haptics';
import { announce } from '#/platform/screen/announce';
import { moveFocus, returnFocusTo } from '#/platform/screen/focus';

import type { TimePress } from '../directions/DirectionItem';
import { resolveDirectionTimerSeconds } from '../directions/directionTime';
import { rowsAfterEdit } from '../screen/useTicks';
import { addMinutes, type Countdown, newCountdown, playOrPause, tick } from './countdown';
import { DraggableRecipeTimer } from './DraggableRecipeTimer';
import { ReplacePrompt } from './ReplacePrompt';

const { OPENED, STARTED, COMPLETED, CLOSED } = DirectionStepTimerAction;

type Target = {
  stepNumber: number;
  /** What all steps said when it was opened. */
  steps: readonly string[];
  /**
   * The time as it was tapped. Minutes added later change the countdown but not this, so tracking
   * keeps reporting the first duration.
   */
  seconds: number;
  /**
   * Where the focus goes back to on closing.
   */
  step: View | null;
};
type Timer = { target: Target; countdown: Countdown };

export type StepTimerHandle = {
  open: TimePress;
  isRunning: boolean;
};

type Props = {
  ref: Ref<StepTimerHandle>;
  recipeId: string;
  /** What the steps say, also after they have been changed. */
  steps: readonly string[];
  topBound: number;
};

/** The one timer of the recipe on show. It floats over the steps and ends with the screen. */
export function StepTimer({ ref, recipeId, steps, topBound }: Props) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [timer, setTimer] = useState<Timer | null>(null);
  /** What was tapped while another time was counting down. */
  const [pending, setPending] = useState<Target | null>(null);
  const playButton = useRef<View>(null);
  const target = timer?.target;
  const isRunning = timer?.countdown.deadline !== undefined;

  /** A step may have got another number since. */
  function numberNow({ stepNumber, steps: before }: Target) {
    // Rows count from 0 and step numbers from 1: step 3 is row 2, and if that row is now row 3,
    // the result is 4. Without a row in the answer the old number stays.
    const [row] = rowsAfterEdit(new Set([stepNumber - 1]), before, steps);
    return row === undefined ? stepNumber : row + 1;
  }

  const track = (action: DirectionStepTimerAction, { stepNumber, seconds }: Target) =>
    trackDirectionStepTimer(action, {
      recipe_id: recipeId,
      step_number: stepNumber,
      duration_seconds: seconds,
    });

  // Starts from a fresh countdown that waits for the play button, whatever the one before had
  // left.
  const aim = (next: Target) => setTimer({ target: next, countdown: newCountdown(next.seconds) });

  // It lies far from the step that opened it, for those who don't see it.
  useEffect(() => {
    // Ticks keep the same target object, so the focus moves only when a time is opened or
    // replaced, not each second.
    if (target) moveFocus(playButton.current);
  }, [target]);

  // Without a dependency list the handle is built anew on each render, so `open` sees the current
  // steps and timer.
  useImperativeHandle(ref, () => ({
    isRunning,
    open(time, stepNumber, step) {
      const seconds = resolveDirectionTimerSeconds(time);
      // A time that gives no seconds, or zero, opens nothing.
      if (!seconds) return;
      const next = { stepNumber, steps, seconds, step };
      if (isRunning) {
        setPending(next);
        return;
      }
      // Aiming a timer that is already on show at another time is not tracked as an opening.
      if (!timer) track(OPENED, next);
      aim(next);
    },
  }));

  // As an effect event it reads the latest timer, so the interval below needn't be set up again
  // after each tick.
  const countDown = useEffectEvent(() => {
    if (!timer) return;
    const countdown = tick(timer.countdown, Date.now());
    setTimer({ ...timer, countdown });
    // The finishing tick also clears the deadline, which stops the interval, so what follows
    // happens once per run.
    if (!countdown.isFinished) return;
    track(COMPLETED, timer.target);
    triggerHaptic('success');
    announce(t('Announcements.TimeIsUp', { number: numberNow(timer.target) }));
  });
  useEffect(() => {
    if (!isRunning) return;
    const interval = setInterval(countDown, 1000);
    // Back in the foreground the time is brought up to date at once, without waiting for the next
    // interval.
    const stopWatching = onForeground(countDown);
    return () => {
      clearInterval(interval);
      stopWatching();
    };
  }, [isRunning]);

  if (!timer) return null;
  const { countdown } = timer;
  return (
    <>
      {/* A turned phone has other corners. */}
      <DraggableRecipeTimer
        key={`${width} ${height}`}
        topBound={topBound}
        bottomBound={bottom + 112}
        playRef={playButton}
        stepNumber={numberNow(timer.target)}
        countdown={countdown}
        onPlayPress={() => {
          triggerHaptic('light');
          // `isStarted` stays true through pauses, so going on after one isn't tracked as another
          // start.
          if (!countdown.isStarted) track(STARTED, timer.target);
          setTimer({ ...timer, countdown: playOrPause(countdown, Date.now()) });
        }}
        onAddMinutes={(minutes) => {
          triggerHaptic('light');
          setTimer({ ...timer, countdown: addMinutes(countdown, minutes, Date.now()) });
        }}
        onClose={() => {
          triggerHaptic('medium');
          track(CLOSED, timer.target);
          setTimer(null);
          // The prompt is drawn only beside a timer, so a target left here would come back with
          // the next one opened.
          setPending(null);
          returnFocusTo(timer.target.step);
        }}
      />
      {pending && (
        <ReplacePrompt
          // Another tap gives the prompt its full time again.
          key={`${pending.stepNumber} ${pending.seconds}`}
          onReplace={() => {
            aim(pending);
            setPending(null);
          }}
          onTimeout={() => setPending(null)}
        />
      )}
    </>
  );
}
