import { isWrittenBy } from '#/core/recipes/helpers';
import type { Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';

const TEXTS = 'RecipePreviewScreen.DialogueModal';

type Props = {
  recipe: Recipe;
  isAsking: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

export function DeleteQuestion({ recipe, isAsking, onConfirm, onCancel }: Props) {
  const { t } = useTranslation();
  const isOwn = isWrittenBy(useAuth().user?.uid, recipe);
  return (
    <DialogueModal
      visible={isAsking}
      title={t(`${TEXTS}.title`)}
      body={isOwn ? t(`${TEXTS}.body`) : undefined}
      primaryButtonText={t(`${TEXTS}.primaryButtonText`)}
      primaryButtonAction={onConfirm}
      secondaryButtonText={t(`${TEXTS}.secondaryButtonText`)}
      secondaryButtonAction={onCancel}
    />
  );
}
