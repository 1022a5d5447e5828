import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { ShareSource, ShareType } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import { useSending } from '#/core/async/useSending';
import { showTryLaterModal } from '#/core/errorModal';
import { fetchFullRecipe } from '#/core/recipes/documents';
import type { Recipe } from '#/core/recipes/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';

import { behindOverlay } from './behindOverlay';
import { RecipeActionsService } from './RecipeActionsService';
import { shareLink, showShareLinkError } from './shareLink';

const SHARE_GUARD_MS = 2000;

/** What the rows of a recipe's menu do. */
export function useRecipeMenu(close: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const userId = useAuth().user?.uid;
  const reading = useSending({ onFailure: showTryLaterModal });
  const linking = useSending({ onFailure: showShareLinkError });
  const lastShare = useRef(0);

  function addToFolder(recipe: Recipe) {
    close();
    dispatch(setActiveSheet({ sheet: 'SAVE_TO_FOLDER', props: { recipe } }));
  }

  async function edit({ uid }: Recipe) {
    let recipe: Recipe | undefined;
    const isRead = await reading.send(async () => {
      recipe = await fetchFullRecipe(uid, true, false, { fromServer: true });
    });
    if (!isRead) return;
    close();
    navigation.navigate(SCREENS.RECIPE.CREATE_RECIPE, { recipe });
  }

  async function share(recipe: Recipe) {
    if (Date.now() - lastShare.current < SHARE_GUARD_MS) return;
    lastShare.current = Date.now();
    trackEvent('share_event', { share_type: ShareType.Recipe, source: ShareSource.ActionsMenu });
    const isOwn = recipe.owner_uid === userId;
    if (isOwn && !(await linking.send(() => RecipeActionsService.shareRecipe(recipe)))) return;
    close();
    await shareLink(RecipeActionsService.getShareLink(recipe));
  }

  async function remove(recipe: Recipe) {
    if (!userId) return;
    await behindOverlay(t('RecipeActionsMenu.Deleting'), () =>
      RecipeActionsService.deleteRecipe(recipe, userId),
    );
  }

  return { addToFolder, edit, share, remove };
}
