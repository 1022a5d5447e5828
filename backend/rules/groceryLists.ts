import { text } from '#/core/backend/shapes';
import type { AccessRule } from '../types';
import { all, ofParent, sets, stored } from './conditions';
import { asksAsMember } from './filters';
import { admin, invitesOf, managesMembers, member, startsAlone } from './members';

const named = sets('listName', text);
/** Viewers too: whoever is in the shop ticks off. */
const onList = ofParent('groceryList', member);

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
    create: onList,
    update: onList,
    delete: onList,
  },
  invitesOf('groceryList', member, 'listName', 'invitedUid'),
];
