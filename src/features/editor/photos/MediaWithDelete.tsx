/*
 * Draws one tile of the gallery: the picture, a play badge if it is a video, and a delete button
 * in the corner. The tile is a labelled group, and `useMoves` attaches to the layer that holds the
 * picture, not to the whole tile. The delete button is a sibling of that layer and comes last, so
 * it lies on top and takes its own presses.
 */
import { StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { rWidth } from '#/ui/layout';
import { BaseImage } from '#/ui/media/BaseImage';
import { useMoves } from '#/ui/sorting/useMoves';
import { mainTheme } from '#/ui/theme';

import { AnimatedIconButton } from '../cards/AnimatedIconButton';

const { colors } = mainTheme;

/**
 * `name` labels the group, the moves and the delete button, so tiles need different names to be
 * told apart by ear; the gallery numbers them. `size` is both width and height.
 */
type Props = { mediaItem: MediaItem; name: string; size: number; onDeletePress: () => void };

export function MediaWithDelete({ mediaItem, name, size, onDeletePress }: Props) {
  const { t } = useTranslation();
  // One measure for the play badge and the delete button, so the two stay equally large.
  const badge = rWidth(28);
  return (
    <View
      accessibilityLabel={name}
      role="group"
      style={[styles.centred, { width: size, height: size }]}
    >
      <View {...useMoves(name)} style={StyleSheet.absoluteFill}>
        {/* A browser would drag the picture out of the page, not the tile. */}
        <View style={styles.untouched}>
          <BaseImage mediaItem={mediaItem} size={size} style={styles.picture} />
        </View>
      </View>
      {mediaItem.type === 'video' && (
        <View style={[styles.centred, styles.play, { width: badge, height: badge }]}>
          <Icon name="Play" size={18} />
        </View>
      )}
      <View style={styles.corner}>
        <AnimatedIconButton
          name="CloseX"
          accessibilityLabel={t('Editor.Delete', { name })}
          size={badge}
          iconSize={10}
          iconColor={colors.neutral_1}
          backgroundColor="rgba(34, 34, 34, 0.6)"
          onPress={onDeletePress}
        />
      </View>
    </View>
  );
}

/**
 * `untouched` lets pointers fall through the picture to the layer with the moves. The radius of
 * 999 is far more than half the badge, which makes it a circle.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  untouched: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  picture: {
    width: '100%',
    height: '100%',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.neutral_3,
    overflow: 'hidden',
  },
  play: { borderRadius: 999, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  corner: { position: 'absolute', top: 8, right: 8 },
});
