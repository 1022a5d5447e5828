import {
  type Cursor,
  createDocument,
  getCollectionWithParams,
  type WhereClause,
} from '#/core/backend/documents';

// No screen calls getFeedbackIssueLabel, getAllFeedback, getFeedbackByType and getAllDeletions yet.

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

export const FEEDBACK_ISSUE_LABELS: Record<FeedbackIssueCode, string> = {
  ingredients: 'Missing / wrong ingredients',
  directions: 'Missing / wrong directions',
  both: 'Missing ingredients & directions',
  other: 'Other issue',
};

/** An unknown code stands for itself. */
export function getFeedbackIssueLabel(code: string | null | undefined): string | null {
  if (!code) return null;
  const wanted = code.trim().toLowerCase();
  return Object.entries(FEEDBACK_ISSUE_LABELS).find(([known]) => known === wanted)?.[1] ?? code;
}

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

// For administrators, newest first

const orderBy = ['created_at', 'desc'] as const;

async function getFeedback(...whereClauses: WhereClause[]) {
  const query = { collectionPath: FEEDBACK, whereClauses, orderBy };
  return (await getCollectionWithParams<FeedbackReport & { uid: string }>(query)).docs;
}

export const getAllFeedback = () => getFeedback();

export const getFeedbackByType = (type: FeedbackType) => getFeedback(['feedback_type', '==', type]);

/** One page of the reasons for which people have deleted their accounts. */
export const getAllDeletions = (limit?: number, startAfter?: Cursor | null) =>
  getCollectionWithParams({ collectionPath: 'deletions', orderBy, limit, startAfter });
