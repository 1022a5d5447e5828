/*
 * Fills the empty list with a line of text and a button. Both wordings depend on whether the
 * kitchen holds no recipes or has none left to add, while the button does the same in either case.
 */
import { StyleSheet, View } from 'react-native';

import { resetRoutesToHome } from '#/app/navigationRef';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { Subtitle2 } from '#/ui/text';

/** The screens that are left close every sheet as they go. */
const SHEET_AFTER_MS = 200;

/** Leads to saving a recipe. */
export function NothingToPick({ isKitchenEmpty }: { isKitchenEmpty: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const texts = 'FolderPresenter.AddRecipesToFolderItems';

  // The routes are reset first and the sheet is opened 200 ms later; opened at once, it would be
  // closed along with the screens. The timer isn't tied to this component, so it still fires when
  // the reset has unmounted it.
  function saveRecipe() {
    resetRoutesToHome();
    setTimeout(() => dispatch(setActiveSheet({ sheet: 'ACTIONS' })), SHEET_AFTER_MS);
  }

  return (
    <View style={styles.box}>
      <Subtitle2 style={styles.text}>
        {t(isKitchenEmpty ? `${texts}.title` : `${texts}.noMoreRecipesToAdd`)}
      </Subtitle2>
      <ActionButton
        type="action_pill_black"
        title={t(isKitchenEmpty ? `${texts}.primaryText` : `${texts}.secondaryText`)}
        onPress={saveRecipe}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 20, paddingHorizontal: 32, paddingVertical: 56 },
  text: { textAlign: 'center' },
});
