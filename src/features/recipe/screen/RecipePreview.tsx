import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getPublicStorageUrl } from '#/core/environment';
import { isDmcaTakenDownRecipe } from '#/core/recipes/helpers';
import type { Ingredient, MediaItem, Recipe } from '#/core/recipes/records';
import { setAskKiroMode } from '#/core/store/askKiroSlice';
import { useAppDispatch } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { getPlayableVideoUri } from '#/ui/media/mediaAddress';
import { mainTheme } from '#/ui/theme';
import { AskKiro } from '../assistant/AskKiro';
import { useAskKiroCards } from '../assistant/useAskKiroCards';
import { DirectionsTab } from '../directions/DirectionsTab';
import { BarBackground } from '../header/BarBackground';
import { HeaderView } from '../header/HeaderView';
import { RECIPE_HEADER_NAV_BAR_HEIGHT, RecipeHeaderNavBar } from '../header/RecipeHeaderNavBar';
import { useRecipeMenu } from '../header/useRecipeMenu';
import { IngredientsTab } from '../ingredients/IngredientsTab';
import { VideoModalWithControls } from '../media/VideoModalWithControls';
import { useShareRecipe } from '../sharing/useShareRecipe';
import { CollapsibleTabs } from '../tabs/CollapsibleTabs';
import { StepTimer, type StepTimerHandle } from '../timer/StepTimer';
import { useTranslateRecipe } from '../translation/useTranslateRecipe';
import { DeleteQuestion } from './DeleteQuestion';
import { LeaveCooking, useCookingGuard } from './LeaveCooking';
import { isFailedImport } from './loadRecipe';
import { isOnboarding, isOnOffer } from './modes';
import { useRecipeContext } from './RecipeContext';
import { RecipeSheets } from './RecipeSheets';
import { SaveBar } from './SaveBar';
import { useLeaveRecipe } from './useLeaveRecipe';
import { useDeleteRecipe } from './useRecipeActions';
import { useTicks } from './useTicks';

/** Keeps the last row clear of what floats at the bottom. */
const PADDING_BOTTOM = 150;

/** The stored file before the stream: not every player takes a stream. */
const videoAddress = (video: MediaItem | null) =>
  video?.storage_path
    ? getPublicStorageUrl(video.storage_path)
    : (getPlayableVideoUri(video) ?? '');

/** As the form for changing the recipe has it. */
const lineOf = ({ user_input, name }: Ingredient) => user_input || name || '';

export function RecipePreview({ recipe }: { recipe: Recipe }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { original, mode, scale, isLoading, isTranslated } = useRecipeContext();
  const { top } = useSafeAreaInsets();
  const scrollY = useSharedValue(0);
  const [fullHeight, setFullHeight] = useState(500);
  const tabsTop = useDerivedValue(() => fullHeight - scrollY.get());
  const [video, setVideo] = useState<MediaItem | null>(null);
  const [isDeleting, setIsDeleting] = useState(false);
  const ingredients = useTicks(original?.ingredients?.map(lineOf) ?? [], scale);
  const steps = original?.directions?.map(({ text }) => text ?? '') ?? [];
  const directions = useTicks(steps);
  const timer = useRef<StepTimerHandle>(null);
  const guard = useCookingGuard({
    isTimerRunning: () => !isOnboarding(mode) && !!timer.current?.isRunning,
    hasTicks: () => !isOnboarding(mode) && ingredients.ticked.size + directions.ticked.size > 0,
  });
  const leave = useLeaveRecipe(recipe.uid);
  const share = useShareRecipe(recipe);
  const handleTranslatePress = useTranslateRecipe();
  const handleDeleteRecipe = useDeleteRecipe(recipe, () => guard.pass(leave));
  const menuOptions = useRecipeMenu(recipe, () => setIsDeleting(true));
  const handleAskKiroCardPress = useAskKiroCards();

  const barHeight = isOnboarding(mode) ? 0 : RECIPE_HEADER_NAV_BAR_HEIGHT;
  const sizes = { fullHeight, minHeight: top + barHeight + 8 };
  const isTakenDown = isDmcaTakenDownRecipe(recipe);
  const hasFailed = isFailedImport(recipe);
  const canConvert = !isTakenDown && !isOnboarding(mode);
  const hasCards = !isLoading && !hasFailed && !isOnOffer(mode);
  const paddingBottom = isOnboarding(mode) ? 0 : PADDING_BOTTOM;

  return (
    <View style={styles.screen}>
      <CollapsibleTabs
        scrollY={scrollY}
        topHeight={sizes.minHeight}
        onHeaderHeight={setFullHeight}
        header={
          <HeaderView
            recipe={recipe}
            scrollY={scrollY}
            sizes={sizes}
            onExpandVideo={setVideo}
            onServingsPress={canConvert ? () => dispatch(setAskKiroMode('CONVERT')) : undefined}
            onSharePress={share}
          />
        }
        tabs={[
          {
            title: t('RecipePreviewScreen.MultiTabButton.Ingredients'),
            content: (
              <IngredientsTab
                recipe={recipe}
                paddingBottom={paddingBottom}
                checked={ingredients.ticked}
                onToggle={ingredients.toggle}
              />
            ),
          },
          {
            title: t('RecipePreviewScreen.MultiTabButton.Directions'),
            content: (
              <DirectionsTab
                recipe={recipe}
                paddingBottom={paddingBottom}
                checked={directions.ticked}
                onToggle={directions.toggle}
                onTimePress={(...press) => timer.current?.open(...press)}
              />
            ),
          },
        ]}
      />
      {isOnboarding(mode) ? (
        <BarBackground scrollY={scrollY} sizes={sizes} />
      ) : (
        <RecipeHeaderNavBar
          title={recipe.name ?? ''}
          scrollY={scrollY}
          sizes={sizes}
          menuOptions={menuOptions}
          onBackPress={leave}
          onTranslatePress={isTakenDown || hasFailed ? undefined : handleTranslatePress}
          isTranslated={isTranslated}
        />
      )}
      {isOnOffer(mode) && !isLoading && !isTakenDown && <SaveBar recipe={recipe} />}
      {canConvert && (
        <AskKiro
          id={recipe.uid}
          context="RECIPE"
          tabsTop={tabsTop}
          onCardPress={hasCards ? handleAskKiroCardPress : undefined}
        />
      )}
      {!isTakenDown && (
        <StepTimer ref={timer} recipeId={recipe.uid} steps={steps} topBound={sizes.minHeight} />
      )}
      <LeaveCooking guard={guard} />
      <RecipeSheets recipe={recipe} />
      <VideoModalWithControls
        visible={video !== null}
        videoUri={videoAddress(video)}
        onClose={() => setVideo(null)}
      />
      <DeleteQuestion
        recipe={recipe}
        isAsking={isDeleting}
        onConfirm={() => {
          setIsDeleting(false);
          handleDeleteRecipe();
        }}
        onCancel={() => setIsDeleting(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mainTheme.colors.shade_1 },
});
