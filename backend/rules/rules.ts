import { malformedFields } from '#/core/backend/malformed';
import type { AccessRule, Condition } from '../types';
import { all, changedFields } from './conditions';
import { creatorRules } from './creators';
import { folderRules } from './folders';
import { groceryListRules } from './groceryLists';
import { kitchenRules } from './kitchens';
import { mealPlanRules } from './mealPlans';
import { peopleRules } from './people';
import { plateRules } from './plates';
import { recipeRules } from './recipes';
import { reviewRules } from './reviews';

/** Screens have a default for these where they are missing, which null would get past. */
const NEVER_NULL = ['name', 'username', 'social_links'];

/** Nobody stores what a screen can't draw. What was wrong before doesn't block other changes. */
const wellFormed: Condition = (request) => {
  const malformed = malformedFields(request.path, request.next ?? {});
  const emptied = NEVER_NULL.filter((field) => request.next?.[field] === null);
  return !changedFields(request).some((field) => [...malformed, ...emptied].includes(field));
};

/**
 * Who may read and write which documents. What is not listed is refused; several entries for one
 * document add up. The back end's own code is not bound by these rules.
 */
export const accessRules: AccessRule[] = [
  ...peopleRules,
  ...kitchenRules,
  ...plateRules,
  ...recipeRules,
  ...reviewRules,
  ...folderRules,
  ...groceryListRules,
  ...mealPlanRules,
  ...creatorRules,
].map(({ create, update, ...rule }) => ({
  ...rule,
  create: create && all(wellFormed, create),
  update: update && all(wellFormed, update),
}));
