/*
 * Draws one recipe as a card in a grid: a square picture with badges, the name and the creator's
 * name below, and a corner with the creator's pill and the viewer's photo. Props given by the
 * caller come before what the recipe itself holds. `useLandingHighlight` supplies the progress and
 * the flags that decide between the still and the moving parts. The whole card shrinks a little
 * through `Shrinking`, which wraps both the pressable part and the corner.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { ResolvedCreator } from '#/core/creators/creators';
import type { MediaItem, Recipe } from '#/core/recipes/records';
import { getImportAuthor, getKitchenItemName } from '#/features/import';
import { useTranslation } from '#/i18n';
import { longPressed } from '#/platform/screen/longPress';
import { Shrinking } from '#/ui/buttons/Shrinking';
import { Subtitle4, Title6 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BudgetBadge } from './BudgetBadge';
import { CardCorner } from './CardCorner';
import { CardPicture, type CardPictureOptions } from './CardPicture';
import { HighlightedTitle } from './HighlightedTitle';
import { HighlightedPictureFrame, PictureFrame } from './PictureFrame';
import { useLandingHighlight } from './useLandingHighlight';
import { VideoBadge } from './VideoBadge';
import { WarningBadge } from './WarningBadge';

const SHRINKING = 0.05;

type Props = CardPictureOptions & {
  recipe: Recipe;
  /** Side of the picture and width of the card. */
  width: number;
  onPress: () => void;
  onLongPress?: () => void;
  /** These three stand in place of the recipe's own. */
  recipeUid?: string;
  recipeName?: string;
  recipeMedia?: MediaItem;
  /** Named when the creator isn't known. */
  recipeCreatorName?: string;
  creator?: ResolvedCreator;
  /**
   * False takes away the pill over the picture; the creator's name below stays.
   */
  isCreatorPillButtonVisible?: boolean;
  /** The viewer's own photo of the dish. */
  viewerPlatePhoto?: MediaItem | null;
  onPressPlatePhotoThumbnail?: () => void;
  /**
   * Not enough by itself: without a label, or with an empty one, no badge is drawn.
   */
  shouldShowBudgetVersionBadge?: boolean;
  budgetVersionBadgeLabel?: string;
  shouldShowImportOutcomeWarningBadge?: boolean;
  /** A new number plays the highlight of a recipe that has just arrived. */
  postImportHighlightSessionId?: number;
  /**
   * Called once for a run that reaches its end, and not for one that a newer number or a missing
   * one has stopped.
   */
  onPostImportHighlightComplete?: () => void;
};

/** A recipe of the kitchen: its picture with the name and the creator below. */
export function RecipeGridItemNew({
  recipe,
  width,
  onPress,
  onLongPress,
  recipeUid,
  recipeName,
  recipeMedia,
  recipeCreatorName,
  creator,
  isCreatorPillButtonVisible = true,
  viewerPlatePhoto,
  onPressPlatePhotoThumbnail,
  shouldShowBudgetVersionBadge = false,
  budgetVersionBadgeLabel,
  shouldShowImportOutcomeWarningBadge = false,
  postImportHighlightSessionId,
  onPostImportHighlightComplete,
  cacheBuster,
  ...picture
}: Props) {
  const { t } = useTranslation();
  const highlight = useLandingHighlight(
    postImportHighlightSessionId,
    onPostImportHighlightComplete,
  );
  // An empty string given as the name is kept, since `??` gives way to null and undefined alone.
  const title = recipeName ?? getKitchenItemName(recipe, t);
  const media = recipeMedia ?? recipe.media?.[0];
  // The creator's name comes first, then the name given or else the import's author, then the name
  // on the recipe. They are trimmed before the search, so a blank one is passed over: `'  '`,
  // `'Tavo'` and undefined give `Tavo`. A blank `recipeCreatorName` still shuts out the import's
  // author, because `??` has made that choice before the trimming.
  const names = [creator?.name, recipeCreatorName ?? getImportAuthor(recipe), recipe.creator_name];
  const creatorLine = names.map((name) => name?.trim()).find(Boolean) ?? t('Common.Unknown');

  // `picture` holds the remaining options of `CardPicture`; those left out get their defaults
  // there. The props named after the spread can't be overridden by it.
  const cardPicture = (
    <CardPicture
      {...picture}
      recipeUid={recipeUid ?? recipe.uid}
      media={media}
      width={width}
      // A picture that was replaced keeps its id; its recipe has been saved since.
      cacheBuster={cacheBuster ?? recipe.updated_at}
    />
  );
  // Built once and handed to whichever frame is drawn, so both carry the same badges.
  const badges = (
    <>
      {shouldShowBudgetVersionBadge && !!budgetVersionBadgeLabel && (
        <BudgetBadge label={budgetVersionBadgeLabel} />
      )}
      {media?.type === 'video' && <VideoBadge />}
      {shouldShowImportOutcomeWarningBadge && <WarningBadge />}
    </>
  );

  // The frame goes by `hasRun` and the title by `isHighlighted`, so the two can change at
  // different times. Going from one frame to the other mounts the picture anew, as React sees
  // another component there. `CardCorner` comes after the pressable part, not within it: it lies
  // on top, and its photo button isn't nested in another button.
  return (
    <Shrinking by={SHRINKING} style={{ width }}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        {...longPressed(onLongPress, t('Common.Controls.More'))}
        style={styles.card}
      >
        {highlight.hasRun ? (
          <HighlightedPictureFrame
            width={width}
            picture={cardPicture}
            progress={highlight.progress}
            isHighlighted={highlight.isHighlighted}
          >
            {badges}
          </HighlightedPictureFrame>
        ) : (
          <PictureFrame width={width} picture={cardPicture}>
            {badges}
          </PictureFrame>
        )}
        <View style={styles.texts}>
          {highlight.isHighlighted ? (
            <HighlightedTitle name={title} progress={highlight.progress} />
          ) : (
            <Title6 numberOfLines={1}>{title}</Title6>
          )}
          <Subtitle4 numberOfLines={1} style={styles.creator}>
            {creatorLine}
          </Subtitle4>
        </View>
      </Pressable>
      <CardCorner
        pictureSide={width}
        recipeName={title}
        creator={isCreatorPillButtonVisible ? creator : undefined}
        platePhoto={viewerPlatePhoto}
        onPressPlatePhoto={onPressPlatePhotoThumbnail}
      />
    </Shrinking>
  );
}

/**
 * The gap of 8 parts the picture from the texts, and the gap of 2 parts the name from the creator.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  texts: { gap: 2 },
  creator: { color: mainTheme.colors.neutral_7 },
});
