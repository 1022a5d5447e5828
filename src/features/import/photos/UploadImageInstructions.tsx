/*
 * Fills the shared introduction with the texts for choosing pictures and opens the library from
 * its button. The action and the permission dialog come from one hook, the checkbox from another.
 */
import { useTranslation } from '#/i18n';

import { InfoScreen } from './InfoScreen';
import { useHideInstructions } from './useHideInstructions';
import { useRecipeImageProcessing } from './useRecipeImageProcessing';

export function UploadImageInstructions() {
  const { t } = useTranslation();
  // The dialog belongs to this call of the hook, so it has to be rendered by the same component.
  const { handleSelectFromGallery, PermissionModal } = useRecipeImageProcessing();
  // Ticking the box is stored under this name, apart from the one for scanning, so each
  // introduction is hidden by itself.
  const checkbox = useHideInstructions('hideUploadImageInfoPopup');
  return (
    <>
      <InfoScreen
        {...checkbox}
        headerIcon="ImageIcon"
        headerTitle={t('ScanImageUpload.Header')}
        instructions={[
          {
            icon: 'PhotoCircle',
            title: t('ScanImageUpload.title1'),
            subtitle: t('ScanImageUpload.subtitle1'),
          },
          {
            icon: 'RectangleOnRectangle',
            title: t('ScanImageUpload.title2'),
            subtitle: t('ScanImageUpload.subtitle2'),
          },
          {
            icon: 'TavoSunIcon',
            title: t('ScanImageUpload.title3'),
            subtitle: t('ScanImageUpload.subtitle3'),
          },
        ]}
        checkboxText={t('ScanImageUpload.subtitle4')}
        buttonText={t('ScanImageUpload.selectFromGallery')}
        onButtonPress={handleSelectFromGallery}
      />
      {PermissionModal}
    </>
  );
}
