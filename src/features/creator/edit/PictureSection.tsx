import { Pressable, StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { CreateNewButton } from '#/features/kitchen';
import { StyledLine } from '#/ui/layout';
import { BaseImage } from '#/ui/media/BaseImage';
import { Subtitle5, Title3 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import type { CreatorPictureKind } from './creatorChanges';

const looks = {
  header: {
    title: 'Header image',
    hint: '(Minimum size is 2660 x 1140px)',
    picture: { width: 215, height: 92, borderRadius: 8 },
    tile: 'header',
  },
  avatar: {
    title: 'Profile avatar',
    hint: '(Minimum size is 750 x 750px)',
    picture: { width: 126, height: 126, borderRadius: 63 },
    tile: 'folder',
  },
} as const;

type Props = { kind: CreatorPictureKind; picture: MediaItem | string | null; onPress: () => void };

/** A picture of the page, which a press changes. */
export function PictureSection({ kind, picture, onPress }: Props) {
  const look = looks[kind];
  return (
    <>
      <View style={styles.section}>
        {picture ? (
          <Pressable accessibilityRole="button" accessibilityLabel={look.title} onPress={onPress}>
            <BaseImage mediaItem={picture} size={750} style={look.picture} />
          </Pressable>
        ) : (
          <CreateNewButton
            type={look.tile}
            size={look.picture.width}
            accessibilityLabel={look.title}
            onPress={onPress}
          />
        )}
        <Title3>{look.title}</Title3>
        <Subtitle5 style={styles.hint}>{look.hint}</Subtitle5>
      </View>
      <StyledLine />
    </>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  hint: { color: mainTheme.colors.neutral_7 },
});
