import type { RecipeTimes } from '#/core/recipes/records';

/** What the wheels can show: 23 hours and 59 minutes. */
export const MAX_RECIPE_TIME_MINUTES = 1439;

export type TimeTarget = 'PREP' | 'COOK';
export const TIME_FIELDS = { PREP: 'prep_time', COOK: 'cook_time' } as const;

const wholeMinutes = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) && value > 0 ? Math.floor(value) : 0;

export const sanitizeRecipeTimeMinutes = (value: unknown) =>
  Math.min(wholeMinutes(value), MAX_RECIPE_TIME_MINUTES);

const eachTime = (clean: (value: unknown) => number) => (times?: RecipeTimes | null) => ({
  cook_time: clean(times?.cook_time),
  prep_time: clean(times?.prep_time),
  total_time: clean(times?.total_time),
});

/** As the wheels show them. */
export const sanitizeRecipeTimes = eachTime(sanitizeRecipeTimeMinutes);

/**
 * As the record holds them: a dough that rests for two days keeps its time, and so does an older
 * recipe whose numbers are texts.
 */
export const validTimes = eachTime((value) => wholeMinutes(Number(value ?? 0)));

export function withTime(times: Required<RecipeTimes>, target: TimeTarget, minutes: number) {
  const next = { ...times, [TIME_FIELDS[target]]: sanitizeRecipeTimeMinutes(minutes) };
  return { ...next, total_time: next.prep_time + next.cook_time };
}
