import { text } from '#/core/backend/shapes';
import type { AccessRule } from '../types';
import { all, changesOnly, ofParent, sets, stored } from './conditions';
import { asksAsMember } from './filters';
import { admin, editor, invitesOf, managesMembers, member, startsAlone } from './members';

const named = sets('name', text);
const inPlan = ofParent('mealplan', member);
const plans = all(
  ofParent('mealplan', editor),
  changesOnly('plannedDates', 'created_at', 'updated_at'),
);

export const mealPlanRules: AccessRule[] = [
  {
    path: 'mealplan/{id}',
    get: stored(member),
    list: asksAsMember,
    create: all(startsAlone, named),
    update: all(stored(admin), managesMembers, named),
    delete: stored(admin),
  },
  { path: 'mealplan/{id}/months/{month}', get: inPlan, list: inPlan, create: plans, update: plans },
  invitesOf('mealplan', editor, 'name'),
];
