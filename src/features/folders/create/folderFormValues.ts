/**
 * The fields of a new folder, and their empty start.
 */
export type FolderFormValues = { name: string; description: string; recipes: string[] };

export const FOLDER_FORM_DEFAULT_VALUES: FolderFormValues = {
  name: '',
  description: '',
  recipes: [],
};
