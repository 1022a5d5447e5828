import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { pageImportRecipesGuideIntroFallback } from '#/assets/images';
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { StyledPadding } from '#/ui/layout';
import { Subtitle3, Title1 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { BasePage } from '../kit/BasePage';
import { BottomButton } from '../kit/BottomButton';
import { ONBOARDING_PAGES } from '../pages';
import { knownSource } from '../tutorial/importTutorials';
import { getSourceNameForImportRecipesGuideIntro } from './getSourceNameForImportRecipesGuideIntro';

type Props = {
  selectedOption: UserPreferenceSaveRecipesFrom | undefined;
  pageIndex: number;
  previousPageIndex: number;
  onBackPress: () => void;
  onNextPress: () => void;
};

/** Says that recipes can come from the place somebody named, and offers to show how. */
export function PageImportRecipesGuideIntro({
  selectedOption,
  pageIndex,
  previousPageIndex,
  onBackPress,
  onNextPress,
}: Props) {
  const { t } = useTranslation();
  const source = knownSource(selectedOption);
  return (
    <BasePage
      currentPageIndex={pageIndex}
      previousPageIndex={previousPageIndex}
      pagesCount={ONBOARDING_PAGES.length}
      onBackPress={onBackPress}
    >
      <View style={styles.words}>
        <Title1 accessibilityRole="header" style={styles.centred}>
          {t('AppOnboarding.Pages.ImportRecipesGuideIntro.Title', { option: source })}
        </Title1>
        <StyledPadding height={12} />
        <Subtitle3 style={styles.centred}>
          {t('AppOnboarding.Pages.ImportRecipesGuideIntro.Subtitle', {
            option: getSourceNameForImportRecipesGuideIntro(source),
          })}
        </Subtitle3>
      </View>
      <View style={styles.room}>
        <Image
          source={pageImportRecipesGuideIntroFallback}
          contentFit="contain"
          style={styles.picture}
        />
      </View>
      <BottomButton
        text={t('AppOnboarding.Pages.ImportRecipesGuideIntro.ButtonNext')}
        backgroundColor={mainTheme.colors.primary_1}
        onPress={onNextPress}
      />
    </BasePage>
  );
}

const styles = StyleSheet.create({
  words: { paddingHorizontal: 24 },
  centred: { textAlign: 'center' },
  room: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
