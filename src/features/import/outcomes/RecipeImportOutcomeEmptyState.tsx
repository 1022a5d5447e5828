/*
 * Chooses the texts and buttons that fill an empty ingredients or directions section, and leaves
 * the drawing to RecipeSectionEmptyState. The texts follow from the context and the section, and
 * two flags of the context then pick one of three sets of buttons. The presses go straight back to
 * the caller, so this component holds no state.
 */
import { useTranslation } from '#/i18n';

import type { ImportOutcomeContext } from './importOutcomeContext';
import { getImportOutcomeSectionCopy } from './outcomeTexts';
import {
  REPORT_MISSING_INFO_BUTTON_PROPS,
  RecipeSectionEmptyState,
  SEE_WHY_BUTTON_PROPS,
} from './RecipeSectionEmptyState';

type Props = {
  context: ImportOutcomeContext;
  section: 'ingredients' | 'directions';
  onReportMissingInfoPress: () => void;
  onSeeWhyPress: () => void;
  onEducationPress: () => void;
};

/** Says why an import brought no ingredients or no directions, and what can be done. */
export function RecipeImportOutcomeEmptyState({
  context,
  section,
  onReportMissingInfoPress,
  onSeeWhyPress,
  onEducationPress,
}: Props) {
  const { t } = useTranslation();
  const copy = getImportOutcomeSectionCopy(t, context, section);
  // Used by two of the layouts, so that reporting keeps one title, handler and look, whether it is
  // the second button or the only one.
  const report = {
    title: t('RecipePreview.ReportMissingInfo'),
    onPress: onReportMissingInfoPress,
    look: REPORT_MISSING_INFO_BUTTON_PROPS,
  };

  // Comes first because this layout has the report button as well. It shows both buttons without
  // asking showReportMissingInfo.
  if (context.showSeeWhy) {
    return (
      <RecipeSectionEmptyState
        {...copy}
        actionTitle={t('RecipePreview.ImportOutcome.SeeWhyLink')}
        onActionPress={onSeeWhyPress}
        actionButtonType={SEE_WHY_BUTTON_PROPS.actionButtonType}
        actionIconName={SEE_WHY_BUTTON_PROPS.actionIconName}
        actionTitleTypography={SEE_WHY_BUTTON_PROPS.titleTypography}
        secondaryActionTitle={report.title}
        onSecondaryActionPress={report.onPress}
        secondaryActionButtonType={report.look.actionButtonType}
        secondaryActionIconName={report.look.actionIconName}
        secondaryActionTitleTypography={report.look.titleTypography}
      />
    );
  }
  if (context.showReportMissingInfo) {
    return (
      <RecipeSectionEmptyState
        {...copy}
        actionTitle={report.title}
        onActionPress={report.onPress}
        actionButtonType={report.look.actionButtonType}
        actionIconName={report.look.actionIconName}
        actionTitleTypography={report.look.titleTypography}
      />
    );
  }
  // Without a guide the handler is undefined, and the empty state then drops the button although
  // it has a title.
  return (
    <RecipeSectionEmptyState
      {...copy}
      actionTitle={t('RecipePreview.ImportOutcome.EducationCta')}
      onActionPress={context.educationLink ? onEducationPress : undefined}
    />
  );
}
