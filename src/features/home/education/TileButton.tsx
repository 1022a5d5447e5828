/*
 * Draws one education tile as a single button, with a picture in a bordered box and its title
 * below. The picture is either a named icon or a bundled image, and the press is left to the
 * parent.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { Subtitle5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import type { EducationTile } from './educationTiles';

const { colors } = mainTheme;
/**
 * Icons and images share this size so that the boxes of a row match in height: 36 plus 28 of
 * padding and 1 of border on both sides makes 94.
 */
const SIZE = 36;

export function TileButton({ item, onPress }: { item: EducationTile; onPress: () => void }) {
  const { t } = useTranslation();
  const { picture } = item;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t(item.title)}
      activeOpacity={0.9}
      style={styles.tile}
      onPress={onPress}
    >
      <View style={styles.box}>
        {'icon' in picture ? (
          <Icon name={picture.icon} size={SIZE} />
        ) : (
          <Image source={picture.image} contentFit="contain" style={styles.picture} />
        )}
      </View>
      <Subtitle5 style={styles.caption}>{t(item.title)}</Subtitle5>
    </TouchableOpacity>
  );
}

/**
 * `flex: 1` lets the tiles of a row share its width equally, whether there are two or four.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, gap: 6 },
  box: {
    alignItems: 'center',
    paddingVertical: 28,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.neutral_2,
    backgroundColor: colors.neutral_1,
  },
  picture: { width: SIZE, height: SIZE },
  caption: { textAlign: 'center' },
});
