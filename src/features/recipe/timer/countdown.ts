export type Countdown = {
  /** Whole seconds; while it runs, as of the last tick. */
  remaining: number;
  /** What the full ring stands for. */
  base: number;
  isStarted: boolean;
  isFinished: boolean;
  /** When it will be over, in milliseconds; only while it runs. */
  deadline?: number;
};

export const newCountdown = (seconds: number): Countdown => ({
  remaining: seconds,
  base: seconds,
  isStarted: false,
  isFinished: false,
});

/** Counted from the deadline, so that late or missing ticks cost no time. */
const remainingAt = ({ deadline, remaining }: Countdown, now: number) =>
  deadline === undefined ? remaining : Math.max(0, Math.ceil((deadline - now) / 1000));

export function tick(countdown: Countdown, now: number): Countdown {
  const remaining = remainingAt(countdown, now);
  if (countdown.deadline === undefined || remaining > 0) return { ...countdown, remaining };
  return { ...countdown, remaining, deadline: undefined, isFinished: true };
}

export function playOrPause(countdown: Countdown, now: number): Countdown {
  const remaining = remainingAt(countdown, now);
  if (countdown.deadline !== undefined) return { ...countdown, remaining, deadline: undefined };
  return {
    ...countdown,
    base: countdown.isStarted ? countdown.base : remaining,
    isStarted: true,
    deadline: now + remaining * 1000,
  };
}

export function addMinutes(countdown: Countdown, minutes: number, now: number): Countdown {
  const remaining = Math.max(0, remainingAt(countdown, now) + minutes * 60);
  const isRunning = countdown.deadline !== undefined;
  return {
    ...countdown,
    remaining,
    base: Math.max(countdown.base, remaining),
    isFinished: false,
    deadline: isRunning ? now + remaining * 1000 : undefined,
  };
}

export function ringProgress({ isStarted, isFinished, remaining, base }: Countdown): number {
  if (isFinished) return 0;
  if (!isStarted) return 1;
  return base > 0 ? remaining / base : 0;
}

/** "04:05", and with hours "01:00:00". */
export function formatTime(seconds: number): string {
  const parts = [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60];
  const shown = parts[0] ? parts : parts.slice(1);
  return shown.map((part) => String(part).padStart(2, '0')).join(':');
}
