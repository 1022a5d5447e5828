import { text } from '#/core/backend/shapes';
import type { AccessRule } from '../types';
import { all, any, keeps, ofParent, sets, stored, written } from './conditions';
import { asksAsMember } from './filters';
import { admin, invitesOf, managesMembers, member, startsAlone } from './members';

const named = sets('listName', text);
/** Viewers too: whoever is in the shop ticks off. */
const onList = ofParent('groceryList', member);
/** An item opens the recipe of whoever added it to the others, so nobody adds one in another's name. */
const inOwnName = any(
  keeps('recipeId', 'userId'),
  written(({ recipeId, userId }, { caller }) => !recipeId || !userId || userId === caller?.uid),
);

export const groceryListRules: AccessRule[] = [
  {
    path: 'groceryList/{id}',
    get: stored(member),
    list: asksAsMember,
    create: all(startsAlone, named),
    update: all(stored(admin), managesMembers, named),
    delete: stored(admin),
  },
  {
    path: 'groceryList/{id}/items/{item}',
    get: onList,
    list: onList,
    create: all(onList, inOwnName),
    update: all(onList, inOwnName),
    delete: onList,
  },
  invitesOf('groceryList', member, 'listName', 'invitedUid'),
];
