/*
 * Writes and reads the records around creator pages: import jobs, counted follows, and each page's
 * place in the directory. Starting an import only stores a pending job, and the job's status then
 * decides whether a second one may start and whether it can still be cancelled. A follow and the
 * creator's follower count change in one transaction, so the two stay in step. Single and batch
 * priority changes share one range check. Import and priority operations catch their failures and
 * answer them as results, while follow operations let theirs reach the caller.
 */
import type { DocumentReference } from 'firebase/firestore';
import {
  batchUpdateDocuments,
  createDocument,
  getClientTimestamp,
  getCollectionWithWhere,
  getDocRef,
  getDocument,
  toDate,
  transact,
  updateDocument,
} from '#/core/backend/documents';
import type { StoredTime } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import { type Creator, messageOf, type OperationResult } from './records';

// No screen calls cancelSyncJob, getSyncStatus, getSyncHistory, updateCreatorDisplayPriority,
// updateCreatorsDisplayPriorityBatch, getCreatorsWithRankings, addCreatorFollow and
// removeCreatorFollow yet.

const CREATORS = 'creators';
const SYNC_JOBS = 'creator_sync_jobs';
const FOLLOWS = 'creator_follows';
/**
 * Inclusive upper end of the range: 999999 itself is accepted, 1000000 is refused.
 */
const HIGHEST_PRIORITY = 999_999;

const logger = createLogger({ api: 'creators.api' });

// Bringing in the recipes of a creator's accounts elsewhere, which the back end does

export interface CreatorSyncJob {
  uid: string;
  /** The id of the creator's page. */
  user_id: string;
  /**
   * Any text is allowed by the type, but only "pending" and "in_progress" count as active;
   * "cancelled" is written by cancelSyncJob.
   */
  status: string;
  progress?: number;
  total?: number;
  current_batch?: number;
  total_batches?: number;
  /**
   * The creator's page as it was read when the job was made. Its `user_id` is the owner's account,
   * unlike the job's own `user_id`, and getSyncHistory searches by it.
   */
  creator_data?: Creator;
  processed_recipes?: unknown[];
  message?: string;
  failure_count?: number;
  cancelled_at?: StoredTime;
  next_batch_trigger?: unknown;
  sync_id?: string;
  created_at?: StoredTime;
  updated_at?: StoredTime;
}

/**
 * A job without its copy of the creator's page, and with the id, progress, total and message
 * guaranteed, so that callers need no defaults of their own.
 */
export type SyncJobSummary = Omit<CreatorSyncJob, 'creator_data' | 'uid' | 'sync_id'> & {
  sync_id: string;
  progress: number;
  total: number;
  message: string;
};

const isActive = ({ status }: CreatorSyncJob) => status === 'pending' || status === 'in_progress';

/**
 * The defaults come before the spread, so stored values win. A job "last" without progress gives
 * sync_id "last" and progress 0; one that stores progress 4 keeps 4.
 */
const toSummary = ({ uid, creator_data, ...job }: CreatorSyncJob): SyncJobSummary => ({
  sync_id: uid,
  progress: 0,
  total: 0,
  message: '',
  ...job,
});

/**
 * Takes the id of the creator's page, not of the account. All of the page's jobs are read and the
 * status is tested here. The answer is null when no job is active and also when the lookup fails,
 * which is only logged.
 */
export async function checkForActiveSyncJob(
  id: string,
): Promise<{ sync_id: string; status: string } | null> {
  try {
    const jobs = await getCollectionWithWhere<CreatorSyncJob>(SYNC_JOBS, ['user_id', '==', id]);
    const job = jobs.find(isActive);
    return job ? { sync_id: job.sync_id ?? 'unknown', status: job.status } : null;
  } catch (error) {
    const context = 'checkForActiveSyncJob';
    logger.error('Failed to look for a sync job', { error, context, userId: id });
    return null;
  }
}

