/*
 * Builds the action menu for a recipe, choosing the entries by the screen's mode and the recipe's
 * state. The checks run from the most restrictive down: nothing while loading or on offer, only
 * the issue report outside the posted mode, deletion and report for a failed import, and otherwise
 * the full list. Handlers either navigate, open a sheet through the store, or call what the caller
 * passed in for deletion.
 */
import { useNavigation } from '@react-navigation/native';

import { SCREENS } from '#/app/routes';
import { fetchFullRecipe } from '#/core/recipes/documents';
import { isDmcaTakenDownRecipe } from '#/core/recipes/helpers';
import { type Recipe, RecipePreviewMode } from '#/core/recipes/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import type { IconName } from '#/ui/icon/Icon';
import { StyledLine } from '#/ui/layout';
import type { ActionMenuItem } from '#/ui/menus/ActionMenuListItem';

import { isFailedImport } from '../screen/loadRecipe';
import { isOnOffer } from '../screen/modes';
import { useRecipeContext } from '../screen/RecipeContext';
import { reportFailure } from '../screen/reportFailure';
import { MENU_THICK_SEPARATOR_HEIGHT } from './RecipeHeaderNavBar';

/** What the recipe's owner can do with it. */
export function useRecipeMenu(recipe: Recipe, onDeletePress: () => void): ActionMenuItem[] {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { mode, isLoading } = useRecipeContext();
  // This return has to stay below the hooks above, since React needs the same hooks to run on each
  // render.
  if (isLoading || isOnOffer(mode)) return [];

  // What is on show may be translated or cut short; the form has to start from what is stored.
  async function handleEditRecipe() {
    // The form opens only after the fetch has succeeded. A rejection is reported here and the
    // person stays on the current screen.
    try {
      const stored = await fetchFullRecipe(recipe.uid, true, false, { fromServer: true });
      navigation.navigate(SCREENS.RECIPE.CREATE_RECIPE, { recipe: stored });
    } catch (error) {
      reportFailure('editRecipe', error);
    }
  }

  const handleReportIssue = () =>
    navigation.navigate(SCREENS.APP.REPORT_ISSUE, {
      recipeId: recipe.uid,
      recipeProcessorVersion: recipe.processor_version?.toString(),
    });

  const item = (text: string, icon: IconName, onPress: () => void): ActionMenuItem => ({
    text,
    icon: { name: icon, size: 24 },
    onPress,
  });
  const deletion = item(
    t('RecipePreviewScreen.MenuOptions.DeleteRecipe'),
    'minusCircle',
    onDeletePress,
  );
  const issue = item(
    t('RecipePreviewScreen.MenuOptions.ReportAnIssue'),
    'questionMark',
    handleReportIssue,
  );
  // Tested before the failed import, so a failed import in another mode still offers no deletion.
  if (mode !== RecipePreviewMode.POSTED) return [issue];
  if (isFailedImport(recipe)) return [deletion, issue];

  const editing = item(t('RecipePreviewScreen.MenuOptions.EditRecipe'), 'Manual', handleEditRecipe);
  const filing = item(t('RecipePreviewScreen.MenuOptions.AddToFolder'), 'plusFolder', () =>
    dispatch(setActiveSheet({ sheet: 'SAVE_TO_FOLDER' })),
  );
  const exporting = {
    ...item(t('RecipePreviewScreen.MenuOptions.ExportAsPDF'), 'ArrowDownDoc', () =>
      dispatch(setActiveSheet({ sheet: 'EXPORT_MARKDOWN' })),
    ),
    customSeparator: <StyledLine height={MENU_THICK_SEPARATOR_HEIGHT} />,
  };
  // A recipe that was taken down loses only the editing entry; deletion, filing, export and the
  // report keep their order.
  return [...(isDmcaTakenDownRecipe(recipe) ? [] : [editing]), deletion, filing, exporting, issue];
}
