/*
 * Ties each reason for a report to its translation key, and some of them to ready-made details.
 * The picker and useReport both read these tables.
 */
import type { ReportAnIssueParams } from '#/app/routes';
import type { TextKey } from '#/i18n';

/**
 * Derived from the route's parameter, so a reason that a link to the screen can preset is also one
 * that can be picked.
 */
export type ReportIssueReason = NonNullable<ReportAnIssueParams['presetReason']>;

/**
 * The picker shows the options in this order.
 */
export const REPORT_ISSUE_REASONS: readonly { reason: ReportIssueReason; label: TextKey }[] = [
  { reason: 'ingredients', label: 'ReportAnIssue.IssueOptions.Option1' },
  { reason: 'directions', label: 'ReportAnIssue.IssueOptions.Option2' },
  { reason: 'both', label: 'ReportAnIssue.IssueOptions.Option3' },
  { reason: 'other', label: 'ReportAnIssue.IssueOptions.Option4' },
];

/** What the report says when it comes from an empty list. */
export const PRESET_DETAILS: Partial<Record<ReportIssueReason, TextKey>> = {
  ingredients: 'ReportAnIssue.NoIngredientsPresetDetails',
  directions: 'ReportAnIssue.NoDirectionsPresetDetails',
};
