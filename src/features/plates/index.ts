export { AddPlateModal, type PlateEditResult } from './edit/AddPlateModal';
export { PlateActionsMenu } from './edit/PlateActionsMenu';
export { PlateBusyLayer } from './edit/PlateBusyLayer';
export {
  FULLSCREEN_MODAL_HEADER_ROW_PX,
  LIGHTBOX_IMAGE_EXTRA_BOTTOM_INSET_PX,
  LIGHTBOX_IMAGE_EXTRA_TOP_INSET_PX,
  PLATE_IMAGE_MODAL_BOTTOM_OVERLAY_PX,
} from './edit/plateFrame';
export { buildPlateMediaItem } from './edit/plateMedia';
export { usePlateActions } from './edit/usePlateActions';
export { NewFeatureEducationModal } from './education/NewFeatureEducationModal';
export { useOneTimeEducationModal } from './education/useOneTimeEducationModal';
export { ProfileCardTasteRow } from './taste/ProfileCardTasteRow';
export { TasteBubble } from './taste/TasteBubble';
export { getTasteBubbleConfing, type TasteBubbleConfig } from './taste/tasteBubbles';
export {
  getTasteScore,
  TASTE_DIMENSION_KEYS,
  type TasteDimensionKey,
  type TasteProfile,
} from './taste/tasteProfile';
export { useLiveTasteProfile } from './taste/useLiveTasteProfile';
