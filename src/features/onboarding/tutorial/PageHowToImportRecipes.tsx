/*
 * Leads through the pictures of one source's tutorial, a step per tap. stepIndex is the truth: the
 * picture, the hotspot and the back button follow it at once, while the instruction follows
 * shownStep, which trails behind so that the words can fade. PictureArea calls advance, which
 * moves on by one step, and from the last step the page is left through onNextPress. Back goes one
 * step back, or out when on the first.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';

import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { announce } from '#/platform/screen/announce';
import { onPageChange } from '#/platform/screen/pageChange';
import { Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { headerName, importTutorials, knownSource } from './importTutorials';
import { PictureArea } from './PictureArea';
import { remoteAddress } from './remoteAddress';
import { SourceExample } from './SourceExample';
import { useShownStep } from './useShownStep';

type Props = {
  selectedOption: UserPreferenceSaveRecipesFrom | undefined;
  pageIndex: number;
  previousPageIndex: number;
  pagesCount?: number;
  onBackPress: () => void;
  onNextPress: () => void;
};

/** How a recipe gets here from where somebody finds it: pictures to tap through. */
export function PageHowToImportRecipes({
  selectedOption,
  pageIndex,
  previousPageIndex,
  pagesCount = ONBOARDING_PAGES.length,
  onBackPress,
  onNextPress,
}: Props) {
  const { t } = useTranslation();
  // Any value is narrowed to a known source first, so the lookup in importTutorials finds an
  // entry.
  const source = knownSource(selectedOption);
  const { header, steps } = importTutorials[source];
  const [stepIndex, setStepIndex] = useState(0);
  // fading is the style for the instruction alone. The picture has its own transition in
  // PictureArea.
  const { shownStep, fading } = useShownStep(stepIndex);
  const step = steps[stepIndex];
  const instruction = steps[shownStep]?.titleKey;

  // Past the last step there is no next picture, and nothing is fetched.
  const nextPicture = remoteAddress(steps[stepIndex + 1]?.imageSource);
  useEffect(() => {
    // A failed prefetch is ignored on purpose: it only warms the cache, and the image is requested
    // again when its step shows.
    if (nextPicture) Image.prefetch(nextPicture).catch(() => {});
  }, [nextPicture]);

  // With five steps this is true at index 4. It brings in the bottom button.
  const isLast = stepIndex === steps.length - 1;
  useEffect(() => {
    // It has nothing to tap, and the focus was on that.
    if (isLast) onPageChange();
  }, [isLast]);

  // Used in both directions. The instruction is announced right away and not when the words have
  // changed, so a screen reader does not wait for the fade.
  function showStep(index: number) {
    setStepIndex(index);
    const next = steps[index];
    if (next) announce(t(next.titleKey));
  }

  // Shared by the hotspot and the tap hint. The bottom button calls onNextPress directly and so
  // gives no haptic from here.
  function advance() {
    triggerHaptic();
    if (isLast) onNextPress();
    else showStep(stepIndex + 1);
  }

  // Stands after the hooks, which must run in the same order on each render. It applies when a
  // tutorial has no step at one of the two indices.
  if (!step || !instruction) return null;
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={pagesCount}
      headerRightContent={
        <SourceExample
          header={header}
          text={t('AppOnboarding.Pages.HowToImportRecipes.Title', { option: headerName(source) })}
        />
      }
      onBackPress={stepIndex === 0 ? onBackPress : () => showStep(stepIndex - 1)}
    >
      <Animated.View style={[styles.instruction, fading]}>
        <Title1 accessibilityRole="header" style={styles.words}>
          {t(instruction)}
        </Title1>
      </Animated.View>
      <PictureArea step={step} onAdvance={advance} />
      {isLast && (
        <Animated.View entering={SlideInDown.duration(200)}>
          <BottomButton
            text={t('AppOnboarding.Pages.HowToImportRecipes.ButtonNext')}
            backgroundColor={mainTheme.colors.primary_1}
            onPress={onNextPress}
          />
        </Animated.View>
      )}
    </BasePage>
  );
}

const styles = StyleSheet.create({
  instruction: { paddingHorizontal: 24, paddingBottom: 8 },
  words: { textAlign: 'center' },
});
