// The back end doesn't say how far an import is, so its age has to do.

const PERCENT_A_SECOND = 7.5;
export const SIMULATED_PROGRESS_CAP = 90;
export const STUCK_PROCESSING_MS = 300_000;

const HIGHEST_WHILE_QUEUED = 8;

export type SimulatedProgress = { percent: number; isFalling: boolean };

/** Milliseconds since the import was accepted; NaN when that isn't known. */
export const importAge = (createdAt: string | undefined): number =>
  Date.now() - Date.parse(createdAt ?? '');

export function initialProgress(createdAt: string | undefined): number {
  const age = importAge(createdAt);
  return age > 0 ? Math.min(SIMULATED_PROGRESS_CAP, (age / 1000) * PERCENT_A_SECOND) : 0;
}

/** One second of an import that is being read. */
export const advance = ({ percent }: SimulatedProgress): SimulatedProgress => ({
  percent: percent < SIMULATED_PROGRESS_CAP ? percent + Math.random() * PERCENT_A_SECOND : percent,
  isFalling: false,
});

/** One step of an import that waits its turn: up and down without getting anywhere. */
export function sway({ percent, isFalling }: SimulatedProgress): SimulatedProgress {
  const falls = isFalling ? percent > 0 : percent >= HIGHEST_WHILE_QUEUED;
  return { percent: falls ? Math.max(0, percent - 1) : percent + 1, isFalling: falls };
}
