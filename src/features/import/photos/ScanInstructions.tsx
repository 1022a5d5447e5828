/*
 * Fills the shared introduction with the texts for scanning pages and starts the scanner from its
 * button. One hook supplies the action and the permission dialog, another the state of the
 * checkbox.
 */
import { useTranslation } from '#/i18n';

import { InfoScreen } from './InfoScreen';
import { useHideInstructions } from './useHideInstructions';
import { useRecipeImageProcessing } from './useRecipeImageProcessing';

export function ScanInstructions() {
  const { t } = useTranslation();
  // The hook only returns the dialog, so it has to be rendered here, next to the screen.
  const { handleScanDocument, PermissionModal } = useRecipeImageProcessing();
  // Its `isChecked` and `onCheckboxPress` are named like the screen's props and are spread
  // straight into them.
  const checkbox = useHideInstructions('hideScanInfoPopup');
  return (
    <>
      <InfoScreen
        {...checkbox}
        headerIcon="CameraCircle"
        headerTitle={t('ScanScreen.Header')}
        instructions={[
          {
            icon: 'CameraViewfinder',
            title: t('ScanScreen.title1'),
            subtitle: t('ScanScreen.subtitle1'),
          },
          {
            icon: 'RectangleOnRectangle',
            title: t('ScanScreen.title2'),
            subtitle: t('ScanScreen.subtitle2'),
          },
          {
            icon: 'TavoSunIcon',
            title: t('ScanImageUpload.title3'),
            subtitle: t('ScanImageUpload.subtitle3'),
          },
        ]}
        checkboxText={t('ScanImageUpload.subtitle4')}
        buttonText={t('ScanScreen.takePhotos')}
        onButtonPress={handleScanDocument}
      />
      {PermissionModal}
    </>
  );
}
