import { useState } from 'react';

import { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { showErrorModal } from '#/core/errorModal';
import { useTranslation } from '#/i18n';

import { handOverText } from '../handOver/handOverText';

export const MOST_CHARACTERS = 5000;

type Problem = 'emptyText' | 'textTooLong';

function findProblem(text: string): Problem | undefined {
  if (!text.trim()) return 'emptyText';
  return text.length > MOST_CHARACTERS ? 'textTooLong' : undefined;
}

/** Hands a text over as it is, and tells whether the back end has taken it. */
export function useTextImport(text: string) {
  const { t } = useTranslation();
  const [isSending, setIsSending] = useState(false);

  const refuse = (problem: Problem) =>
    showErrorModal({
      title: t(`ImportNote.validation.${problem}.title`),
      message: t(`ImportNote.validation.${problem}.message`, {
        maxCharacters: MOST_CHARACTERS,
        currentLength: text.length,
      }),
      primaryText: t(`ImportNote.validation.${problem}.buttonText`),
    });

  async function handleImportPress(): Promise<boolean> {
    const problem = findProblem(text);
    if (problem) {
      refuse(problem);
      return false;
    }

    setIsSending(true);
    const isTaken = (await handOverText(text)) !== undefined;
    setIsSending(false);
    if (isTaken) trackRecipeManagementFeatureComplete(FeatureName.RECIPE_ADD_TEXT);
    return isTaken;
  }
  return { handleImportPress, isSending };
}
