import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FeatureName } from '#/analytics/events';
import { trackRecipeAddFromActionsSheet } from '#/analytics/track';
import { navigate } from '#/app/navigationRef';
import { SCREENS } from '#/app/routes';
import { exhaustiveCheck } from '#/core/exhaustiveCheck';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { updateUserPreferences, useAuth, usePreferences } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';
import { afterInteractions } from '#/platform/screen/interactions';
import { BottomSheetHeader } from '#/ui/sheets/BottomSheetHeader';
import { CommonBottomSheet } from '#/ui/sheets/CommonBottomSheet';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

import { useRecipeImageProcessing } from '../photos/useRecipeImageProcessing';
import { ActionSheetItem } from './ActionSheetItem';
import { ACTION_SHEET_ITEMS, ACTION_SHEET_ROWS, type ActionSheetItemId } from './actionSheetItems';
import { PromoCard } from './PromoCard';

const logger = createLogger({ component: 'Actions' });

/** The sheet behind the plate button: every way to add a recipe. */
export function Actions() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { user } = useAuth();
  const { userPreferences, isLoading } = usePreferences();
  const { close, frame } = useNamedSheet('ACTIONS');
  // Tabs that are being replaced would open it too, and close it for the new ones as they go.
  const isOpen = useIsFocused() && frame.isVisible;
  const { handleScanDocument, handleSelectFromGallery, PermissionModal } =
    useRecipeImageProcessing();
  const [isPromoClosed, setIsPromoClosed] = useState(false);

  function closePromoCard() {
    setIsPromoClosed(true);
    if (!user) return;
    updateUserPreferences(user.uid, { hideRecipePromoCard: true }, { mayWait: true }).catch(
      (error) => logger.error('Error updating user preferences: hide_promo_card', { error }),
    );
  }

  function handleItemPress(id: ActionSheetItemId) {
    trackRecipeAddFromActionsSheet(id, { feature_group: ACTION_SHEET_ITEMS[id].featureGroup });
    close();
    switch (id) {
      case FeatureName.RECIPE_ADD_MANUAL:
        return navigate(SCREENS.RECIPE.CREATE_RECIPE, {});
      case FeatureName.RECIPE_ADD_LINK:
        afterInteractions(() => dispatch(setActiveSheet({ sheet: 'IMPORT_LINK' })));
        return;
      case FeatureName.RECIPE_ADD_BROWSER:
        return navigate(SCREENS.BROWSER.BROWSER_VIEWER, {});
      case FeatureName.RECIPE_ADD_SCAN_CAMERA:
        if (!userPreferences.hideScanInfoPopup) return navigate(SCREENS.MEDIA.SCAN);
        void handleScanDocument();
        return;
      case FeatureName.RECIPE_ADD_SCAN_GALLERY:
        if (!userPreferences.hideUploadImageInfoPopup) {
          return navigate(SCREENS.MEDIA.SCAN_IMAGE_UPLOAD);
        }
        void handleSelectFromGallery();
        return;
      case FeatureName.RECIPE_ADD_TEXT:
        return navigate(SCREENS.RECIPE.IMPORT_NOTE);
      case FeatureName.FOLDER_CREATION: {
        const onFolderCreated = (folderId: string) => navigate(SCREENS.FOLDER.FOLDER, { folderId });
        afterInteractions(() =>
          dispatch(setActiveSheet({ sheet: 'CREATE_FOLDER', props: { onFolderCreated } })),
        );
        return;
      }
      default:
        return exhaustiveCheck(id, `Unsupported feature: ${id}`);
    }
  }

  return (
    <>
      <CommonBottomSheet
        {...frame}
        isVisible={isOpen}
        header={<BottomSheetHeader title={t('Actions.Title')} onPressLeft={close} />}
      >
        <View style={styles.content}>
          {!isLoading && !userPreferences.hideRecipePromoCard && !isPromoClosed && (
            <PromoCard
              onPress={() => dispatch(setActiveSheet({ sheet: 'TAVO_EDUCATION_SHEET' }))}
              onClose={closePromoCard}
            />
          )}
          {ACTION_SHEET_ROWS.map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map((id) => (
                <ActionSheetItem
                  key={id}
                  title={t(ACTION_SHEET_ITEMS[id].title)}
                  iconName={ACTION_SHEET_ITEMS[id].iconName}
                  onPress={() => handleItemPress(id)}
                />
              ))}
            </View>
          ))}
        </View>
      </CommonBottomSheet>
      {/* The sheet has closed by the time it is needed. */}
      {PermissionModal}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24, paddingHorizontal: 18 },
  row: { flexDirection: 'row', gap: 12 },
});
