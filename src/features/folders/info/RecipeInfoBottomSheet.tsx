/*
 * Offers sharing and removing for the recipe that the sheet was opened with. That subject comes
 * from the store and is copied into local state, which feeds the heading and the rows. Removing
 * first asks through a dialogue and then runs behind an overlay; whether the subject has a folder
 * decides between taking the recipe out and deleting it.
 */
import { useState } from 'react';

import { fetchFolderById, removeRecipeFromFolder } from '#/core/folders/folders';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { selectBottomSheetProps } from '#/ui/sheets/selectBottomSheetProps';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

import { behindOverlay } from '../menus/behindOverlay';
import { RecipeActionsService } from '../menus/RecipeActionsService';
import { shareLink } from '../menus/shareLink';
import { usePendingDeletion } from '../menus/usePendingDeletion';
import { InfoModalHeader } from './InfoModalHeader';
import { InfoModalListItem } from './InfoModalListItem';
import { type RecipeInFolder, RemoveRecipeDialogue } from './RemoveRecipeDialogue';

/**
 * Created once for the module, so every render passes the same selector to the store.
 */
const selectSubject = selectBottomSheetProps('RECIPE_INFO_MODAL');

/**
 * When the folder can't be found any more, the copy from the sheet is used instead. A failing
 * request is not caught here and rejects to the caller.
 */
async function remove({ recipe, folder }: RecipeInFolder, userId: string) {
  if (!folder) return RecipeActionsService.deleteRecipe(recipe, userId);
  // Cover and visibility depend on what stays, which others may have changed since the sheet opened.
  return removeRecipeFromFolder((await fetchFolderById(folder.uid)) ?? folder, recipe.uid);
}

/** Shares a recipe of the folder, or takes it out. */
export function RecipeInfoBottomSheet({ userId }: { userId: string }) {
  const { t } = useTranslation();
  const { close, frame } = useNamedSheet('RECIPE_INFO_MODAL');
  const username = useAppSelector(selectCurrentUserProfile)?.username ?? '';
  // Works on the recipe that was asked about, not on whatever the sheet shows by the time of the
  // confirmation.
  const removal = usePendingDeletion<RecipeInFolder>(close, (chosen) =>
    behindOverlay('Deleting recipes...', () => remove(chosen, userId)),
  );
  // Closing clears what the sheet was opened with, while it still slides away.
  const given = useAppSelector(selectSubject);
  // Holds the last subject that was given. When the store's value becomes empty, this one stays
  // and the content remains in view.
  const [subject, setSubject] = useState(given);
  // Setting state while rendering makes React render again at once, before the old subject is
  // painted. The comparison is what ends this: after the update both are the same object.
  if (given && given !== subject) setSubject(given);
  // Nothing has been opened yet. This return has to stay below the hooks, whose order must not
  // change between renders.
  if (!subject) return null;
  const { recipe, folder } = subject;

  // The sheet is closed before sharing starts, and the promise is deliberately not awaited.
  function share() {
    close();
    void shareLink(RecipeActionsService.getShareLink(recipe));
  }

  // The dialogue is mounted only while a removal is pending, and it takes its recipe and folder
  // from there.
  return (
    <>
      <CommonBottomSheet {...frame} shouldShowIndicator>
        <InfoModalHeader
          title={recipe.name ?? ''}
          subtitle={`${t('RecipeInfo.Recipe')} ${username}`}
          media={recipe.media?.[0]}
          hasImageBorderRadius
        />
        <InfoModalListItem
          icon={<Icon name="Share" size={24} />}
          text={t('RecipeInfo.Share')}
          onPress={share}
        />
        <InfoModalListItem
          icon={<Icon name="DeleteFolder" size={24} />}
          text={t(folder ? 'RecipeInfo.RemoveRecipeFromFolder' : 'RecipeInfo.DeleteRecipe')}
          borderBottom={false}
          onPress={() => removal.ask(subject)}
        />
      </CommonBottomSheet>
      {removal.pending && (
        <RemoveRecipeDialogue
          {...removal.pending}
          onConfirm={removal.confirm}
          onCancel={removal.cancel}
        />
      )}
    </>
  );
}
