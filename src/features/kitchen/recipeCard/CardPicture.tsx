/*
 * Draws a recipe's picture as a square, or a framed icon where there is none to draw. Callers can
 * ask for a fresh load through `cacheBuster`, which takes effect by way of the image's key.
 */
import { StyleSheet, View } from 'react-native';

import type { MediaItem, ThumbnailSize } from '#/core/recipes/records';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { getCacheBuster } from '#/ui/media/cacheBusters';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

export type CardPictureOptions = {
  thumbnailSize?: ThumbnailSize;
  defaultIconSize?: number;
  priority?: 'normal' | 'high';
  /** Another value loads the picture afresh. */
  cacheBuster?: string | number;
};

/**
 * `width` serves as the height too, for the picture and for the empty frame.
 */
type Props = CardPictureOptions & { recipeUid: string; media?: MediaItem; width: number };

export function CardPicture({
  recipeUid,
  media,
  width,
  thumbnailSize = '300x300',
  defaultIconSize = 60,
  priority,
  cacheBuster,
}: Props) {
  const square = { width, height: width };
  // A changed key makes React drop the old image and mount a new one. Where there is no cache
  // buster, the id of the media stands in: recipe `soup` with media `m1` gets the key
  // `soup-m1-m1`. With a buster of 7 in effect it would be `soup-m1-7`.
  const version = getCacheBuster(recipeUid, cacheBuster) ?? media?.id;
  return (
    <BaseImage
      key={`${recipeUid}-${media?.id}-${version}`}
      mediaItem={media}
      size={width}
      thumbnailSize={thumbnailSize}
      priority={priority}
      style={square}
      renderDefault={() => (
        <View style={[styles.empty, square]}>
          <Icon name="DocTextImageGray" size={defaultIconSize} color={colors.neutral_2} />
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
    borderRadius: 12,
    backgroundColor: colors.shade_1,
  },
});
