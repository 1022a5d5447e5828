/** How much of the bar is full at a step, from 0 to 1: the first step already shows its share. */
export function progressFill(stepIndex: number, stepsCount: number): number {
  if (stepsCount === 0) return 0;
  return Math.min(1, Math.max(0, (stepIndex + 1) / stepsCount));
}