const hasAccountAt = ({ social_links = [] }: Creator, platform: string) =>
  social_links.some(
    (link) => link.platform === platform || link.link?.toLowerCase().includes(`${platform}.com`),
  );

/**
 * The checks run in order and the first that fails gives the error: the page must exist, name an
 * Instagram or TikTok account, and have no active job. Success means that the job is stored, not
 * that any recipe has been imported.
 */
export async function syncCreatorRecipes(
  creatorId: string,
): Promise<OperationResult & { data?: { sync_id: string; status: string; message: string } }> {
  try {
    const creator = await getDocument<Creator>(CREATORS, creatorId);
    if (!creator) {
      const error = 'No creator profile found. Please apply to become a creator first.';
      return { success: false, error };
    }
    if (!hasAccountAt(creator, 'instagram') && !hasAccountAt(creator, 'tiktok')) {
      const error = 'No Instagram or TikTok accounts configured in your creator profile.';
      return { success: false, error };
    }
    const active = await checkForActiveSyncJob(creatorId);
    if (active) {
      const error = `A sync job is already ${active.status}. Please wait for it to complete or cancel it before starting a new one.`;
      return { success: false, error };
    }
    // The whole page is stored with the job. Without `creator_data` the job would not turn up in
    // getSyncHistory, which looks for the owner's account inside it.
    const id = await createDocument(SYNC_JOBS, {
      user_id: creatorId,
      status: 'pending',
      progress: 0,
      total: 0,
      current_batch: 0,
      total_batches: 0,
      creator_data: creator,
      processed_recipes: [],
      message: 'Sync job created, waiting to start...',
      failure_count: 0,
    });
    const message = 'Sync job created successfully';
    return { success: true, data: { sync_id: id, status: 'pending', message } };
  } catch (error) {
    const context = 'syncCreatorRecipes';
    logger.error('Failed to create sync job', { error, context, userId: creatorId });
    return { success: false, error: 'Failed to create sync job. Please try again.' };
  }
}

export async function cancelSyncJob(syncId: string): Promise<OperationResult> {
  try {
    const job = await getDocument<CreatorSyncJob>(SYNC_JOBS, syncId);
    if (!job) return { success: false, error: 'Sync job not found' };
    // A job that has ended keeps its status: cancelling a "failed" one is refused and changes
    // nothing.
    if (!isActive(job)) {
      return { success: false, error: `Cannot cancel sync job with status: ${job.status}` };
    }
    await updateDocument(SYNC_JOBS, syncId, {
      status: 'cancelled',
      message: 'Sync job cancelled by user',
      cancelled_at: getClientTimestamp(),
      next_batch_trigger: null,
    });
    return { success: true, message: 'Sync job cancelled successfully' };
  } catch (error) {
    logger.error('Failed to cancel sync job', { error, context: 'cancelSyncJob', syncId });
    return { success: false, error: 'Failed to cancel sync job. Please try again.' };
  }
}

/** Success without data when there is no such job. */
export async function getSyncStatus(
  syncId: string,
): Promise<OperationResult & { data?: SyncJobSummary }> {
  try {
    const job = await getDocument<CreatorSyncJob>(SYNC_JOBS, syncId);
    return job ? { success: true, data: toSummary(job) } : { success: true };
  } catch (error) {
    logger.error('Failed to get sync status', { error, context: 'getSyncStatus', syncId });
    return { success: false, error: 'Failed to get sync status' };
  }
}

export type SyncHistoryItem = SyncJobSummary & {
  created_at: StoredTime;
  completed_at: StoredTime;
};

