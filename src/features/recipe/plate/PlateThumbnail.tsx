import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { longPressed } from '#/platform/screen/longPress';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { Icon } from '#/ui/icon/Icon';
import { RecipePreviewImage } from '#/ui/media/RecipePreviewImage';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export const PLATE_THUMBNAIL_SIZE = 78;

type Props = {
  picture: MediaItem | null;
  isDisabled: boolean;
  onPress: () => void;
  onLongPress?: () => void;
};

/** The viewer's own photo of the dish, or a plus sign where there is none yet. */
export function PlateThumbnail({ picture, isDisabled, onPress, onLongPress }: Props) {
  const { t } = useTranslation();
  return (
    <ScaleButton
      accessibilityLabel={
        picture
          ? t('Settings.ProfileCard.ProfileTabs.PlatesTab.OwnPlates')
          : t('AddPlateModal.AddPlate')
      }
      aria-busy={isDisabled}
      disabled={isDisabled}
      hitSlop={12}
      onPress={onPress}
      {...longPressed(isDisabled ? undefined : onLongPress, t('Common.Controls.More'))}
    >
      <View
        style={[styles.frame, { borderRadius: picture ? 12 : 16 }, isDisabled && styles.disabled]}
      >
        {picture ? (
          <RecipePreviewImage mediaItem={picture} style={styles.picture} />
        ) : (
          <Icon name="Plus" size={30} />
        )}
      </View>
    </ScaleButton>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: PLATE_THUMBNAIL_SIZE,
    height: PLATE_THUMBNAIL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: colors.shade_1,
    backgroundColor: colors.shade_6,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.12,
    shadowRadius: 14,
    elevation: 6,
  },
  picture: { width: '100%', height: '100%', borderRadius: 8 },
  disabled: { opacity: 0.65 },
});
