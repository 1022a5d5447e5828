/*
 * Draws one recipe as a row that can be picked. A tap marks the row as picked straight away and
 * then waits for `onPick`; that one flag drives the tick, the folding and the lock against a
 * second tap. If the answer is false, the flag is cleared and the row opens again. The recipe
 * chosen before takes another path: it is ticked from the start and doesn't fold.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';
import type { Recipe } from '#/core/recipes/records';
import { chosen } from '#/platform/screen/chosen';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { Subtitle4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { useCreatorIdentity } from '../lists/useCreatorIdentity';

const { colors } = mainTheme;
/**
 * Shared by the row's own height and the folding, which have to agree or an open row would be cut
 * off or leave a gap.
 */
const HEIGHT = 75;
const TICK = { duration: 200 };
const FOLD = { duration: 300 };
const FOLD_AFTER_MS = 500;

/** From the tap until the row has folded away. */
export const PICKED_ROW_LEAVES_MS = FOLD_AFTER_MS + FOLD.duration;

export type Picking = {
  /** False brings the row back. */
  onPick: (recipe: Recipe) => Promise<boolean>;
  /**
   * Makes the row deaf to taps; its tick and its height stay as they are.
   */
  isSelectionLocked?: boolean;
};

type Props = Picking & {
  recipe: Recipe;
  /** Chosen before: it has its tick from the start, and stays. */
  isDraftLinkedRecipe: boolean;
};

/** A recipe to pick. A tap ticks it and folds it away. */
export function RecipeAddListItem({
  recipe,
  onPick,
  isDraftLinkedRecipe,
  isSelectionLocked,
}: Props) {
  const author = useCreatorIdentity(recipe);
  const [isPicked, setIsPicked] = useState(false);
  const isTicked = isPicked || isDraftLinkedRecipe;

  // A picked row stands for 500 ms, so that its tick can be seen, then shrinks from 75 to 0 within
  // 300 ms: gone 800 ms after the tap. On the way back the wait is 0, so it starts to open at
  // once.
  const folding = useAnimatedStyle(() => {
    const wait = isPicked ? FOLD_AFTER_MS : 0;
    return {
      height: withDelay(wait, withTiming(isPicked ? 0 : HEIGHT, FOLD)),
      opacity: withDelay(wait, withTiming(isPicked ? 0 : 1, FOLD)),
    };
  });
  // The plus and the tick lie on top of each other and cross over in 200 ms, well before the
  // folding begins.
  const plus = useAnimatedStyle(() => ({ opacity: withTiming(isTicked ? 0 : 1, TICK) }));
  const tick = useAnimatedStyle(() => ({ opacity: withTiming(isTicked ? 1 : 0, TICK) }));

  // The flag is set before the wait, so the tick doesn't depend on how long `onPick` takes. For
  // the recipe chosen before it stays false, which leaves the row open and still tappable;
  // `onPick` is called for it as well.
  async function pick() {
    setIsPicked(!isDraftLinkedRecipe);
    if (!(await onPick(recipe))) setIsPicked(false);
  }

  return (
    <Animated.View style={[styles.fold, folding]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={recipe.name}
        {...chosen(isTicked)}
        disabled={isSelectionLocked || isPicked}
        onPress={pick}
        style={styles.row}
      >
        <BaseImage
          mediaItem={recipe.media?.[0]}
          size={58}
          defaultIcon="DocTextImageGray"
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Title5 numberOfLines={1}>{recipe.name}</Title5>
          <Subtitle4 numberOfLines={1} style={styles.author}>
            {author.name}
          </Subtitle4>
        </View>
        <View>
          <Animated.View style={plus}>
            <Icon name="PlusCircle" size={24} fill="transparent" />
          </Animated.View>
          <Animated.View style={[StyleSheet.absoluteFill, tick]}>
            <Icon name="CheckInCircle" size={24} />
            <View style={styles.ring} />
          </Animated.View>
        </View>
      </Pressable>
    </Animated.View>
  );
}

/**
 * The row inside keeps its full height while `fold` shrinks around it and clips it, so its
 * contents are cut off instead of squashed.
 */
const styles = StyleSheet.create({
  fold: { overflow: 'hidden' },
  row: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 18,
  },
  picture: { width: 58, height: 58, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  author: { color: colors.neutral_7 },
  ring: {
    ...StyleSheet.absoluteFill,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: colors.primary_1,
  },
});
