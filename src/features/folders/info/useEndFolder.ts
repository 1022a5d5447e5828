/*
 * Supplies the two ways of ending a folder, both run by one helper that marks the folder, awaits
 * the attempt and acts on its boolean result.
 */
import { eventBus } from '#/app/events';
import { resetRoutesToHome } from '#/app/navigationRef';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import { removeMyselfFromFolder } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';

import { behindOverlay } from '../menus/behindOverlay';
import { FolderActionsService } from '../menus/FolderActionsService';
import { useFolderContext } from '../stack/folderContext';

/** Deleting and leaving the open folder. Both lead home; when they fail, the person stays and is told. */
export function useEndFolder(folder: RecipeFolder) {
  const { markAsDeleting } = useFolderContext();
  const { send, isSending } = useSending({ onFailure: showTryLaterModal });

  async function end(attempt: () => Promise<boolean>) {
    // The mark is set before the attempt starts and is lifted only when that returns false; after
    // a success it stays while the routes are reset.
    const unmark = markAsDeleting();
    if (await attempt()) resetRoutesToHome();
    else unmark();
  }

  async function giveUpMembership() {
    await removeMyselfFromFolder(folder.uid);
    // Reached only once the removal has gone through, since a rejection leaves the function
    // earlier.
    eventBus.publishEventFolderUpdated({ folderId: folder.uid });
  }

  return {
    deleteFolder: () =>
      end(() =>
        behindOverlay('Deleting folder...', () => FolderActionsService.deleteFolder(folder)),
      ),
    // While a request is under way, another press does nothing.
    leaveFolder: () => isSending || end(() => send(giveUpMembership)),
  };
}
