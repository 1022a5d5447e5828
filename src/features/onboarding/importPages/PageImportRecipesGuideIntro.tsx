/*
 * Words a title and subtitle around one recipe source and shows them with a picture and a button
 * that moves on. The chosen option goes through `knownSource` once, and both texts are built from
 * that result, so they speak of the same source. What is left of the props goes on to
 * `EducationFrame`.
 */
import { pageImportRecipesGuideIntroFallback } from '#/assets/images';
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { mainTheme } from '#/ui/theme';

import { EducationFrame, type EducationPageProps } from '../education/EducationFrame';
import { BottomButton } from '../kit/BottomButton';
import { PictureContent } from '../kit/PictureContent';
import { knownSource } from '../tutorial/importTutorials';
import { getSourceNameForImportRecipesGuideIntro } from './getSourceNameForImportRecipesGuideIntro';

type Props = EducationPageProps & { selectedOption: UserPreferenceSaveRecipesFrom | undefined };

/** Says that recipes can come from the place somebody named, and offers to show how. */
export function PageImportRecipesGuideIntro({ selectedOption, onNextPress, ...frame }: Props) {
  const { t } = useTranslation();
  // The option may be undefined, but `getSourceNameForImportRecipesGuideIntro` accepts only a real
  // source, so the raw option cannot be handed to it.
  const source = knownSource(selectedOption);
  return (
    <EducationFrame {...frame}>
      <PictureContent
        title={t('AppOnboarding.Pages.ImportRecipesGuideIntro.Title', { option: source })}
        subtitle={t('AppOnboarding.Pages.ImportRecipesGuideIntro.Subtitle', {
          option: getSourceNameForImportRecipesGuideIntro(source),
        })}
        imageSource={pageImportRecipesGuideIntroFallback}
      >
        <BottomButton
          text={t('AppOnboarding.Pages.ImportRecipesGuideIntro.ButtonNext')}
          backgroundColor={mainTheme.colors.primary_1}
          onPress={onNextPress}
        />
      </PictureContent>
    </EducationFrame>
  );
}
