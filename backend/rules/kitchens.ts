import { parentOf } from '../firestore/paths';
import { type AccessRule, Reference } from '../types';
import { all, any, friend, owner, sets } from './conditions';

/** Friends draw whatever an entry points to as a recipe. */
const keepsRecipes = all(
  owner,
  sets('recipeRef', (to) => !to || (to instanceof Reference && parentOf(to.path) === 'recipes')),
);

export const kitchenRules: AccessRule[] = [
  {
    path: 'users/{uid}/recipes/{id}',
    get: any(owner, friend),
    list: any(owner, friend),
    create: keepsRecipes,
    update: keepsRecipes,
    delete: owner,
  },
];
