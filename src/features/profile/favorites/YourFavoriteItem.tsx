/*
 * Draws one slot that is either filled with a plate's picture or empty with a plus. The presence
 * of mediaItem decides which, and with it the label that a screen reader gets. The slot only
 * reports presses; what they mean is up to the parent. In edit mode a filled slot can get a second
 * button for removing, laid over its corner.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { MediaItem } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

const { colors, shadows } = mainTheme;

export const FAVORITE_HEIGHT = 136;

type Props = {
  /** What the plate is called; an empty slot says what it is for. */
  label?: string;
  /** Nothing for an empty slot. */
  mediaItem?: MediaItem | null;
  /** It does the same as the slot before it: keyboard and screen reader pass it over. */
  isRepeated?: boolean;
  /**
   * Also the size given to the picture, while the slot's height is fixed.
   */
  width: number;
  isEditMode?: boolean;
  onPress: () => void;
  /**
   * Without it there is no remove button, even in edit mode.
   */
  onRemove?: () => void;
};

/** A place for a favourite plate. */
export const YourFavoriteItem = memo(function YourFavoriteItem({
  label,
  mediaItem,
  isRepeated = false,
  width,
  isEditMode = false,
  onPress,
  onRemove,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.slot, { width }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={mediaItem ? label : t('ChooseFavoritePlate.Title')}
        tabIndex={isRepeated ? -1 : 0}
        aria-hidden={isRepeated}
        onPress={onPress}
        style={styles.content}
      >
        {mediaItem ? (
          <BaseImage mediaItem={mediaItem} size={width} style={styles.picture} />
        ) : (
          <Icon name="BigPlus" size={28} fill={colors.neutral_1} />
        )}
      </Pressable>
      {mediaItem && isEditMode && onRemove && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('EditFolder.RemoveRecipe', { name: label })}
          hitSlop={12}
          onPress={onRemove}
          style={styles.badge}
        >
          <Icon name="Close" size={16} fill={colors.neutral_7} />
        </Pressable>
      )}
    </View>
  );
});

/**
 * The badge is 24 wide, and its hitSlop of 12 lets presses land a little outside that too. It is a
 * sibling of the picture's Pressable, not a child, so removing doesn't also count as opening.
 */
const styles = StyleSheet.create({
  slot: {
    height: FAVORITE_HEIGHT,
    borderRadius: 12,
    backgroundColor: colors.neutral_3,
    ...shadows.container,
  },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { borderRadius: 12 },
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade_1,
  },
});
