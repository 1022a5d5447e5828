import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import {
  getOriginalCreatorId,
  getOriginalRecipeUrl,
  isRecipeEditedByUser,
} from '#/core/recipes/helpers';
import type { MediaItem, Recipe } from '#/core/recipes/records';
import { setActiveSheet } from '#/core/store/bottomSheetSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { CreatorPillButton } from '#/features/kitchen';
import { useTranslation } from '#/i18n';
import { IconButton } from '#/ui/icon/IconButton';
import { useHeroHeight } from '#/ui/layout/useHeroHeight';
import { getDisplayableRecipeMedia } from '#/ui/media/mediaAddress';
import { Body3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { getTimeText } from '../getTimeText';
import { PlateOnHero } from '../plate/PlateOnHero';
import { PLATE_THUMBNAIL_SIZE } from '../plate/PlateThumbnail';
import { usePlatePhoto } from '../plate/usePlatePhoto';
import { RatingPill } from '../reviews/RatingPill';
import { isFailedImport } from '../screen/loadRecipe';
import { isOnboarding } from '../screen/modes';
import { useRecipeContext } from '../screen/RecipeContext';
import { ActionButtons } from './ActionButtons';
import { type HeaderSizes, headerAt } from './headerScroll';
import { RecipeHero } from './RecipeHero';
import { useIsSettled } from './useIsSettled';

const { colors } = mainTheme;

type Props = {
  recipe: Recipe;
  scrollY: SharedValue<number>;
  sizes: HeaderSizes;
  onExpandVideo: (video: MediaItem) => void;
  onServingsPress?: () => void;
  onSharePress: () => void;
};

/** Pictures, name, times and description. The picture lags behind and fades as the page scrolls. */
export function HeaderView({ recipe, scrollY, sizes, onExpandVideo, ...actions }: Props) {
  const { scale } = useRecipeContext();
  const heroHeight = useHeroHeight();
  const plate = usePlatePhoto(recipe);
  const media = getDisplayableRecipeMedia(recipe.media);
  const [page, setPage] = useState(0);
  const [swappedId, setSwappedId] = useState<string | null>(null);
  const isSwapped = swappedId === recipe.uid && plate.photo !== null;

  const hero = useAnimatedStyle(() => {
    const { heroOpacity, heroLag } = headerAt(scrollY.get(), sizes);
    return { opacity: heroOpacity, transform: [{ translateY: heroLag }] };
  });
  const title = useAnimatedStyle(() => ({
    opacity: headerAt(scrollY.get(), sizes).bigTitleOpacity,
  }));

  return (
    <View>
      <Animated.View style={hero}>
        <RecipeHero
          recipe={recipe}
          media={media}
          page={page}
          onPage={setPage}
          photoInFront={isSwapped ? plate.photo : null}
          hasThumbnail={plate.isOffered}
          onExpandVideo={onExpandVideo}
        />
      </Animated.View>
      <View
        pointerEvents="box-none"
        style={[styles.onHero, { height: heroHeight - 18 }, plate.isOffered && styles.besidePlate]}
      >
        <RatingPill recipe={recipe} />
        <CreatorOnHero recipe={recipe} />
      </View>
      {plate.isOffered && (
        <PlateOnHero
          key={recipe.uid}
          recipe={recipe}
          own={plate}
          heroMedia={media[page] ?? media[0]}
          isSwapped={isSwapped}
          onSwap={(isOn) => setSwappedId(isOn ? recipe.uid : null)}
        />
      )}
      <View style={styles.text}>
        <Animated.View style={title}>
          <Title1 accessibilityRole="header">{recipe.name}</Title1>
        </Animated.View>
        <Times recipe={recipe} />
        <Description text={recipe.description} />
        {!isFailedImport(recipe) && (
          <ActionButtons servings={recipe.servings} scale={scale} {...actions} />
        )}
      </View>
    </View>
  );
}

function CreatorOnHero({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const userId = useAuth().user?.uid;
  const isSettled = useIsSettled();
  const creatorId = getOriginalCreatorId(recipe);
  const known = useAppSelector(
    ({ creatorsNew }) => creatorId && creatorsNew.creatorsById[creatorId],
  );
  const creator = useRecipeContext().creator ?? known;

  if (!creator) return null;
  return (
    <CreatorPillButton
      recipeUrl={getOriginalRecipeUrl(recipe)}
      creator={creator}
      creatorUid={creatorId}
      isCompact={!isSettled}
      rightIconName="ChevronRightMedium"
      forkedRecipeBadgeText={
        isRecipeEditedByUser(recipe, userId)
          ? t('RecipePreviewScreen.ForkedRecipe.Title')
          : undefined
      }
    />
  );
}

function Times({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const { prep_time, cook_time } = recipe.times ?? {};
  const timeText = (label: string, minutes = 0) =>
    `${t('Common.Labelled', { label })} ${minutes > 0 ? getTimeText(minutes, t) : t('Common.Duration.None')}`;
  return (
    <View style={styles.times}>
      <Body3 style={styles.grey}>{timeText(t('RecipePreviewScreen.Timer.Prep'), prep_time)}</Body3>
      <View style={styles.divider} />
      <Body3 style={styles.grey}>{timeText(t('RecipePreviewScreen.Timer.Cook'), cook_time)}</Body3>
    </View>
  );
}

function Description({ text }: { text: string | undefined }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { mode } = useRecipeContext();
  if (!text) return <View style={styles.noDescription} />;
  return (
    <View style={styles.description}>
      <Body3 numberOfLines={2} style={styles.descriptionText}>
        {text}
      </Body3>
      {!isOnboarding(mode) && (
        <IconButton
          name="ChevronRight"
          accessibilityLabel={t('CreateRecipe.RecipeNameCard.About')}
          size={24}
          hitSlop={12}
          onPress={() => dispatch(setActiveSheet({ sheet: 'RECIPE_PREVIEW_DESCRIPTION' }))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  onHero: {
    position: 'absolute',
    left: 18,
    right: 18,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    gap: 8,
  },
  besidePlate: { right: 18 + PLATE_THUMBNAIL_SIZE + 8 },
  text: { padding: 18, backgroundColor: colors.shade_1 },
  times: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  grey: { color: colors.neutral_7 },
  divider: { width: 1, height: 13, backgroundColor: colors.neutral_3 },
  noDescription: { height: 12 },
  description: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 12 },
  descriptionText: { flex: 1 },
});
