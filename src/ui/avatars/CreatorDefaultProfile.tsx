import { StyleSheet, View } from 'react-native';

import type { MediaItem, ThumbnailSize } from '#/core/recipes/records';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  width: number;
  height: number;
  image?: MediaItem | null;
  thumbnailSize?: ThumbnailSize;
  priority?: 'normal' | 'high';
};

/** A creator's picture, or a person where there is none or it doesn't load. */
export function CreatorDefaultProfile({ width, height, image, ...picture }: Props) {
  const person = () => (
    <View style={styles.circle}>
      <Icon name="CirclePersonFill" size={86} color={colors.neutral_3} fill={colors.neutral_3} />
    </View>
  );
  return (
    <View style={[styles.box, { width, height }]}>
      {image ? (
        <BaseImage mediaItem={image} size={width} renderDefault={person} {...picture} />
      ) : (
        person()
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.neutral_1,
  },
  circle: {
    width: 128,
    height: 128,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 64,
    backgroundColor: colors.shade_1,
    boxShadow: '0px 4px 18px rgba(0, 0, 0, 0.17)',
  },
});
