/*
 * Sends recipe work to the back end: imports from a link, a text or photos, jobs that rebuild
 * parts of a stored recipe, and questions about a running job. Requests that go through
 * `postOrThrow` reject when the answer isn't ok, while photo scans and `reprocessRecipeById` hand
 * back the raw result, whose `ok` the caller has to check. The imports that run as jobs are
 * wrapped in `withImportKey`, so that a repeated attempt can be recognised by its key. A started
 * job is known by its processing id, which `getProcessingStatus` and `cancelProcessingImport`
 * take.
 */
import {
  type HttpApiResult,
  httpApi,
  LONG_TIMEOUT_MS,
  REQUEST_CANCELLED,
  SHORT_TIMEOUT_MS,
} from '#/core/http/httpApi';
import { getRecipeApiPath, getTextImportTimeoutMs } from '#/core/http/recipeRequests';
import { RequestFailure } from '#/core/http/requestFailure';
import { withImportKey } from './importKey';
import type { Nutrition } from './records';

// No screen calls importRecipeFromLink, importRecipeFromLinkCreator, processRecipeNoteDepricated,
// processRecipeNoteCreator, reprocessRecipeById, reprocessRecipeByIdAsync,
// recalculateNutritionAsync, regenerateTasteProfileAsync, updateNutritionManual and
// getProcessingStatus yet.

/** The states of a back-end job; a kitchen entry has its own. */
export type ProcessingJobStatus = 'pending' | 'processing' | 'completed' | 'failed';

export type ProcessingStartResult = {
  processingId: string;
  recipeId?: string;
  status: ProcessingJobStatus;
};
export type LinkImportRequest = { url: string };
export type TextImportRequest = { text: string };
export type ImageImportRequest = {
  /** Each as `data:image/jpeg;base64,…`. */
  encodedImages: string[];
  creatorName: string;
  processSeparately: boolean;
  importSource: ImageImportSource;
};
type LinkImportResponse = { data?: JobAnswer | null };
export type LinkImportResult = {
  processingId?: string;
  /** The new entry of the user's kitchen. */
  userKitchenRecipeDocUid?: string;
  recipeId?: string;
  /**
   * Left as the back end's own text, not narrowed to `ProcessingJobStatus`: an unknown state such
   * as 'odd' reaches the caller unchanged.
   */
  status?: string;
};
export type ProcessingStatusResult = {
  status: ProcessingJobStatus;
  recipeId?: string;
  error?: unknown;
  developerContext?: unknown;
};
export type ImageImportSource = 'gallery_upload' | 'camera_scan';

/**
 * All optional, because nothing checks the answer's shape before it is cast to this; whoever needs
 * a field has to test for it.
 */
type JobAnswer = {
  processing_id?: string;
  recipe_id?: string;
  user_kitchen_recipe_doc_id?: string;
  status?: string;
  error?: unknown;
  developer_context?: unknown;
};

const jobOf = (result: HttpApiResult) => (result as LinkImportResponse).data;

/**
 * Typed as unknown so that `includes` takes whatever the back end sent, without a cast.
 */
const JOB_STATUSES: readonly unknown[] = ['pending', 'processing', 'completed', 'failed'];
/**
 * A missing or unfamiliar state becomes 'failed', so 'queued' does too. A new back-end state has
 * to be added to the list and the type first.
 */
const toJobStatus = (status: unknown) =>
  JOB_STATUSES.includes(status) ? (status as ProcessingJobStatus) : 'failed';

async function postOrThrow(
  path: string,
  body: Record<string, unknown>,
  timeoutMs: number,
  failure: string,
): Promise<HttpApiResult> {
  const result = await httpApi.post(path, body, {}, timeoutMs);
  // Past this line the answer is ok, but it may still lack `data`; callers that need it check for
  // themselves.
  if (!result.ok) throw new RequestFailure(result, failure);
  return result;
}

// Imports

const LINK_FAILURE = 'Failed to import recipe';

const postLink = (path: string, request: LinkImportRequest) =>
  postOrThrow(path, request, LONG_TIMEOUT_MS, LINK_FAILURE);

export async function importRecipeFromLinkAsync(url: string): Promise<LinkImportResult> {
  const job = jobOf(
    await withImportKey({ url }, (request) => postLink('/process_recipe_async', request)),
  );
  // An empty object passes, and all four fields of the result are then undefined.
  if (!job) throw new Error(`${LINK_FAILURE}: missing response data`);
  return {
    processingId: job.processing_id,
    userKitchenRecipeDocUid: job.user_kitchen_recipe_doc_id,
    recipeId: job.recipe_id,
    status: job.status,
  };
}

/** Waits until the recipe is there. */
export const importRecipeFromLink = async (url: string) =>
  (await postLink('/process_recipe', { url })).data;

export const importRecipeFromLinkCreator = async (url: string) =>
  (await postLink('/process_recipe_creator', { url })).data;

const TEXT_FAILURE = 'Failed to process recipe text';

const postText = (path: string, request: TextImportRequest, timeoutMs: number) =>
  postOrThrow(path, request, timeoutMs, TEXT_FAILURE);

export const processRecipeNote = (text: string) =>
  withImportKey({ text }, (request) =>
    postText('/process_recipe_text_async', request, LONG_TIMEOUT_MS),
  );

/**
 * Goes without an import key, unlike `processRecipeNote`, and its time limit is worked out from
 * the text itself.
 */
function processWholeText(path: string, text: string) {
  const direct = getRecipeApiPath(path, { forceCloudFunctionsDirect: true });
  return postText(direct, { text }, getTextImportTimeoutMs(text));
}

