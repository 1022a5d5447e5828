/*
 * Puts a picked recipe into the folder and tells the picker which ids to leave out. `add` marks
 * the id as leaving, waits for the write, and then either shows an alert and gives false, or
 * announces the change with a running count. The live folder and `leaving` together make up
 * `heldIds`.
 */
import { useRef, useState } from 'react';
import { FeatureGroup, FeatureName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { withPatience } from '#/core/backend/withPatience';
import { addRecipeToFolder } from '#/core/folders/folders';
import type { Recipe } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';
import { PICKED_ROW_LEAVES_MS } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { createLogger } from '#/platform/logger';

import type { OpenFolder } from '../stack/liveFolder';

const NOTICE_MS = 1300;

const logger = createLogger({ screen: 'AddRecipeToFolder' });

/** Adds recipes one by one and counts them. `add` tells whether it worked. */
export function useAddToFolder(folder: OpenFolder) {
  const { t } = useTranslation();
  const userId = useAuth().user?.uid;
  // A ref is enough, as the count is read only inside `add` and nothing drawn depends on it.
  const added = useRef(0);
  // The live folder holds a recipe at once, while its row still has to show the tick and fold away.
  const [leaving, setLeaving] = useState<string[]>([]);

  async function add({ uid: recipeId, name, media }: Recipe): Promise<boolean> {
    triggerHaptic('medium');
    trackEvent('feature_used', {
      feature_name: FeatureName.FOLDER_ADD_RECIPE,
      feature_group: FeatureGroup.FOLDER_MANAGEMENT,
    });
    // This comes before the write, or the live folder could hide the row too early.
    setLeaving((ids) => [...ids, recipeId]);
    setTimeout(
      () => setLeaving((ids) => ids.filter((id) => id !== recipeId)),
      PICKED_ROW_LEAVES_MS,
    );
    try {
      await withPatience(addRecipeToFolder(folder.uid, recipeId, userId, 'mobile'));
    } catch (error) {
      logger.error('Error adding recipe to folder', { error, recipeId, folderId: folder.uid });
      const message = t('FolderPresenter.AddRecipeToFolder.AddFailed');
      eventBus.publish('SHOW_ALERT', { message, itemTitle: name, iconName: 'ExclamationCircle' });
      return false;
    }
    // `folder` is the one of the render that made this `add`, so a recipe found here was in it
    // before the tap and isn't counted again.
    if (folder.recipes.includes(recipeId)) return true;
    eventBus.publishEventFolderUpdated({ folderId: folder.uid });
    added.current += 1;
    eventBus.publish('SHOW_ALERT', {
      message: `Added ${added.current} ${added.current > 1 ? 'recipes' : 'recipe'} to`,
      itemTitle: folder.name,
      // A folder without a cover has just taken this picture.
      itemImage: folder.display_media?.[0] ?? media?.[0],
      duration: NOTICE_MS,
    });
    return true;
  }

  // With recipes a, b, c and c still leaving, this gives a, b; c joins them when its timer has
  // run.
  return { add, heldIds: folder.recipes.filter((id) => !leaving.includes(id)) };
}
