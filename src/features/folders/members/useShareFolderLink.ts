/*
 * Builds a press handler that runs shareFolderInvite through useOneAtATime, with the uid and name
 * of the folder from the latest render.
 */
import { useOneAtATime } from '#/core/async/useOneAtATime';
import type { RecipeFolder } from '#/core/folders/records';
import { shareFolderInvite } from '#/features/sharing';
import { useTranslation } from '#/i18n';

/** Offers an invitation to the folder to other apps. */
export function useShareFolderLink({ uid, name }: RecipeFolder) {
  const { t } = useTranslation();
  const oneAtATime = useOneAtATime();
  return () => oneAtATime(() => shareFolderInvite({ t, folderId: uid, folderName: name }));
}
