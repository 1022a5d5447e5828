import { eventBus } from '#/app/events';
import { type BuildProfile, getDeeplinkDomain } from '#/core/appLinks';
import { getBuildProfile } from '#/core/environment';
import { deleteFolder } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';

type Folder = Pick<RecipeFolder, 'uid'>;

export const FolderActionsService = {
  /** Shows a public folder. It invites nobody to join. */
  getShareLink: ({ uid }: Folder, profile: BuildProfile = getBuildProfile()) =>
    `${getDeeplinkDomain(profile)}/s/folders/${uid}`,

  async deleteFolder(folder: Folder): Promise<true> {
    await deleteFolder(folder);
    eventBus.publishEventFolderUpdated({ folderId: folder.uid });
    return true;
  },
};
