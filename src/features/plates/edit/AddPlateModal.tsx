/*
 * Lets the owner choose a plate's photo, visibility and linked recipe and save them together. The
 * three choices live in local state, which the toggles, the recipe picker and the photo picker
 * change. Saving hands them to `usePlateActions`, which writes them and reports `isWorking`; that
 * flag blocks leaving, saving and deleting and brings up the busy layer. A new plate ends in
 * `onClose`, while a saved change or a deletion of an existing one goes to `onEditComplete`. The
 * menu, the two questions and the recipe picker share one `overlay` state, so opening one replaces
 * another.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type UserPlate, UserPlateVisibility } from '#/core/plates/plates';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import type { PickedPhoto } from '#/platform/media/photos';
import { covered } from '#/platform/screen/outOfReach';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { ModalLayer } from '#/ui/dialogue/ModalLayer';
import { useIsOnTop } from '#/ui/dialogue/useIsOnTop';
import { HeaderRoundIconButton } from '#/ui/headers/HeaderRoundIconButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

import { LinkRecipeToPlate } from '../link/LinkRecipeToPlate';
import { PlateActionsMenu } from './PlateActionsMenu';
import { PlateBusyLayer } from './PlateBusyLayer';
import { PlateQuestion } from './PlateQuestion';
import { PlateToggle } from './PlateToggle';
import { EDITOR_PADDING, editorFrame, FULLSCREEN_MODAL_HEADER_ROW_PX } from './plateFrame';
import { usePlateActions } from './usePlateActions';

export type PlateEditResult =
  | {
      kind: 'saved';
      /** A new one when the plate's photo was that of a review and has been replaced. */
      plateId: string;
      recipeId: string | null;
      visibility: UserPlateVisibility;
      /** To another recipe, not to none. */
      recipeIdChanged: boolean;
    }
  | { kind: 'deleted'; recipeId: string | null };

/**
 * Either a picked photo for a new plate or an existing plate with its callback, not both. The
 * `undefined` members make `plateToEdit` tell the two apart, so a check of it also proves to
 * TypeScript that `onEditComplete` can be called.
 */
type Props = {
  /** The owner. */
  userId: string;
  onClose: () => void;
} & (
  | { asset: PickedPhoto; plateToEdit?: undefined; onEditComplete?: undefined }
  | {
      plateToEdit: UserPlate;
      /** Decides whether the editor closes. */
      onEditComplete: (result: PlateEditResult) => void;
      asset?: undefined;
    }
);

/**
 * What lies over the editor. One value instead of four flags, so two of them cannot be open at
 * once; null means none.
 */
type Overlay = 'recipes' | 'menu' | 'discard' | 'delete';

