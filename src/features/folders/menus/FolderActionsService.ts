/*
 * Builds the public link of a folder and deletes folders, telling the rest of the app and the
 * screen reader afterwards.
 */
import { eventBus } from '#/app/events';
import { type BuildProfile, getDeeplinkDomain } from '#/core/appLinks';
import { getBuildProfile } from '#/core/environment';
import { deleteFolder } from '#/core/folders/folders';
import type { RecipeFolder } from '#/core/folders/records';
import { t } from '#/i18n';
import { announce } from '#/platform/screen/announce';

type Folder = Pick<RecipeFolder, 'uid' | 'name'>;

export const FolderActionsService = {
  /** Shows a public folder. It invites nobody to join. */
  getShareLink: ({ uid }: Pick<RecipeFolder, 'uid'>, profile: BuildProfile = getBuildProfile()) =>
    `${getDeeplinkDomain(profile)}/s/folders/${uid}`,

  async deleteFolder(folder: Folder): Promise<true> {
    // Comes first and is awaited: if it rejects, the error goes to the caller, and no update is
    // published or deletion announced for a folder that still exists.
    await deleteFolder(folder);
    eventBus.publishEventFolderUpdated({ folderId: folder.uid });
    announce(t('Announcements.Deleted', { name: folder.name }));
    return true;
  },
};
