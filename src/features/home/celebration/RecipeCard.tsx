import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MediaItem } from '#/core/recipes/records';
import { BaseImage } from '#/ui/media/BaseImage';
import { Subtitle3, Title4 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;
const WIDTH = 248;
const AVATAR = 42;
const RING = 48;
/** What the celebration needs beside the picture. */
const AROUND = 565;
const LOWEST = 120;

type Props = {
  recipeTitle: string;
  creatorDisplayName: string;
  recipeHeroMedia?: MediaItem | null;
  creatorAvatarMedia?: MediaItem | null;
};

/** Square, but lower in a low window, so that what follows isn't cut. */
function usePictureHeight() {
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  return Math.min(WIDTH, Math.max(LOWEST, height - top - bottom - AROUND));
}

export function RecipeCard({
  recipeTitle,
  creatorDisplayName,
  recipeHeroMedia,
  creatorAvatarMedia,
}: Props) {
  const height = usePictureHeight();
  return (
    <View style={styles.card}>
      <BaseImage
        mediaItem={recipeHeroMedia}
        size={WIDTH}
        defaultIcon="DocTextImageGray"
        defaultIconSize={64}
        style={[styles.picture, { height }]}
      />
      <View style={[styles.ring, { top: height - RING / 2 - 8 }]}>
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
}

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    borderRadius: 24,
    backgroundColor: colors.shade_1,
    ...shadows.container,
  },
  picture: {
    width: WIDTH,
    overflow: 'hidden',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  ring: {
    position: 'absolute',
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
