/*
 * Turns one kitchen item into its card, chosen by processing_status: 'processing' gives the tile
 * of a running import, and everything else gives the recipe card, with a warning badge if the
 * status is 'failed'. Creators, queue and highlight describe the whole list, and the cell finds
 * its own part in them by the item's uid or creator id. Cancelling an import removes the recipe
 * first and announces it on the event bus afterwards.
 */
import { eventBus } from '#/app/events';
import type { ResolvedCreator } from '#/core/creators/creators';
import { getOriginalCreatorId, getOriginalRecipeUrl } from '#/core/recipes/helpers';
import { removeRecipeFromKitchen } from '#/core/recipes/removal';
import { AutoLoadingMediaGridItem } from '#/features/import';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';

import { RecipeGridItemNew } from '../recipeCard/RecipeGridItemNew';
import type { ImportQueue, KitchenListItem } from './kitchenOrder';
import { useKitchenSizes } from './kitchenSizes';

const logger = createLogger({ component: 'FoldersAndRecipesList' });

export type KitchenCellProps = {
  /**
   * Keyed by the id that getOriginalCreatorId gives for a recipe.
   */
  creators: Record<string, ResolvedCreator>;
  queue: ImportQueue;
  /** Owner of the kitchen; only there imports can be removed. */
  userId?: string;
  /** Whether a running import shows where its creator will be. */
  isCreatorPillButtonVisible?: boolean;
  onPressRecipe: (recipe: KitchenListItem) => void;
  onPressRecipePlatePhoto?: (recipe: KitchenListItem) => void;
  onLongPressRecipe?: (recipe: KitchenListItem) => void;
  /**
   * Reaches only the card whose uid matches, and never a failed import. Other cards get neither
   * the session nor the completion callback.
   */
  highlight?: { recipeUid: string; sessionId: number } | null;
  onPostImportHighlightComplete?: () => void;
};

/** The card of a recipe, or of an import that is running or has failed. */
export function KitchenCell({
  item,
  creators,
  queue,
  userId,
  isCreatorPillButtonVisible,
  onPressRecipe,
  onPressRecipePlatePhoto,
  onLongPressRecipe,
  highlight,
  onPostImportHighlightComplete,
}: KitchenCellProps & { item: KitchenListItem }) {
  const { t } = useTranslation();
  const { recipe: width } = useKitchenSizes();

  // Does nothing without a userId. The event follows the awaited removal, so listeners don't hear
  // of a deletion that failed. An error is logged and then thrown on, so that the promise given to
  // onDelete rejects.
  async function cancelImport() {
    if (!userId) return;
    try {
      await removeRecipeFromKitchen(userId, item.uid, item.kitchenEntryUid);
    } catch (error) {
      logger.error('The import was not removed', { action: 'handleDeleteProcessingRecipe', error });
      throw error;
    }
    eventBus.publishEventRecipeDeleted({ recipeId: item.uid });
  }

  if (item.processing_status === 'processing') {
    // A lone import has no activeUid and so never counts as waiting. With 'a', 'b' and 'c' running
    // and activeUid 'b', the tiles of 'a' and 'c' say queued and that of 'b' says processing.
    const isQueued = queue.activeUid !== undefined && queue.activeUid !== item.uid;
    return (
      <AutoLoadingMediaGridItem
        // The list hands its cells on to other items; an open question must not go along.
        key={item.uid}
        size={width}
        processingText={t(isQueued ? 'RecipeProcessing.queued' : 'RecipeProcessing.processing')}
        isQueued={isQueued}
        showCreatorPill={isCreatorPillButtonVisible}
        showCancelButton={queue.length > 1}
        createdAt={item.created_at}
        onDelete={cancelImport}
      />
    );
  }

  // A failed import shows its creator pill only if its original address is known. Finished recipes
  // show it regardless of the isCreatorPillButtonVisible prop, which is passed to running imports
  // alone.
  const hasFailed = item.processing_status === 'failed';
  const isHighlighted = !hasFailed && highlight?.recipeUid === item.uid;
  return (
    <RecipeGridItemNew
      recipe={item}
      width={width}
      thumbnailSize="720x720"
      defaultIconSize={100}
      creator={creators[getOriginalCreatorId(item) ?? '']}
      isCreatorPillButtonVisible={!hasFailed || Boolean(getOriginalRecipeUrl(item))}
      shouldShowImportOutcomeWarningBadge={hasFailed}
      viewerPlatePhoto={item.viewer_plate_photo}
      onPress={() => onPressRecipe(item)}
      onPressPlatePhotoThumbnail={onPressRecipePlatePhoto && (() => onPressRecipePlatePhoto(item))}
      onLongPress={onLongPressRecipe && (() => onLongPressRecipe(item))}
      postImportHighlightSessionId={isHighlighted ? highlight?.sessionId : undefined}
      onPostImportHighlightComplete={isHighlighted ? onPostImportHighlightComplete : undefined}
    />
  );
}
