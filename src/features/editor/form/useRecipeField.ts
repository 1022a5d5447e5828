import { useController, useFormContext } from 'react-hook-form';

import type { RecipeFormValues } from './recipeFormValues';

type Fields = RecipeFormValues['recipe'];

/** One field of the recipe. `findFault` is its rule: it gives the message, or nothing. */
export function useRecipeField<Name extends keyof Fields>(
  name: Name,
  findFault?: (value: Fields[Name]) => string | undefined,
) {
  // The library would spell out every path of a recipe, which has no end.
  type Form = { recipe: Record<string, unknown> };
  const { getValues } = useFormContext<Form>();
  const { field, fieldState } = useController<Form>({
    name: `recipe.${name}`,
    rules: { validate: (value) => findFault?.(value as Fields[Name]) },
  });
  const set: (value: Fields[Name]) => void = field.onChange;
  return {
    value: field.value as Fields[Name],
    set,
    /** Starts from the record, not from the last drawing: two changes may come before the next. */
    change: (edit: (now: Fields[Name]) => Fields[Name]) =>
      set(edit(getValues(`recipe.${name}`) as Fields[Name])),
    error: fieldState.error?.message,
    /** The input that gets the focus when the rule fails. */
    inputRef: field.ref,
  };
}
