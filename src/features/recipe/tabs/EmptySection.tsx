import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { trackEvent } from '#/analytics/track';
import { SCREENS } from '#/app/routes';
import type { Recipe } from '#/core/recipes/records';
import {
  ImportOutcomeSeeWhySheet,
  REPORT_MISSING_INFO_BUTTON_PROPS,
  RecipeImportOutcomeEmptyState,
  RecipeSectionEmptyState,
  useImportOutcomeContext,
} from '#/features/import';
import { useTranslation } from '#/i18n';

const TEXTS = {
  ingredients: {
    ownTitle: 'RecipePreview.NoIngredientsYet',
    title: 'RecipePreview.NoIngredients',
    subtitle: 'RecipePreview.NoIngredientsSubtext',
  },
  directions: {
    ownTitle: 'RecipePreview.NoDirectionsYet',
    title: 'RecipePreview.NoDirections',
    subtitle: 'RecipePreview.NoDirectionsSubtext',
  },
} as const;

/** Says why there are no ingredients or steps, and what can be done about it. */
export function EmptySection({ recipe, section }: { recipe: Recipe; section: keyof typeof TEXTS }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { context } = useImportOutcomeContext(recipe);
  const [isExplained, setIsExplained] = useState(false);
  const { ownTitle, title, subtitle } = TEXTS[section];
  const medium = recipe.medium ?? 'unknown';

  const handleReportMissingInfo = () =>
    navigation.navigate(SCREENS.APP.REPORT_ISSUE, {
      recipeId: recipe.uid,
      presetReason: section,
      recipeProcessorVersion: recipe.processor_version?.toString(),
    });

  // What is written by hand comes from no post, and nothing was lost on the way.
  if (recipe.medium === 'scratch') {
    return <RecipeSectionEmptyState size="compact" title={t(ownTitle)} />;
  }
  if (!context) {
    return (
      <RecipeSectionEmptyState
        title={t(title)}
        subtitle={t(subtitle)}
        actionTitle={t('RecipePreview.ReportMissingInfo')}
        onActionPress={handleReportMissingInfo}
        actionButtonType={REPORT_MISSING_INFO_BUTTON_PROPS.actionButtonType}
        actionIconName={REPORT_MISSING_INFO_BUTTON_PROPS.actionIconName}
        actionTitleTypography={REPORT_MISSING_INFO_BUTTON_PROPS.titleTypography}
      />
    );
  }

  const { bucket, educationLink } = context;
  function explain() {
    trackEvent('import_outcome_see_why_tapped', { bucket, medium, surface: 'preview_tab' });
    setIsExplained(true);
  }
  function teach() {
    if (!educationLink) return;
    trackEvent('import_outcome_education_opened', { bucket, medium });
    navigation.navigate(SCREENS.APP.HOW_TO_IMPORT_RECIPES, { selectedOption: educationLink });
  }
  return (
    <>
      <RecipeImportOutcomeEmptyState
        context={context}
        section={section}
        onReportMissingInfoPress={handleReportMissingInfo}
        onSeeWhyPress={explain}
        onEducationPress={teach}
      />
      <ImportOutcomeSeeWhySheet
        isVisible={isExplained}
        context={context}
        onClose={() => setIsExplained(false)}
      />
    </>
  );
}
