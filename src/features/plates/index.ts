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
export {
  GRID_COLUMNS,
  GRID_GAP,
  getGridCellSize,
  getPlateThumbnailLoadProps,
} from './grid/gridSizes';
export { PlatesGridImage } from './grid/PlatesGridImage';
export { PlatesGridSkeleton } from './grid/PlatesGridSkeleton';
export { ProfilePlatesTab } from './grid/ProfilePlatesTab';
export { USER_PLATES_LIST_PAGE_SIZE, useAllPlatesPaginated } from './grid/useAllPlatesPaginated';
export { PROFILE_PLATES_PREVIEW_LIMIT } from './grid/useProfilePlatesPreview';
export type { OptimisticPlateSnapshot } from './likes/usePlateLikeMutation';
export { usePlateViewerOptimisticLikes } from './likes/usePlateViewerOptimisticLikes';
export {
  type SharedPlateViewerLikes,
  useSharedProfilePlateViewerLikes,
} from './likes/useSharedProfilePlateViewerLikes';
export { useViewerLikedPlateIds, useViewerLikedPlates } from './likes/useViewerLikedPlateIds';
export { ProfileCardTasteRow } from './taste/ProfileCardTasteRow';
export { TasteBubble } from './taste/TasteBubble';
export { TasteStrip } from './taste/TasteStrip';
export { getTasteBubbleConfing, type TasteBubbleConfig } from './taste/tasteBubbles';
export {
  getTasteScore,
  TASTE_DIMENSION_KEYS,
  type TasteDimensionKey,
  type TasteProfile,
} from './taste/tasteProfile';
export { useLiveTasteProfile } from './taste/useLiveTasteProfile';
export { PlateImageModal } from './viewer/PlateImageModal';
export * from './viewer/plateViewerItems';
export {
  isHorizontalDominantSwipe,
  isIntentionalHorizontalSwipe,
  PLATE_VIEWER_SWIPE_ACTIVATION_DISTANCE,
  PLATE_VIEWER_SWIPE_DISTANCE,
  PLATE_VIEWER_SWIPE_DOMINANCE_RATIO,
  PLATE_VIEWER_SWIPE_VELOCITY,
} from './viewer/swipe';
