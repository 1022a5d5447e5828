/*
 * Takes photos from the scanner or the library, encodes them and hands them over to become a
 * recipe. The two entry points differ in how they ask for permission and get their pictures, then
 * meet in one function that does the rest. Completion is tracked and the metrics are refreshed
 * only after a successful handover.
 */
import { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { useAuth, useMetrics } from '#/features/accounts';
import { triggerHaptic } from '#/platform/device/haptics';
import { forgetScans, scanPages } from '#/platform/media/scanner';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import {
  ensureImagePickerPermission,
  isLikelyImagePickerPermissionError,
} from '#/ui/photos/photoPermission';
import { usePermissionAlert } from '#/ui/photos/usePermissionAlert';
import { handOverPhotos } from '../handOver/handOverPhotos';
import { encodePhotos } from '../handOver/photoFiles';
import { readCreatorName } from '../handOver/readCreatorName';
import { reportUnusablePhotos } from '../handOver/reportImportError';

/**
 * The limit for one import, the same for scanned pages and chosen pictures.
 */
const MOST = 3;

const KINDS = {
  scan: { importSource: 'camera_scan', featureName: FeatureName.RECIPE_ADD_SCAN_CAMERA },
  upload: { importSource: 'gallery_upload', featureName: FeatureName.RECIPE_ADD_SCAN_GALLERY },
} as const;
type Kind = keyof typeof KINDS;

/** Makes recipes of photos: pages scanned with the camera, or pictures from the library. */
export function useRecipeImageProcessing() {
  const userId = useAuth().user?.uid;
  const { refreshMetrics } = useMetrics();
  const { showPermissionAlert, PermissionModal } = usePermissionAlert();

  const reportScanError = (error: unknown) =>
    reportUnusablePhotos(error, () => navigate(SCREENS.ROOT.MAIN_TABS));

  async function handleScanDocument() {
    // Asked before the scanner opens; a refusal ends here.
    if (!(await ensureImagePickerPermission('camera', showPermissionAlert))) return;
    let pages: string[];
    try {
      pages = await scanPages(MOST);
    } catch (error) {
      // Some failures are about access to the camera though they aren't recognised as such, so the
      // text is searched too: "Error: no camera access" leads to the permission dialog instead of
      // the error report.
      if (isLikelyImagePickerPermissionError(error) || String(error).includes('camera')) {
        showPermissionAlert();
      } else reportScanError(error);
      return;
    }
    // An empty list means there is nothing to import, which isn't reported as an error.
    if (pages.length > 0) await processImages(pages, 'scan');
  }

  async function handleSelectFromGallery() {
    triggerHaptic('medium');
    const photos = await choosePhotos({
      most: MOST,
      isOnlyRead: true,
      onDenied: showPermissionAlert,
    });
    const images = photos.map(({ uri }) => uri);
    if (images.length > 0) await processImages(images, 'upload');
  }

  async function processImages(images: string[], kind: Kind) {
    const { importSource, featureName } = KINDS[kind];
    try {
      // The scans are cleared once encoding has settled, not sooner, because it still reads them.
      // `finally` also covers a failure, and the error then goes on to the catch below.
      const encodedImages = await encodePhotos(images).finally(forgetScans);
      const creatorName = await readCreatorName(userId);
      // A false answer ends the import without an error report, and it isn't counted as complete.
      if (!(await handOverPhotos({ encodedImages, creatorName, importSource }))) return;
    } catch (error) {
      return reportScanError(error);
    }
    trackRecipeManagementFeatureComplete(featureName);
    // Not awaited, so the import doesn't have to wait for the new numbers.
    void refreshMetrics();
  }

  return { handleScanDocument, handleSelectFromGallery, PermissionModal };
}
