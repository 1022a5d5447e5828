/*
 * Shows the folder's cover and lets the user choose another. The empty square and the picture both
 * lead to `pick`, which hands the new photo to the caller. No cover is kept here: what is drawn
 * comes from `value`, so a choice shows up once the form has taken it.
 */
import { StyleSheet } from 'react-native';

import { pickedMediaItem } from '#/core/media/mediaItems';
import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { ImagePicker } from '#/ui/inputs/ImagePicker';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import { usePermissionAlert } from '#/ui/photos/usePermissionAlert';
import { colors } from '#/ui/theme';

/**
 * The cover is a list, but only its first item is drawn, and a new photo replaces the whole list.
 */
type Props = { value: MediaItem[]; onChange: (cover: MediaItem[]) => void };

export function FolderPhotoPicker({ value, onChange }: Props) {
  const { t } = useTranslation();
  const { showPermissionAlert: onDenied, PermissionModal } = usePermissionAlert();

  async function pick() {
    // If no photo comes back, `photo` is undefined and the present cover stays.
    const [photo] = await choosePhotos({ aspect: [4, 3], quality: 0.5, onDenied });
    if (photo) onChange([pickedMediaItem(photo)]);
  }

  return (
    <>
      <ImagePicker
        source={value[0] ?? null}
        imageContainerStyle={styles.picture}
        onAddPress={pick}
        renderDefault={() => (
          <ScaleButton
            accessibilityLabel={t('ImagePicker.AddPhoto')}
            scaleAmount={0.95}
            containerStyle={[styles.picture, styles.empty]}
            onPress={pick}
          >
            <Icon name="BigPlus" size={32} />
          </ScaleButton>
        )}
      />
      {PermissionModal}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: 158, height: 158 },
  empty: { backgroundColor: colors.neutral_1 },
});
