/*
 * Shows the menu for one recipe, taken from the props of the RECIPE_ACTIONS_MENU sheet. The rows
 * are plain data, each with the action that gets the recipe when pressed. The actions come from
 * useRecipeMenu, except that deleting goes through usePendingDeletion, which holds the recipe
 * until the dialogue is confirmed and only then has it removed.
 */
import { getTruncatedRecipeName, isWrittenBy } from '#/core/recipes/helpers';
import { isImport } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';
import { getKitchenItemName } from '#/features/import';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { ActionMenuListItem } from '#/ui/menus/ActionMenuListItem';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';
import { useSheetProps } from '#/ui/sheets/useSheetProps';

import { RecipeActionsMenuHeader } from './RecipeActionsMenuHeader';
import { usePendingDeletion } from './usePendingDeletion';
import { useRecipeMenu } from './useRecipeMenu';

/** What a long press on a card of the kitchen offers. */
export function RecipeActionsMenu() {
  const { t } = useTranslation();
  const { close, frame } = useNamedSheet('RECIPE_ACTIONS_MENU');
  const recipe = useSheetProps('RECIPE_ACTIONS_MENU')?.recipe;
  const { addToFolder, edit, share, remove } = useRecipeMenu(close);
  const deletion = usePendingDeletion(close, remove);
  const userId = useAuth().user?.uid;
  // The hooks above must run on each render, so this return can't move up.
  if (!recipe) return null;

  const nameOf = (named: Recipe) => getKitchenItemName(named, t);
  // Taken from the recipe waiting for deletion, not from the one in the sheet's props. It is falsy
  // while none is waiting, but only the dialogue uses it.
  const recipeName = deletion.pending && getTruncatedRecipeName(nameOf(deletion.pending));
  // Its action is ask, so a press removes nothing yet. The constant type keeps the text literal,
  // from which the translation key is put together below: DeleteRecipe becomes
  // RecipeActionsMenu.DeleteRecipe.
  const deleting = { text: 'DeleteRecipe', icon: 'DeleteFolder', act: deletion.ask } as const;
  // Behind a failed import there is no recipe that could be kept, changed or shared.
  const rows = isImport(recipe)
    ? [deleting]
    : ([
        { text: 'AddToFolder', icon: 'Plus', act: addToFolder },
        { text: 'Edit', icon: 'Edit', act: edit },
        { text: 'Share', icon: 'Share', act: share },
        deleting,
      ] as const);

  // The dialogue's body gets its second line only for a recipe the user has written. Otherwise the
  // entry is false and is filtered out before joining, which leaves no stray line break.
  return (
    <>
      <CommonBottomSheet
        {...frame}
        header={<RecipeActionsMenuHeader recipe={recipe} title={nameOf(recipe)} onClose={close} />}
      >
        {rows.map(({ text, icon, act }) => (
          <ActionMenuListItem
            key={text}
            text={t(`RecipeActionsMenu.${text}`)}
            icon={{ name: icon, size: 24 }}
            onPress={() => act(recipe)}
          />
        ))}
      </CommonBottomSheet>
      {deletion.pending && (
        <DialogueModal
          title={t('RecipeActionsMenu.DialogueModal.title', { recipeName })}
          body={[
            t('RecipeActionsMenu.DialogueModal.body1', { recipeName }),
            isWrittenBy(userId, deletion.pending) && t('RecipePreviewScreen.DialogueModal.body'),
          ]
            .filter(Boolean)
            .join('\n')}
          primaryButtonText={t('RecipeActionsMenu.DialogueModal.primaryButtonText')}
          primaryButtonAction={deletion.confirm}
          secondaryButtonText={t('RecipeActionsMenu.DialogueModal.secondaryButtonText')}
          secondaryButtonAction={deletion.cancel}
        />
      )}
    </>
  );
}
