import {
  createDocument,
  getCollectionWithParams,
  type WhereClause,
} from '#/core/backend/documents';

const FEEDBACK = 'feedback';

export const FeedbackType = {
  BUG: 'bug',
  FEATURE_REQUEST: 'feature_request',
  GENERAL: 'general',
} as const;
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType];

export const FeedbackIssueCode = {
  INGREDIENTS: 'ingredients',
  DIRECTIONS: 'directions',
  BOTH: 'both',
  OTHER: 'other',
} as const;
export type FeedbackIssueCode = (typeof FeedbackIssueCode)[keyof typeof FeedbackIssueCode];

export interface FeedbackReport {
  /** In the language of whoever reported it. */
  reason: string;
  detail: string;
  feedback_type: FeedbackType;
  recipe_id?: string;
  user_id?: string;
  issue_code?: FeedbackIssueCode;
  recipe_processor_version?: string;
}

/** What is empty is not stored. */
export async function addFeedback({
  reason,
  detail,
  feedback_type,
  ...details
}: FeedbackReport): Promise<void> {
  const given = Object.entries(details).filter(([, value]) => value);
  await createDocument(FEEDBACK, {
    reason,
    detail,
    feedback_type,
    ...Object.fromEntries(given),
  });
}

/** The code finds a report made in another language, the reason one that has no code. */
export async function hasAlreadyReportedIssue(
  recipeId: string,
  userId: string,
  reason: string,
  issueCode?: FeedbackIssueCode,
): Promise<boolean> {
  const exists = async (clause: WhereClause) => {
    const { docs } = await getCollectionWithParams({
      collectionPath: FEEDBACK,
      whereClauses: [['recipe_id', '==', recipeId], ['user_id', '==', userId], clause],
      limit: 1,
    });
    return docs.length > 0;
  };
  if (issueCode && (await exists(['issue_code', '==', issueCode]))) return true;
  return exists(['reason', '==', reason]);
}