export async function getSyncHistory(
  userId: string,
): Promise<OperationResult & { data?: SyncHistoryItem[] }> {
  try {
    // The search is by the owner's account inside the copied page, since the job's own `user_id`
    // holds the page's id. An account therefore sees the jobs of each page that named it as owner
    // when the job was made.
    const jobs = await getCollectionWithWhere<CreatorSyncJob>(SYNC_JOBS, [
      'creator_data.user_id',
      '==',
      userId,
    ]);
    // Jobs without a creation time count as time 0 and so come last in the newest-first order.
    const timeOf = ({ created_at }: CreatorSyncJob) =>
      created_at ? toDate(created_at).getTime() : 0;
    const data = jobs
      .sort((a, b) => timeOf(b) - timeOf(a))
      .map((job) => ({
        ...toSummary(job),
        created_at: job.created_at ?? '',
        completed_at: job.updated_at ?? '',
      }));
    return { success: true, data };
  } catch (error) {
    logger.error('Failed to get sync history', { error, function: 'getSyncHistory' });
    return { success: false, error: 'Failed to get sync history' };
  }
}

// Follows that count. The app's own follow buttons keep a list at the user instead.

export interface CreatorFollow {
  uid: string;
  user_id: string;
  creator_id: string;
  created_at: StoredTime;
}

/** The follow of this pair, and the place for it while there is none. */
async function followOf(userId: string, creatorId: string): Promise<DocumentReference> {
  // This lookup is a query, which a client transaction cannot run, so it happens before the
  // transaction and hands over a single document reference. A follow stored under another id is
  // found by its fields; otherwise the id is built from the pair, so that two first follows at
  // once meet at the same document.
  const [known] = await getCollectionWithWhere<CreatorFollow>(
    FOLLOWS,
    ['user_id', '==', userId],
    ['creator_id', '==', creatorId],
  );
  return getDocRef(FOLLOWS, known?.uid ?? `${userId}_${creatorId}`);
}

/** Makes or removes the follow together with its place in the creator's count, at most once. */
async function setFollow(userId: string, creatorId: string, follows: boolean): Promise<void> {
  const follow = await followOf(userId, creatorId);
  const creator = getDocRef(CREATORS, creatorId);
  await transact(async (transaction) => {
    // Nothing is left to do when the follow is already as wanted. This keeps a repeated follow
    // from being counted twice and a repeated removal from being subtracted twice.
    if ((await transaction.get(follow)).exists() === follows) return;
    // Firestore wants a transaction's reads before its writes, so the page is read before the
    // follow is set or deleted.
    const page = await transaction.get(creator);
    const followers = Number(page.get('followers') ?? 0);
    if (follows) {
      const created_at = getClientTimestamp();
      transaction.set(follow, { user_id: userId, creator_id: creatorId, created_at });
    } else {
      transaction.delete(follow);
    }
    // The follow itself changes even when the page is gone or the count is already 0; only the
    // count is left alone then, as updating a missing document would fail and the count must not
    // drop below zero. With 12 followers, a follow gives 13 and a removal 11.
    if (page.exists() && (follows || followers > 0)) {
      transaction.update(creator, { followers: followers + (follows ? 1 : -1) });
    }
  });
}

export const addCreatorFollow = (userId: string, creatorId: string) =>
  setFollow(userId, creatorId, true);

export const removeCreatorFollow = (userId: string, creatorId: string) =>
  setFollow(userId, creatorId, false);

// Places in the directory, set by administrators

function refusalOfPriority(priority: unknown): string | undefined {
  // NaN needs its own test because both range comparisons are false for it, and it would otherwise
  // be accepted. Zero and fractions pass; Infinity is caught by the upper limit below.
  if (typeof priority !== 'number' || Number.isNaN(priority) || priority < 0) {
    return 'Display priority must be a non-negative number';
  }
  return priority > HIGHEST_PRIORITY
    ? `Display priority must not exceed ${HIGHEST_PRIORITY}`
    : undefined;
}

