/*
 * Shows the recipe picker once the context has a folder, and the waiting view until then.
 */
import { FolderWaiting } from '../stack/FolderWaiting';
import { useFolderContext } from '../stack/folderContext';
import { FolderRecipePicker } from './FolderRecipePicker';

export function AddRecipeToFolder() {
  const { folder } = useFolderContext();
  return folder ? <FolderRecipePicker folder={folder} /> : <FolderWaiting />;
}
