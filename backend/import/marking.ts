import type { Direction, Ingredient, RecipeNote } from '#/core/recipes/records';
import { fieldsOf } from '../recipes/documents';
import type { Fields } from '../types';

/**
 * Nobody here speaks the language: every text is marked with its code, so that one sees at a glance
 * what the app shows from the translation. Amounts and all that the app counts with stay.
 */
export function markTexts(recipe: Fields, language: string): Fields {
  const mark = (text: string | undefined) => (text ? `[${language}] ${text}` : text);
  const ingredients = (recipe.ingredients ?? []) as unknown as Ingredient[];
  const directions = (recipe.directions ?? []) as unknown as Direction[];
  const notes = (recipe.notes ?? []) as unknown as RecipeNote[];
  return fieldsOf({
    ingredients: ingredients.map((line) => ({
      ...line,
      name: mark(line.name),
      sentence: mark(line.sentence),
    })),
    directions: directions.map((step) => ({ ...step, text: mark(step.text) })),
    notes: notes.map((note) => ({ ...note, text: mark(note.text) })),
    description: mark(String(recipe.description ?? '')),
  });
}
