/*
 * Draws the card for the recipe's photos and turns what the gallery reports into edits of the
 * form's `media` field. Adding runs from the picker through `acceptedPhotos` to `change`; deleting
 * goes by id and moving by position. The permission alert is drawn here too, since the picker may
 * need it.
 */
import { withIds } from '#/core/recipes/ids';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import { usePermissionAlert } from '#/ui/photos/usePermissionAlert';
import { moveItem } from '#/ui/sorting/moveItem';
import { ExpandableCard } from '../cards/ExpandableCard';
import { useRecipeField } from '../form/useRecipeField';
import { DraggableMediaGallery } from './DraggableMediaGallery';
import { acceptedPhotos } from './pickedPhotos';

/**
 * Limits one pick, not the recipe: with five photos one slot is still free, and picking six more
 * can make eleven.
 */
const MOST_PER_PICK = 6;

export function RecipeMediaCard() {
  const { t } = useTranslation();
  const { value: media, change } = useRecipeField('media');
  const { showPermissionAlert, PermissionModal } = usePermissionAlert();

  async function addPhotos() {
    const picked = await choosePhotos({ most: MOST_PER_PICK, onDenied: showPermissionAlert });
    const photos = acceptedPhotos(picked);
    // The picker may stay open for a while, so the photos are added to the list as it is now, not
    // to `media` from the render that opened it. If none is accepted, the form isn't touched.
    if (photos.length > 0) change((now) => withIds([...now, ...photos], 'media'));
  }

  return (
    <ExpandableCard
      titleCollapsed={t('RecipeMediaCard.title')}
      titleExpanded={t('RecipeMediaCard.title')}
      titleInsightCollapsed={`${media.length} items`}
      icon={<Icon name="Camera" size={25} />}
      bottomPadding={20}
    >
      <DraggableMediaGallery
        data={media}
        onPlaceholderPress={addPhotos}
        onDelete={(id) => change((now) => now.filter((item) => item.id !== id))}
        onMove={(from, to) => change((now) => moveItem(now, from, to))}
      />
      {PermissionModal}
    </ExpandableCard>
  );
}