export const processRecipeNoteDepricated = (text: string) =>
  processWholeText('/process_recipe_text', text);

export const processRecipeNoteCreator = (text: string) =>
  processWholeText('/process_recipe_text_creator', text);

/**
 * Doesn't throw on a failed answer: the result comes back with `ok` false.
 */
export const scanRecipeImage = (
  encodedImages: string[],
  creatorName: string,
  processSeparately = false,
  importSource: ImageImportSource = 'gallery_upload',
): Promise<HttpApiResult> =>
  withImportKey<ImageImportRequest>(
    { encodedImages, creatorName, processSeparately, importSource },
    (request) => httpApi.post('/process_recipe_image_async', request, {}, LONG_TIMEOUT_MS),
  );

export async function checkIfUrlContainsRecipe({
  url,
  retriesCount = 1,
  signal,
}: {
  url: string;
  retriesCount?: number;
  signal?: AbortSignal;
}): Promise<boolean> {
  // Needs a whole address with its scheme: 'example.com/soup' is turned down without a request.
  if (!URL.canParse(url)) return false;
  // `retriesCount` comes on top of the first attempt, so 1 allows two requests. A signal that is
  // aborted beforehand allows none.
  for (let attempt = 0; attempt <= retriesCount && !signal?.aborted; attempt++) {
    const answer = await httpApi.post(
      '/request_validate_web',
      { url },
      {},
      SHORT_TIMEOUT_MS,
      signal,
    );
    // Any ok answer is final, also a "no": a result of 0 gives false after one request. Only
    // failed requests are repeated.
    if (answer.ok) return answer.result === 1;
    // Trying again would bring back a request that was called off.
    if (answer.error === REQUEST_CANCELLED) return false;
  }
  // False therefore also covers a page that couldn't be checked, not just one without a recipe.
  return false;
}

// Jobs that build a recipe anew

async function startJob(
  path: string,
  body: Record<string, unknown>,
  subject: string,
): Promise<ProcessingStartResult> {
  const failure = `Failed to start ${subject}`;
  const job = jobOf(await postOrThrow(path, body, SHORT_TIMEOUT_MS, failure));
  if (!job) throw new Error('Invalid response from server');
  // Without an id the job could be neither followed nor cancelled, so a start that lacks one
  // counts as an error even when the answer was ok.
  if (!job.processing_id) throw new Error('No processing ID returned from server');
  return {
    processingId: job.processing_id,
    recipeId: job.recipe_id,
    status: toJobStatus(job.status),
  };
}

/**
 * Hands back the raw result without throwing, whereas `reprocessRecipeByIdAsync` rejects on
 * failure and gives a job to follow.
 */
export const reprocessRecipeById = (recipeId: string): Promise<HttpApiResult> =>
  httpApi.post('/reprocess_recipe_by_id', { recipe_id: recipeId }, {}, LONG_TIMEOUT_MS);

export function reprocessRecipeByIdAsync(
  recipeId: string,
  nutritionSource?: string,
  options: { allowDestructiveReprocess?: boolean; sourceUrl?: string } = {},
): Promise<ProcessingStartResult> {
  // An address of nothing but spaces becomes empty here, and then neither `source_url` nor
  // `replace_source_metadata` is sent.
  const sourceUrl = options.sourceUrl?.trim();
  // Spreading a falsy value adds no field, so options that weren't given are absent from the body
  // instead of being sent as false or empty.
  const body = {
    recipe_id: recipeId,
    ...(nutritionSource && { nutrition_source: nutritionSource }),
    ...(options.allowDestructiveReprocess && { allow_destructive_reprocess: true }),
    ...(sourceUrl && { source_url: sourceUrl, replace_source_metadata: true }),
  };
  return startJob('/reprocess_recipe_by_id_async', body, 'recipe reprocessing');
}

export const recalculateNutritionAsync = (recipeId: string, nutritionSource: string) =>
  startJob(
    '/recalculate_nutrition_async',
    { recipe_id: recipeId, nutrition_source: nutritionSource },
    'nutrition recalculation',
  );

export const regenerateTasteProfileAsync = (recipeId: string) =>
  startJob(
    '/regenerate_taste_profile_async',
    { recipe_id: recipeId },
    'taste profile regeneration',
  );

export async function updateNutritionManual(recipeId: string, nutrition: Nutrition) {
  const body = { recipe_id: recipeId, nutrition };
  const failure = 'Failed to update nutrition';
  const answer = await postOrThrow('/update_nutrition_manual', body, LONG_TIMEOUT_MS, failure);
  // `success` can be fixed, since a failed answer has already thrown.
  return { success: true, message: answer.message };
}

/** Null when the state can't be had. */
export async function getProcessingStatus(
  processingId: string,
): Promise<ProcessingStatusResult | null> {
  try {
    const result = await httpApi.post('/get_processing_status', { processing_id: processingId });
    const job = result.ok ? jobOf(result) : undefined;
    // Null means that the state is unknown, which differs from 'failed': a failed request, an
    // answer without data and a thrown error all end as null, so a caller that asks repeatedly can
    // go on.
    if (!job) return null;
    const { recipe_id: recipeId, error, developer_context: developerContext } = job;
    return { status: toJobStatus(job.status), recipeId, error, developerContext };
  } catch {
    return null;
  }
}

export async function cancelProcessingImport(processingId: string | undefined): Promise<boolean> {
  // Without an id nothing is sent. A failed answer gives false as well, but unlike in
  // `getProcessingStatus` a rejected request reaches the caller.
  if (!processingId) return false;
  return (await httpApi.post('/cancel_processing_import', { processing_id: processingId })).ok;
}
