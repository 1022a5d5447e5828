/*
 * Fills the gaps in a folder to make starting form values, and later picks out the fields whose
 * values differ from that start.
 */
import type { RecipeFolder } from '#/core/folders/records';

export const FolderConfigurableFieldKeys = [
  'name',
  'display_media',
  'description',
  'recipes',
] as const;

export type FolderForm = {
  [Key in (typeof FolderConfigurableFieldKeys)[number]]-?: NonNullable<RecipeFolder[Key]>;
};

/**
 * Null and missing fields become '' or [], so with no description, typing one and erasing it again
 * counts as no change.
 */
export const formOf = (folder: RecipeFolder): FolderForm => ({
  name: folder.name ?? '',
  description: folder.description ?? '',
  display_media: folder.display_media ?? [],
  recipes: folder.recipes ?? [],
});

/** A field that was changed and put back is not among them. */
export const changesOf = (start: FolderForm, values: Partial<FolderForm>): Partial<FolderForm> =>
  Object.fromEntries(
    FolderConfigurableFieldKeys.filter(
      (key) => JSON.stringify(values[key]) !== JSON.stringify(start[key]),
    ).map((key) => [key, values[key]]),
  );
