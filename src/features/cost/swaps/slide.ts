export const COMPLETE_THRESHOLD = 0.78;
/** Points per second to the right. */
export const COMPLETE_VELOCITY_X = 900;

/** Whether letting go here saves: far enough, or flung. */
export function isSlideComplete(offset: number, travel: number, velocityX: number): boolean {
  'worklet';
  const progress = travel > 0 ? offset / travel : 0;
  return progress >= COMPLETE_THRESHOLD || velocityX >= COMPLETE_VELOCITY_X;
}

export function isPastHalfOf(offset: number, travel: number): boolean {
  'worklet';
  return travel > 0 && offset / travel > 0.5;
}
