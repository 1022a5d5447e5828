/*
 * Holds the state of a report and sends it. The chosen reason is stored twice, as a code and as
 * text in the reporter's language, and before writing, the hook looks for an equal report by the
 * same person on the same recipe.
 */
import { useState } from 'react';
import type { ReportAnIssueParams } from '#/app/routes';
import { useSending } from '#/core/async/useSending';
import { useAppSelector } from '#/core/store/store';
import { useTranslation } from '#/i18n';
import { createLogger } from '#/platform/logger';

import { addFeedback, hasAlreadyReportedIssue } from './feedback';
import { PRESET_DETAILS, REPORT_ISSUE_REASONS, type ReportIssueReason } from './reportReasons';

/**
 * Shared with the screen's counter, so that what it shows and what is accepted agree.
 */
export const MOST_CHARACTERS = 250;

const logger = createLogger({ screen: 'ReportAnIssue' });

/** What someone is about to report, and whether it has arrived. */
export function useReport({ recipeId, presetReason, recipeProcessorVersion }: ReportAnIssueParams) {
  const { t } = useTranslation();
  const userId = useAppSelector((state) => state.profileAPI.currentUserId);
  // Only 'ingredients' and 'directions' have ready-made details; with another reason, or none, the
  // field starts empty.
  const preset = presetReason && PRESET_DETAILS[presetReason];
  const [details, setDetails] = useState(preset ? t(preset) : '');
  const [reason, setReason] = useState<ReportIssueReason | undefined>(presetReason);
  const [isReported, setIsReported] = useState(false);
  const { send } = useSending();
  const label = REPORT_ISSUE_REASONS.find((option) => option.reason === reason)?.label;
  const reasonText = label && t(label);

  async function submit() {
    // The details aren't looked at here; isReady covers them for the button.
    if (!reason || !reasonText || !recipeId || !userId) return;
    const isStored = await send(async () => {
      // Also finds one whose answer got lost.
      const isRepeated = await hasAlreadyReportedIssue(recipeId, userId, reasonText, reason).catch(
        (error) => {
          // A failed check counts as not reported, so that it doesn't hold up the report itself.
          logger.info('Error checking if already reported:', { error });
          return false;
        },
      );
      // A repeated report writes nothing, yet the sending succeeds and the person gets the same
      // confirmation.
      if (!isRepeated) {
        await addFeedback({
          reason: reasonText,
          detail: details,
          feedback_type: 'general',
          recipe_id: recipeId,
          user_id: userId,
          issue_code: reason,
          recipe_processor_version: recipeProcessorVersion,
        });
      }
    });
    if (isStored) setIsReported(true);
  }

  return {
    details,
    /** A change that makes them too long is ignored. */
    changeDetails: (text: string) => {
      // With 240 characters in the field, pasting 20 more makes 260, and the whole paste is
      // dropped rather than cut to fit.
      if (text.length <= MOST_CHARACTERS) setDetails(text);
    },
    reason,
    reasonText,
    setReason,
    isReady: Boolean(reason && details.trim()),
    isReported,
    setIsReported,
    submit,
  };
}