/** Composes a new plate from a photo, or changes one. Nothing is written before it is saved. */
export function AddPlateModal({ userId, onClose, asset, plateToEdit, onEditComplete }: Props) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const frame = editorFrame(useWindowDimensions(), insets);
  // The link as it was stored when the editor got the plate. `save` compares the choice with it,
  // and a deletion reports it.
  const formerRecipeId = plateToEdit?.recipe_id ?? null;

  // Null as long as an existing plate keeps its stored photo. `editPlate` then gets no asset and
  // uploads nothing, and the frame shows `plateToEdit.media` instead.
  const [draft, setDraft] = useState(asset ?? null);
  const [visibility, setVisibility] = useState(
    plateToEdit?.visibility ?? UserPlateVisibility.PUBLIC,
  );
  const [recipeId, setRecipeId] = useState(formerRecipeId);
  const [overlay, setOverlay] = useState<Overlay | null>(null);
  const [isDeleting, setIsDeleting] = useState(false);
  // Only a new plate closes through `onSuccess`. For an existing one it is left out, because
  // `save` and `confirmDelete` report to `onEditComplete` themselves, and the editor would
  // otherwise be closed without the caller's say.
  const { pickImage, addPlate, editPlate, deletePlate, isWorking, uploadProgress } =
    usePlateActions({ userId, onSuccess: plateToEdit ? undefined : onClose });

  const isPublic = visibility === UserPlateVisibility.PUBLIC;
  const closeOverlay = () => setOverlay(null);
  // Changes of a plate are made over its viewer, which stays as long as they do.
  const isVisible = useIsOnTop() || plateToEdit !== undefined;

  function leave() {
    // What is on its way would arrive all the same.
    if (isWorking) return;
    triggerHaptic('medium');
    // Changes to an existing plate are dropped without a question; a new plate asks first, since
    // its photo is held only in this draft.
    if (plateToEdit) onClose();
    else setOverlay('discard');
  }

  async function save() {
    // The save button is not disabled during work, so a second press has to end here, before the
    // haptic.
    if (isWorking) return;
    triggerHaptic('medium');
    if (!plateToEdit) {
      if (draft) await addPlate({ asset: draft, visibility, recipeId });
      return;
    }
    const plateId = await editPlate({ plate: plateToEdit, visibility, recipeId, asset: draft });
    // No id means that nothing was saved, for example because other work was running. A failed
    // edit rejects instead and does not get this far. Both ways the editor stays open with the
    // choices intact.
    if (!plateId) return;
    // From "soup" to "stew", or from none to "soup", this is true; from "soup" to none it is
    // false, as it is when the link stays the same.
    const recipeIdChanged = recipeId !== null && recipeId !== formerRecipeId;
    onEditComplete({ kind: 'saved', plateId, recipeId, visibility, recipeIdChanged });
  }

  async function replacePhoto() {
    triggerHaptic('medium');
    // The menu leaves the closing to its handlers, so it is closed here, before the picker opens.
    // A cancelled or failed pick gives null and keeps the photo shown so far.
    closeOverlay();
    const photo = await pickImage();
    if (photo) setDraft(photo);
  }

  async function confirmDelete() {
    if (!plateToEdit || isWorking) return;
    triggerHaptic('medium');
    closeOverlay();
    // Set before the work starts, so that the busy text speaks of deleting and not of saving.
    // `deletePlate` turns a failure into false instead of rejecting, so the reset below is reached
    // then too.
    setIsDeleting(true);
    const isDeleted = await deletePlate(plateToEdit);
    setIsDeleting(false);
    // The stored link is reported, not `recipeId`: a link chosen here but not saved never belonged
    // to the plate.
    if (isDeleted) onEditComplete({ kind: 'deleted', recipeId: formerRecipeId });
  }

  function dismissQuestion() {
    triggerHaptic('light');
    closeOverlay();
  }

  const savingText = t(plateToEdit ? 'AddPlateModal.Saving' : 'AddPlateModal.Adding');
  const busyText = isDeleting ? t('PlateImageModal.DeletingPlate') : savingText;
  const saveText = t(plateToEdit ? 'AddPlateModal.SavePlate' : 'AddPlateModal.AddPlate');

  return (
    <ModalLayer
      isVisible={isVisible}
      label={saveText}
      isLikeScreen
      onBack={leave}
      style={[
        styles.screen,
        {
          paddingTop: insets.top + EDITOR_PADDING.top,
          paddingBottom: insets.bottom + EDITOR_PADDING.bottom,
        },
      ]}
    >
      <View {...covered(isWorking)} style={styles.header}>
        <HeaderRoundIconButton name="Close" onPress={leave} />
        <HeaderRoundIconButton
          name="MoreMiddle"
          onPress={() => {
            triggerHaptic('light');
            setOverlay('menu');
          }}
        />
      </View>
      <View style={styles.middle}>
        <View style={[styles.frame, frame]}>
          {draft ? (
            <Image source={draft.uri} contentFit="cover" style={styles.photo} />
          ) : (
            <BaseImage mediaItem={plateToEdit?.media} size={frame.width} preferOriginal />
          )}
        </View>
      </View>
      <View style={styles.toggles}>
        <PlateToggle
          iconName={isPublic ? 'networkIcon' : 'LockCircle'}
          text={t(isPublic ? 'AddPlateModal.VisibilityPublic' : 'AddPlateModal.VisibilityPrivate')}
          disabled={isWorking}
          onPress={() => {
            triggerHaptic('light');
            setVisibility(isPublic ? UserPlateVisibility.PRIVATE : UserPlateVisibility.PUBLIC);
          }}
        />
        <PlateToggle
          iconName={recipeId ? 'CheckCircleBig' : 'PlusCircle'}
          text={t(recipeId ? 'AddPlateModal.RecipeLinked' : 'AddPlateModal.LinkRecipe')}
          disabled={isWorking}
          onPress={() => {
            triggerHaptic('medium');
            setOverlay('recipes');
          }}
        />
      </View>
      <View style={isWorking && styles.faded}>
        <LinearGradientActionButton
          text={isWorking ? busyText : saveText}
          borderRadius={28}
          onPress={() => void save().catch(() => {})}
        />
      </View>

      {isWorking && <PlateBusyLayer text={busyText} uploadProgress={uploadProgress} />}
      <PlateActionsMenu
        visible={overlay === 'menu'}
        onClose={closeOverlay}
        onReplacePress={replacePhoto}
        onDeletePress={() => {
          triggerHaptic('medium');
          // A new plate has nothing stored to delete, so the same row leads to the discard
          // question. Setting the overlay also closes the menu, which needs no call of its own.
          setOverlay(plateToEdit ? 'delete' : 'discard');
        }}
      />
      <PlateQuestion
        about="Discard"
        isVisible={overlay === 'discard'}
        onConfirm={() => {
          triggerHaptic('medium');
          closeOverlay();
          onClose();
        }}
        onDismiss={dismissQuestion}
      />
      <PlateQuestion
        about="Delete"
        isVisible={overlay === 'delete'}
        onConfirm={confirmDelete}
        onDismiss={dismissQuestion}
      />
      <LinkRecipeToPlate
        visible={overlay === 'recipes'}
        currentlyLinkedRecipeId={recipeId}
        onClose={closeOverlay}
        onLinkRecipe={setRecipeId}
      />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  screen: { paddingHorizontal: 18, backgroundColor: mainTheme.colors.shade_2 },
  header: {
    height: FULLSCREEN_MODAL_HEADER_ROW_PX,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { overflow: 'hidden', borderRadius: 26 },
  photo: { width: '100%', height: '100%' },
  toggles: { flexDirection: 'row', gap: 12, marginBottom: 24 },
  faded: { opacity: 0.6 },
});
