import { useState } from 'react';

import { fetchUserPlate, type UserPlate } from '#/core/plates/plates';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';

import { AddPlateModal, type PlateEditResult } from '../edit/AddPlateModal';
import { PlateActionsMenu } from '../edit/PlateActionsMenu';
import { PlateBusyLayer } from '../edit/PlateBusyLayer';
import { PlateQuestion } from '../edit/PlateQuestion';
import { usePlateActions } from '../edit/usePlateActions';

export type OwnPlateOverlay = 'menu' | 'edit' | 'replace' | 'delete' | 'replacing' | 'deleting';

type Props = {
  plate: UserPlate;
  ownerId: string;
  overlay: OwnPlateOverlay | null;
  setOverlay: (overlay: OwnPlateOverlay | null) => void;
  onClose: () => void;
  onChanged?: () => void;
  /** The plate as it is now. */
  onEdited: (plate: UserPlate) => void;
  /** To a recipe that was just linked, or whose plate was deleted; without one, only out. */
  onLeave: (recipeId: string | null) => void;
  presentedFromRecipeId: string | null;
};

const logger = createLogger({ component: 'OwnPlateControls' });

/** The owner's ways to change the plate on the open page, above the viewer. */
export function OwnPlateControls({
  plate,
  ownerId,
  overlay,
  setOverlay,
  onClose,
  onChanged,
  onEdited,
  onLeave,
  presentedFromRecipeId,
}: Props) {
  const { t } = useTranslation();
  const actions = usePlateActions({
    userId: ownerId,
    onSuccess() {
      onChanged?.();
      onClose();
    },
  });
  const [isReading, setIsReading] = useState(false);
  const dismiss = () => setOverlay(null);

  async function work(kind: 'replacing' | 'deleting', change: () => Promise<unknown>) {
    setOverlay(kind);
    await change();
    setOverlay(null);
  }

  /** What was saved may hold new files: whoever deletes the plate next has to know them. */
  async function readSaved({ plateId, recipeId, visibility }: PlateEditResult & { kind: 'saved' }) {
    setIsReading(true);
    const saved = await fetchUserPlate(ownerId, plateId).catch((error) => {
      logger.warn('Could not read a saved plate again', { error, plateId });
    });
    setIsReading(false);
    onEdited(saved ?? { ...plate, uid: plateId, visibility, recipe_id: recipeId });
  }

  async function finishEdit(result: PlateEditResult) {
    onChanged?.();
    if (result.kind === 'saved' && !result.recipeIdChanged) {
      await readSaved(result);
      dismiss();
      return;
    }
    dismiss();
    const isRecipesOwn = !result.recipeId || result.recipeId === presentedFromRecipeId;
    if (result.kind === 'deleted' && presentedFromRecipeId && isRecipesOwn) onClose();
    else onLeave(result.recipeId);
  }

  const isReplacing = overlay === 'replacing';
  const busyText = isReading
    ? t('AddPlateModal.Saving')
    : t(`PlateImageModal.${isReplacing ? 'ReplacingPhoto' : 'DeletingPlate'}`);
  return (
    <>
      <PlateActionsMenu
        visible={overlay === 'menu'}
        onClose={dismiss}
        onEditPress={() => setOverlay('edit')}
        onReplacePress={() => setOverlay('replace')}
        onDeletePress={() => setOverlay('delete')}
      />
      {overlay === 'edit' && (
        <AddPlateModal
          userId={ownerId}
          plateToEdit={plate}
          onClose={dismiss}
          onEditComplete={finishEdit}
        />
      )}
      <PlateQuestion
        about="ReplacePhoto"
        isVisible={overlay === 'replace'}
        onConfirm={() => work('replacing', () => actions.replacePlate(plate))}
        onDismiss={dismiss}
      />
      <PlateQuestion
        about="Delete"
        isVisible={overlay === 'delete'}
        onConfirm={() => work('deleting', () => actions.deletePlate(plate))}
        onDismiss={dismiss}
      />
      {/* Not while a photo is being picked: there is nothing to wait for yet. */}
      <ModalLayer isVisible={isReading || actions.isWorking} label={busyText} animationType="none">
        <PlateBusyLayer
          text={busyText}
          uploadProgress={isReplacing ? actions.uploadProgress : null}
        />
      </ModalLayer>
    </>
  );
}
