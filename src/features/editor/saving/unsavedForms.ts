import type { RecipeFormValues } from '../form/recipeFormValues';
import type { recipeSaver } from './recipeSaver';

/** A form as it was left, and the saver that knows of its earlier tries. */
export type UnsavedForm = {
  start: RecipeFormValues;
  values: RecipeFormValues;
  saveRecipe: ReturnType<typeof recipeSaver>;
};

/** Forms that were closed while they were being saved, and come back because that failed. */
const forms = new Map<string, UnsavedForm>();

export function keepUnsavedForm(form: UnsavedForm): string {
  const key = String(forms.size + 1);
  forms.set(key, form);
  return key;
}

export const unsavedForm = (key: string | undefined) => forms.get(key ?? '');
