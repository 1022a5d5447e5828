/*
 * Lays out the heading of a sheet from an optional picture, a title and an optional subtitle.
 * Whether there is a picture decides the alignment, the spacing and how many lines the title may
 * take.
 */
import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { BaseImage } from '#/ui/media/BaseImage';
import { Subtitle3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

type Props = {
  /**
   * Null and undefined both count as having no picture.
   */
  media?: MediaItem | null;
  title: string;
  subtitle?: string;
  hasImageBorderRadius?: boolean;
};

/** What a sheet is about: beside its picture, or centred without one. */
export function InfoModalHeader({ media, title, subtitle, hasImageBorderRadius = false }: Props) {
  // With a picture this is false, which style arrays skip. The title then gets one line beside the
  // picture; without one it is centred and may take two.
  const aligned = !media && styles.centred;
  return (
    <View style={styles.row}>
      {media && (
        <BaseImage
          mediaItem={media}
          size={78}
          style={[styles.picture, hasImageBorderRadius && styles.rounded]}
        />
      )}
      <View style={{ flex: 1, gap: media ? 4 : 6 }}>
        <Title2 accessibilityRole="header" numberOfLines={media ? 1 : 2} style={aligned}>
          {title}
        </Title2>
        {!!subtitle && (
          <Subtitle3 numberOfLines={1} style={[styles.subtitle, aligned]}>
            {subtitle}
          </Subtitle3>
        )}
      </View>
    </View>
  );
}

/**
 * The picture's width and height match the size of 78 passed to the image, so the two should
 * change together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 28,
    paddingVertical: 18,
  },
  picture: { width: 78, height: 78 },
  rounded: { borderRadius: 6 },
  centred: { textAlign: 'center' },
  subtitle: { color: mainTheme.colors.neutral_7 },
});
