/*
 * Presents an import from one source, with a title, a film, an example in the header and a button
 * to try it. The selected option first becomes a known source, which picks the film and the
 * example, and then a name, which goes into the texts and decides what the button does. For Google
 * the button opens the demo page in the browser viewer; for other names it calls onNextPress.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '#/app/routes';
import {
  onboardingBrowserIntro,
  onboardingInstagramIntro,
  onboardingTiktokIntro,
} from '#/assets/videos';
import { helpPages } from '#/core/helpPages';
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { StyledPadding } from '#/ui/layout';
import { Display5 } from '#/ui/text';

import { BasePage } from '../kit/BasePage';
import { IntroVideo } from '../kit/IntroVideo';
import { ONBOARDING_PAGES } from '../pages';
import { headerName, importTutorials, knownSource } from '../tutorial/importTutorials';
import { SourceExample } from '../tutorial/SourceExample';

type Props = {
  selectedOption: UserPreferenceSaveRecipesFrom | undefined;
  /**
   * Counted from zero, and shown against the length of ONBOARDING_PAGES.
   */
  pageIndex: number;
  previousPageIndex: number;
  /** The recipe that is saved from the demo page; without one, the page itself is read. */
  staticRecipeId?: string;
  onBackPress: () => void;
  onNextPress: () => void;
};

/**
 * The Record type asks for a film for each source, so a new source doesn't compile until it has
 * one here. Other shares the browser film with Google.
 */
const videos: Record<UserPreferenceSaveRecipesFrom, number> = {
  Instagram: onboardingInstagramIntro,
  Tiktok: onboardingTiktokIntro,
  Google: onboardingBrowserIntro,
  Other: onboardingBrowserIntro,
};

/** Shows an import from the place somebody named, and lets them try one. */
export function PageImportRecipesFromAnywhere({
  selectedOption,
  pageIndex,
  previousPageIndex,
  staticRecipeId,
  onBackPress,
  onNextPress,
}: Props) {
  const { t } = useTranslation();
  // Throws when there is no navigation around the page, so it has to be rendered inside a
  // navigator or its context.
  const { navigate } = useNavigation();
  // Nobody needs to have chosen: undefined becomes a source here, which the lookups for film and
  // header depend on.
  const source = knownSource(selectedOption);
  // Other and a missing choice both come out as 'Google', so the title names Google and the button
  // opens the browser for them as well.
  const option = headerName(source);

  function tryNow() {
    triggerHaptic('medium');
    // The early return keeps the two roads apart: the guide continues within the onboarding pages,
    // while the browser is a screen of its own, and onNextPress isn't called for it here.
    if (option !== 'Google') return onNextPress();
    // Who saves the recipe there is led on by the news of it.
    navigate(SCREENS.BROWSER.BROWSER_VIEWER, {
      url: helpPages.demoRecipe,
      shouldAutoValidateFirstUrl: true,
      isReadOnly: true,
      staticRecipeId,
    });
  }

  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={ONBOARDING_PAGES.length}
      headerRightContent={
        <SourceExample
          header={importTutorials[source].header}
          text={t('AppOnboarding.Pages.ImportRecipesFromAnywhere.Subtitle', { option })}
        />
      }
      onBackPress={onBackPress}
    >
      <View style={styles.body}>
        <Display5 accessibilityRole="header" style={styles.title}>
          {t('AppOnboarding.Pages.ImportRecipesFromAnywhere.Title', { option })}
        </Display5>
        <StyledPadding height={31} />
        <IntroVideo source={videos[source]} />
        <StyledPadding height={24} />
        <LinearGradientActionButton
          text={t('AppOnboarding.Pages.ImportRecipesFromAnywhere.ButtonTryNow')}
          borderRadius={999}
          onPress={tryNow}
        />
        <StyledPadding height={6} />
      </View>
    </BasePage>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: 24 },
  title: { textAlign: 'center' },
});
