import { mergeLines } from '#/core/recipes/mergeLines';

import { isSame, type RecipeFormValues } from '../form/recipeFormValues';
import {
  convertDirectionsToGroups,
  convertIngredientsToGroups,
  flattenDirections,
  flattenIngredients,
} from '../form/sections';

type Form = RecipeFormValues['recipe'];
type ListName = 'ingredients' | 'directions' | 'notes' | 'media';

/**
 * What becomes of one field, from the form, what that began with, and the recipe as it is by now.
 * Where both have changed it, a form that is sent late may be the older one.
 */
type Rule<Value> = (mine: Form, start: Form, theirs: Form, isLate: boolean) => Value;

const changes =
  <Name extends keyof Form>(name: Name): Rule<Form[Name]> =>
  (mine, start, theirs, isLate) => {
    const isTheirs = isLate && !isSame(theirs[name], start[name]);
    return isTheirs || isSame(mine[name], start[name]) ? theirs[name] : mine[name];
  };

const isEmpty = ({ ingredients, directions }: Form) => !ingredients.length && !directions.length;

type Line<Name extends ListName> = Form[Name][number];

/** Lines are told apart by what they say: some ids are made anew with each form. */
const lines =
  <Name extends ListName>(
    name: Name,
    keyOf: (line: Line<Name>) => string,
    linesOf: (form: Form) => Line<Name>[] = (form) => form[name],
  ): Rule<Line<Name>[]> =>
  (mine, start, theirs) => {
    // A recipe that seems empty by now may be one whose content couldn't be read. Photos aren't in it.
    if (name !== 'media' && isEmpty(theirs) && !isEmpty(start)) return mine[name];
    const keysOf = (form: Form) => linesOf(form).map(keyOf);
    if (isSame(keysOf(mine), keysOf(start))) return theirs[name];
    return mergeLines(linesOf(start), linesOf(mine), linesOf(theirs), keyOf);
  };

const ingredients = lines(
  'ingredients',
  ({ section, user_input }) => `${section}\n${user_input}`,
  (form) => flattenIngredients(form.ingredientGroups),
);
const directions = lines(
  'directions',
  ({ section, text }) => `${section}\n${text}`,
  (form) => flattenDirections(form.directionGroups),
);

/** Each field has its rule, or what is written into a new one would be lost. */
const rules: { [Name in keyof Required<Form>]: Rule<Form[Name]> | 'no card changes it' } = {
  name: changes('name'),
  description: changes('description'),
  servings: changes('servings'),
  times: changes('times'),
  ingredients,
  ingredientGroups: (...forms) => convertIngredientsToGroups(ingredients(...forms)),
  directions,
  directionGroups: (...forms) => convertDirectionsToGroups(directions(...forms)),
  notes: lines('notes', ({ text }) => String(text)),
  media: lines('media', ({ id }) => id),
  uid: 'no card changes it',
  id: 'no card changes it',
  visibility: 'no card changes it',
  owner_uid: 'no card changes it',
  medium: 'no card changes it',
  public: 'no card changes it',
  type: 'no card changes it',
  link_hash: 'no card changes it',
  url: 'no card changes it',
  creator_id: 'no card changes it',
  creator_name: 'no card changes it',
  created_at: 'no card changes it',
  updated_at: 'no card changes it',
  fork: 'no card changes it',
  nutrition: 'no card changes it',
  language: 'no card changes it',
  available_translations: 'no card changes it',
  user_edited: 'no card changes it',
  dmca_taken_down: 'no card changes it',
  recipe_variant: 'no card changes it',
  budget_source_recipe_id: 'no card changes it',
  reviews_disabled: 'no card changes it',
  ratings_disabled: 'no card changes it',
  processor_version: 'no card changes it',
  share_token: 'no card changes it',
  processing_status: 'no card changes it',
  import_outcome: 'no card changes it',
  error_code: 'no card changes it',
  viewer_plate_photo: 'no card changes it',
};

/**
 * The form over what has become of its recipe meanwhile, on another device or by an earlier try.
 * What only one side has changed stays changed; where both changed a list, the lines of both are in it.
 */
export function withNewest(mine: Form, start: Form, theirs: Form, isLate = false): Form {
  const changed = Object.entries(rules).flatMap(([name, rule]) =>
    typeof rule === 'function' ? [[name, rule(mine, start, theirs, isLate)]] : [],
  );
  return { ...theirs, ...Object.fromEntries(changed) };
}
