import { idOf, parentOf } from '../firestore/paths';
import { type AccessRule, Reference } from '../types';
import { all, any, type FieldTest, friend, owner, sets, stored } from './conditions';
import { ofReadableRecipe } from './recipes';

/** Friends draw whatever an entry points to as a recipe. */
const keepsRecipes = all(
  owner,
  sets('recipeRef', (to) => !to || (to instanceof Reference && parentOf(to.path) === 'recipes')),
);

/** An entry bears its recipe's name, and an import the link that it is made from. */
const showsReadableRecipe: FieldTest = ({ recipeRef }, request) =>
  recipeRef instanceof Reference && ofReadableRecipe({ recipe_id: idOf(recipeRef.path) }, request);

export const kitchenRules: AccessRule[] = [
  {
    path: 'users/{uid}/recipes/{id}',
    get: any(owner, all(friend, stored(showsReadableRecipe))),
    list: owner,
    sift: friend,
    create: keepsRecipes,
    update: keepsRecipes,
    delete: owner,
  },
];
