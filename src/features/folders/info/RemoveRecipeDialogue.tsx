/*
 * Asks for confirmation before a recipe is taken out of a folder or deleted. The presence of a
 * folder picks the wording of title, body and button alike. Nothing is removed here; the two
 * callbacks carry the answer to the caller.
 */
import type { RecipeFolder } from '#/core/folders/records';
import { getTruncatedRecipeName } from '#/core/recipes/helpers';
import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

const TEXTS = 'RecipeInfo.DialogueModal';

/** Without a folder, removing the recipe deletes it. */
export type RecipeInFolder = { recipe: Recipe; folder?: RecipeFolder };

type Props = RecipeInFolder & { onConfirm: () => void; onCancel: () => void };

/** Some of these texts bring their own blanks. */
const sentence = (...parts: string[]) => parts.map((part) => part.trim()).join(' ');

export function RemoveRecipeDialogue({ recipe, folder, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  const recipeName = getTruncatedRecipeName(recipe.name);
  // The body uses the quoted name, whereas the title for deleting gets the plain shortened one.
  const name = t('Common.Quoted', { name: recipeName });
  const verb = t(folder ? `${TEXTS}.remove` : `${TEXTS}.delete`);
  const done = t(folder ? `${TEXTS}.removed` : `${TEXTS}.deleted`);
  // Body and button are joined from fragments in a fixed order, so translations have to read well
  // in it. Each part is trimmed first: 'Yes, ' and 'remove' become 'Yes, remove' with one blank.
  return (
    <DialogueModal
      title={
        folder
          ? t(`${TEXTS}.titleRemove`, { name: folder.name })
          : t(`${TEXTS}.titleDelete`, { name: recipeName })
      }
      iconName="DeleteFolderFillPrimary"
      body={sentence(name, t(`${TEXTS}.body1`), done, t(`${TEXTS}.body2`))}
      primaryButtonText={sentence(t(`${TEXTS}.primaryButtonText`), verb)}
      primaryButtonAction={onConfirm}
      secondaryButtonText={t(`${TEXTS}.secondaryButtonText`)}
      secondaryButtonAction={onCancel}
    />
  );
}
