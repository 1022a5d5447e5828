import { StyleSheet, View } from 'react-native';

import type { Recipe, ThumbnailSize } from '#/core/recipes/records';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { getCacheBuster } from '#/ui/media/cacheBusters';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;

type Props = {
  recipe: Recipe;
  width: number;
  thumbnailSize: ThumbnailSize;
  defaultIconSize: number;
};

export function CardPicture({ recipe, width, thumbnailSize, defaultIconSize }: Props) {
  const square = { width, height: width };
  const media = recipe.media?.[0];
  // A picture that was replaced keeps its id; the recipe that holds it has been saved since.
  const version = getCacheBuster(recipe.uid, recipe.updated_at) ?? media?.id;
  return (
    <BaseImage
      key={`${recipe.uid}-${media?.id}-${version}`}
      mediaItem={media}
      size={width}
      thumbnailSize={thumbnailSize}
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
