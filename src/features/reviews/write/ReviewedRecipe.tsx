/*
 * Draws a recipe as a card: a square picture with the creator's portrait in its lower left corner,
 * and the names beneath. A recipe without a creator loses both the portrait and the name line,
 * while a creator without a name keeps the portrait.
 */
import { StyleSheet, View } from 'react-native';

import type { WriteReviewParams } from '#/app/routes';
import type { Creator } from '#/core/creators/records';
import { BaseImage } from '#/ui/media/BaseImage';
import { RecipePreviewImage } from '#/ui/media/RecipePreviewImage';
import { Subtitle4, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

type Props = Pick<WriteReviewParams, 'recipeName' | 'recipeImage' | 'recipeCreator'>;

export const ReviewedRecipe = ({ recipeName, recipeImage, recipeCreator }: Props) => (
  <View style={styles.card}>
    <View style={styles.picture}>
      <RecipePreviewImage mediaItem={recipeImage} style={styles.fill} />
      {recipeCreator && (
        <View style={styles.ring}>
          <BaseImage
            mediaItem={pictureOf(recipeCreator)}
            defaultIcon="CirclePersonFill"
            style={styles.avatar}
          />
        </View>
      )}
    </View>
    <View style={styles.texts}>
      <Title4 numberOfLines={2}>{recipeName}</Title4>
      {!!recipeCreator?.name && (
        <Subtitle4 numberOfLines={1} style={styles.creator}>
          {recipeCreator.name}
        </Subtitle4>
      )}
    </View>
  </View>
);

/**
 * Takes the first picture that exists: avatar, then the first of display_media, then media, but
 * that only if it has a storage path. Null leaves BaseImage with the default icon named above.
 */
const pictureOf = ({ avatar, display_media, media }: Creator) =>
  avatar || display_media?.[0] || (media?.storage_path ? media : null);

/**
 * The card's width is also the picture's height, which keeps it square.
 */
const WIDTH = 248;

/**
 * The ring is the avatar's white-space border: 44 plus a padding of 2 on each side makes its 48,
 * so these three values belong together.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    borderRadius: 24,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  picture: {
    height: WIDTH,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  fill: { width: WIDTH, height: WIDTH },
  ring: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    width: 48,
    height: 48,
    padding: 2,
    borderRadius: 24,
    backgroundColor: colors.shade_1,
  },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  texts: { gap: 4, padding: 16 },
  creator: { color: colors.neutral_5 },
});
