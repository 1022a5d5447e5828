import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { BaseImage } from '#/ui/media/BaseImage';
import { Subtitle3, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;
const WIDTH = 248;
const AVATAR = 42;
const RING = 48;

type Props = {
  recipeTitle: string;
  creatorDisplayName: string;
  recipeHeroMedia?: MediaItem | null;
  creatorAvatarMedia?: MediaItem | null;
};

export const RecipeCard = ({
  recipeTitle,
  creatorDisplayName,
  recipeHeroMedia,
  creatorAvatarMedia,
}: Props) => (
  <View style={styles.card}>
    <BaseImage
      mediaItem={recipeHeroMedia}
      size={WIDTH}
      defaultIcon="DocTextImageGray"
      defaultIconSize={64}
      style={styles.picture}
    />
    <View style={styles.ring}>
      <BaseImage
        mediaItem={creatorAvatarMedia}
        size={AVATAR}
        defaultIcon="Person"
        defaultIconSize={22}
        style={styles.avatar}
      />
    </View>
    <View style={styles.texts}>
      <Title4 numberOfLines={2}>{recipeTitle}</Title4>
      <Subtitle3 numberOfLines={1}>{creatorDisplayName}</Subtitle3>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    borderRadius: 24,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  picture: {
    width: WIDTH,
    height: WIDTH,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  ring: {
    position: 'absolute',
    top: WIDTH - RING / 2 - 8,
    left: 14,
    width: RING,
    height: RING,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RING / 2,
    backgroundColor: colors.shade_1,
  },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, overflow: 'hidden' },
  texts: { gap: 2, paddingTop: 22, paddingHorizontal: 16, paddingBottom: 16 },
});
