import { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { resetRoutesToHome } from '#/app/navigationRef';
import { showErrorModal } from '#/core/errorModal';
import { useTranslation } from '#/i18n';

import { handOverText } from '../handOver/handOverText';

export const MOST_CHARACTERS = 5000;

/** Hands a text over as it is, and leads home once the back end has taken it. */
export function useTextImport(text: string) {
  const { t } = useTranslation();

  const refuse = (problem: 'emptyText' | 'textTooLong') =>
    showErrorModal({
      title: t(`ImportNote.validation.${problem}.title`),
      message: t(`ImportNote.validation.${problem}.message`, {
        maxCharacters: MOST_CHARACTERS,
        currentLength: text.length,
      }),
      primaryText: t(`ImportNote.validation.${problem}.buttonText`),
    });

  async function handleImportPress() {
    if (text.length === 0) return refuse('emptyText');
    if (text.length > MOST_CHARACTERS) return refuse('textTooLong');

    if (!(await handOverText(text))) return;
    trackRecipeManagementFeatureComplete(FeatureName.RECIPE_ADD_TEXT);
    resetRoutesToHome();
  }
  return handleImportPress;
}
