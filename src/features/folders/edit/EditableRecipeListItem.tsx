/*
 * Shows one recipe of the folder with a remove button and a drag handle. A tap on remove only
 * marks the row; an effect then folds it away and reports its id at the end. Until that report the
 * recipe is still in the form, which is why EditFolderForm looks at the list once more after
 * saving.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import type { Recipe } from '#/core/recipes/records';
import { useTranslation } from '#/i18n';
import { IconButton } from '#/ui/icon/IconButton';
import { BaseImage } from '#/ui/media/BaseImage';
import { DragHandle } from '#/ui/sorting/DragHandle';
import { Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

const { colors } = mainTheme;
/**
 * The fold multiplies this, so the row has a fixed height and can't grow with its texts.
 */
const HEIGHT = 69;
/**
 * A save waits for late removals with a pause of its own in EditFolderForm; that pause must not
 * become shorter than this.
 */
const FOLD_MS = 500;

type Props = {
  recipe: Recipe;
  /** Called when the row has folded away. */
  onRemoved: (recipeId: string) => void;
};

export function EditableRecipeListItem({ recipe, onRemoved }: Props) {
  const { t } = useTranslation();
  const { uid, name = '', description, media } = recipe;
  const [isRemoved, setIsRemoved] = useState(false);
  // Drives opacity and height together, from 1 to 0: at 0.5 the row is half faded and 34.5 high.
  const shown = useSharedValue(1);
  const folding = useAnimatedStyle(() => ({ opacity: shown.get(), height: HEIGHT * shown.get() }));

  // The parent makes a new `onRemoved` with each render. As an effect event it is always the
  // latest one, yet no dependency, so a render in the middle of the fold doesn't restart the
  // timer.
  const report = useEffectEvent(() => onRemoved(uid));
  useEffect(() => {
    if (!isRemoved) return;
    shown.set(withTiming(0, { duration: FOLD_MS }));
    const timer = setTimeout(() => report(), FOLD_MS);
    return () => clearTimeout(timer);
  }, [isRemoved, shown]);

  return (
    <Animated.View style={[styles.row, folding]}>
      <IconButton
        name="DeleteFolder"
        size={28}
        fill={colors.primary_1}
        accessibilityLabel={t('EditFolder.RemoveRecipe', { name })}
        onPress={() => setIsRemoved(true)}
      />
      <BaseImage
        mediaItem={media?.[0]}
        size={58}
        defaultIcon="RecipePlaceholder"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Title5 numberOfLines={1}>{name}</Title5>
        {!!description && (
          <Subtitle4 numberOfLines={1} style={styles.description}>
            {description}
          </Subtitle4>
        )}
      </View>
      <DragHandle name={name} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingStart: 22,
    paddingEnd: 12,
    overflow: 'hidden',
    backgroundColor: colors.shade_1,
  },
  picture: { width: 58, height: 58, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  description: { color: colors.neutral_7 },
});
