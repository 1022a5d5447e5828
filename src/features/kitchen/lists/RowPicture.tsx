import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { Icon, type IconName } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { colors } from '#/ui/theme';

export const ROW_PICTURE_SIDE = 78;

type Props = {
  picture: MediaItem | undefined;
  /** In place of the picture. */
  icon: { name: IconName; size: number };
  borderRadius: number;
};

export function RowPicture({ picture, icon, borderRadius }: Props) {
  const square = { width: ROW_PICTURE_SIDE, height: ROW_PICTURE_SIDE, borderRadius };
  return (
    <BaseImage
      mediaItem={picture}
      size={ROW_PICTURE_SIDE}
      style={square}
      renderDefault={() => (
        <View style={[styles.empty, square]}>
          <Icon name={icon.name} size={icon.size} color={colors.neutral_2} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.neutral_3,
    backgroundColor: colors.shade_1,
  },
});
