export const USUAL_CALORIE_GOAL = 2000;

/** A goal of nothing is what remains of a field that was emptied. */
export const shownGoal = (stored: number | undefined) =>
  stored && stored > 0 ? stored : USUAL_CALORIE_GOAL;

/** The whole number that the text begins with. */
export const readGoal = (text: string) => Number.parseInt(text, 10) || 0;

export const isNewGoal = (goal: number, stored: number | undefined) => goal > 0 && goal !== stored;
