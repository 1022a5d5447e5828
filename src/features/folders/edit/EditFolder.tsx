/*
 * Draws the form only when there is a folder to take start values from.
 */
import { FolderWaiting } from '../stack/FolderWaiting';
import { useFolderContext } from '../stack/folderContext';
import { EditFolderForm } from './EditFolderForm';

export function EditFolder() {
  const { folder } = useFolderContext();
  return folder ? <EditFolderForm folder={folder} /> : <FolderWaiting />;
}
