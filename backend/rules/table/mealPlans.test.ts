/*
 * Checks who may read, begin and plan the months below a shared meal plan.
 */
import { arrayUnion } from 'firebase/firestore';
import { merge, read } from './actions';
import { members, sharedByOwner, whoMay } from './whoMay';

const may = 'mealplan/ours/months/2026-05';
/**
 * Takes unknown so that a row can also pass something that isn't a list, such as 'soup'.
 */
const planning = (recipeIds: unknown) => ({ plannedDates: { '2026-05-01': { recipeIds } } });

whoMay({ 'mealplan/ours': sharedByOwner, [may]: { plannedDates: {} } }, [
  ['read a month', read(may), `${members} support`],
  ['plan a day', merge(may, planning(arrayUnion('soup'))), 'owner admin editor'],
  ['begin a month', merge('mealplan/ours/months/2026-06', planning([])), 'owner admin editor'],
  ['plan what is no list of ids', merge(may, planning('soup')), ''],
]);
