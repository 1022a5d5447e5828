/*
 * Runs countdowns through scripted presses and ticks at made-up times, without a real clock or
 * waiting. Each row gives the seconds to start with, the acts with their moments, and the time and
 * ring expected after the last act.
 */
import {
  addMinutes,
  type Countdown,
  formatTime,
  newCountdown,
  playOrPause,
  ringProgress,
  tick,
} from './countdown';

/**
 * Only differences between moments count, so the value itself doesn't matter.
 */
const START = 1_000_000;

/**
 * One shape for all acts, so that a row can mix them; `plus` and `minus` fix the minutes at 1 and
 * -1.
 */
type Act = (countdown: Countdown, now: number) => Countdown;
const press: Act = playOrPause;
const plus: Act = (countdown, now) => addMinutes(countdown, 1, now);
const minus: Act = (countdown, now) => addMinutes(countdown, -1, now);

/** Each act at its second, then a look at the last one. */
test.each<[string, number, [second: number, act: Act][], string]>([
  ['waits for a start', 90, [[5, tick]], '01:30 full'],
  [
    'counts by the clock, however late a tick comes',
    90,
    [
      [0, press],
      [60.5, tick],
    ],
    '00:30 33%',
  ],
  [
    'pausing rounds up',
    90,
    [
      [0, press],
      [10.2, press],
      [50, tick],
    ],
    '01:20 89%',
  ],
  [
    'goes on after a pause',
    90,
    [
      [0, press],
      [10, press],
      [50, press],
      [60, tick],
    ],
    '01:10 78%',
  ],
  [
    'ends while the app is away',
    90,
    [
      [0, press],
      [500, tick],
    ],
    '00:00 finished',
  ],
  [
    'a minute more than at first is the new full ring',
    60,
    [
      [0, press],
      [0, plus],
      [30, tick],
    ],
    '01:30 75%',
  ],
  [
    'a minute more before the start',
    60,
    [
      [0, plus],
      [1, press],
      [1, tick],
    ],
    '02:00 full',
  ],
  [
    'a minute less than there is ends it',
    90,
    [
      [0, press],
      [50, minus],
      [51, tick],
    ],
    '00:00 finished',
  ],
  [
    'a minute more after the end waits',
    60,
    [
      [0, press],
      [70, tick],
      [80, plus],
      [90, tick],
    ],
    '01:00 full',
  ],
])('%s', (_, seconds, acts, expected) => {
  // The result of one act is the input of the next, so rows must list their acts in order of time.
  const end = acts.reduce(
    (countdown, [second, act]) => act(countdown, START + second * 1000),
    newCountdown(seconds),
  );
  // Pausing 90 seconds after 10.2 leaves 79.8, rounded up to 80, and 80 / 90 gives 89%.
  const ring = Math.round(ringProgress(end) * 100);
  const state = end.isFinished ? 'finished' : ring === 100 ? 'full' : `${ring}%`;
  expect(`${formatTime(end.remaining)} ${state}`).toBe(expected);
});

test.each([
  [3600, '01:00:00'],
  [3599, '59:59'],
])('%i seconds', (seconds, expected) => expect(formatTime(seconds)).toBe(expected));