export async function updateCreatorDisplayPriority(
  creatorId: string,
  displayPriority: number,
): Promise<OperationResult> {
  // A refused value never reaches the database. The reason is given as both `message` and `error`,
  // so a caller may show either.
  const refusal = refusalOfPriority(displayPriority);
  if (refusal) return { success: false, message: refusal, error: refusal };
  try {
    await updateDocument(CREATORS, creatorId, { display_priority: displayPriority });
    const message = `Creator display priority updated to ${displayPriority}`;
    return { success: true, message };
  } catch (error) {
    const text = 'Failed to update creator display priority';
    const context = 'updateCreatorDisplayPriority';
    logger.debug(text, { context, creatorId, displayPriority, errorMessage: messageOf(error) });
    return { success: false, message: text, error: text };
  }
}

export type PriorityBatchResult = {
  success: boolean;
  updated: number;
  failed: number;
  errors: { creatorId: string; error: string }[];
  message: string;
};

/**
 * Refused entries do not hold back the others. For priorities 5, -1 and 7, two are written and the
 * answer is updated 2, failed 1 and success false, so `success` means that no entry failed.
 */
export async function updateCreatorsDisplayPriorityBatch(
  entries: readonly { creatorId: string; displayPriority: number }[],
): Promise<PriorityBatchResult> {
  const errors = entries.flatMap(({ creatorId, displayPriority }) => {
    const error = refusalOfPriority(displayPriority);
    return error ? [{ creatorId, error }] : [];
  });
  const planned = entries.filter(({ displayPriority }) => !refusalOfPriority(displayPriority));
  try {
    // With no entry left to write the back end is not called. An empty list thus succeeds with 0
    // updated.
    if (planned.length) {
      await batchUpdateDocuments(
        CREATORS,
        planned.map(({ creatorId, displayPriority }) => ({
          docId: creatorId,
          data: { display_priority: displayPriority },
        })),
      );
    }
  } catch (error) {
    const context = 'updateCreatorsDisplayPriorityBatch';
    const details = { context, errorMessage: messageOf(error), attemptedUpdates: planned.length };
    logger.debug('Failed to update display priorities', details);
    const failed = planned.map(({ creatorId }) => ({
      creatorId,
      error: messageOf(error, 'Batch update failed'),
    }));
    // A failed write counts each planned entry as failed on top of those refused before. In the
    // example of 5, -1 and 7 that makes failed 3, with three errors and updated 0.
    return {
      success: false,
      updated: 0,
      failed: entries.length,
      errors: [...errors, ...failed],
      message: `Batch update failed: ${messageOf(error)}`,
    };
  }
  return {
    success: errors.length === 0,
    updated: planned.length,
    failed: errors.length,
    errors,
    message: `Updated ${planned.length} creator(s), ${errors.length} failed`,
  };
}

export type CreatorRanking = {
  creatorId: string;
  name: string | undefined;
  username: string | undefined;
  display_priority: number;
  status: string;
  created_at: string | undefined;
};

export async function getCreatorsWithRankings(): Promise<
  OperationResult & { data?: CreatorRanking[] }
> {
  try {
    const active = await getCollectionWithWhere<Creator>(CREATORS, ['status', '==', 'active']);
    // Pages whose name is missing or only spaces are left out. The rest go by priority, highest
    // first, and by name where priorities are equal: Ben 5, Anna 5 and Zoe 10 come out as Zoe,
    // Anna, Ben. A page without a priority ranks as 0.
    const data = active
      .filter(({ name }) => name?.trim())
      .map(({ uid, name, username, display_priority = 0, status = 'unknown', created_at }) => ({
        creatorId: uid,
        name,
        username,
        display_priority,
        status,
        created_at: typeof created_at === 'object' ? toDate(created_at).toISOString() : created_at,
      }))
      .sort(
        (a, b) =>
          b.display_priority - a.display_priority || (a.name ?? '').localeCompare(b.name ?? ''),
      );
    return { success: true, data };
  } catch (error) {
    logger.debug('Failed to rank creators', { error, context: 'getCreatorsWithRankings' });
    return { success: false, error: 'Failed to fetch creators with rankings' };
  }
}
