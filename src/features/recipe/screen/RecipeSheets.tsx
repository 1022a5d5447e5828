/*
 * Mounts the bottom sheets of one recipe next to each other and gives each the part of the record
 * it shows, with an empty text or list for absent fields. The nutrition sheet exists only for a
 * recipe that has nutrition data.
 */
import type { Recipe } from '#/core/recipes/records';
import { SaveToFolder } from '#/features/folders';
import { useBottomSheetCleanup } from '#/ui/sheets/useBottomSheetCleanup';

import { ExportMarkdownBottomSheet } from '../export/ExportMarkdownBottomSheet';
import { RecipePreviewDescription } from '../notes/RecipePreviewDescription';
import { RecipePreviewNote } from '../notes/RecipePreviewNote';
import { NutritionFacts } from '../nutrition/NutritionFacts';
import { useSaveToFolders } from './useSaveToFolders';

/** What the recipe screen opens by name. The sheet for a new folder is the main tabs' own. */
export function RecipeSheets({ recipe }: { recipe: Recipe }) {
  // In preview mode SaveBar doesn't save by itself but makes SAVE_TO_FOLDER the active sheet,
  // which leaves the saving to this callback.
  const onSaveToFolder = useSaveToFolders(recipe);
  useBottomSheetCleanup();
  return (
    <>
      <RecipePreviewDescription name={recipe.name ?? ''} description={recipe.description ?? ''} />
      <RecipePreviewNote notes={recipe.notes ?? []} />
      <SaveToFolder onSave={onSaveToFolder} />
      <ExportMarkdownBottomSheet recipe={recipe} />
      {recipe.nutrition && <NutritionFacts nutrition={recipe.nutrition} />}
    </>
  );
}
