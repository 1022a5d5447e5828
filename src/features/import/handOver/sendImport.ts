import { eventBus } from '#/app/events';
import { FirebaseServices } from '#/core/backend/services';
import type { HttpApiResult } from '#/core/http/httpApi';
import { RequestFailure } from '#/core/http/requestFailure';
import {
  type ImageImportRequest,
  importRecipeFromLinkAsync,
  type LinkImportRequest,
  processRecipeNote,
  scanRecipeImage,
  type TextImportRequest,
} from '#/core/recipes/processing';
import { t } from '#/i18n';
import { createLogger } from '#/platform/logger';

export type ImportRequest = LinkImportRequest | TextImportRequest | ImageImportRequest;

/** A new one of the kitchen, if the back end named it. */
export type Entry = string | undefined;

const PAUSE_MS = 1500;
const TRANSIENT = /network|timed out|failed to fetch|fetch failed|unauthorized|api base url/i;

const logger = createLogger({ module: 'useRecipeImport' });

/** Gives what tells whether they are still there. What is sent later would be made somebody else's. */
export function rememberPerson(): () => boolean {
  const { auth } = FirebaseServices;
  const uid = auth.currentUser?.uid;
  // Right after the start the sign-in may not have been restored yet.
  return () => uid === undefined || auth.currentUser?.uid === uid;
}

/** Gives an entry for each recipe that the back end is going to read. */
export async function sendImport(request: ImportRequest): Promise<Entry[]> {
  if ('url' in request) return [await sendLink(request.url)];
  if ('text' in request) return [entryOf(accepted(await processRecipeNote(request.text)))];
  const { encodedImages, creatorName, processSeparately, importSource } = request;
  const answer = accepted(
    await scanRecipeImage(encodedImages, creatorName, processSeparately, importSource),
  );
  if (answer.multiple === true && answer.entries) {
    return (answer.entries as HttpApiResult[]).map(entryOf);
  }
  const entry = entryOf(answer);
  if (!entry) throw refusal(answer);
  return [entry];
}

const entryOf = (answer: HttpApiResult) => answer.userKitchenRecipeDocUid as Entry;

const refusal = (answer: HttpApiResult) =>
  new RequestFailure(answer, t('ErrorMessages.RecipeImport.failedToProcess'));

function accepted(answer: HttpApiResult): HttpApiResult {
  if (answer.ok && answer.success === true && !answer.error) return answer;
  throw refusal(answer);
}

async function sendLink(url: string): Promise<Entry> {
  eventBus.publishEventRecipeBackgroundImportStarted();
  // Right after the start the sign-in may not have been restored yet.
  if (!FirebaseServices.auth.currentUser) {
    logger.warn('Firebase currentUser not ready, waiting before import');
    await pause();
  }
  const isStillThere = rememberPerson();
  const send = async () => (await importRecipeFromLinkAsync(url)).userKitchenRecipeDocUid;
  try {
    return await send();
  } catch (error) {
    if (!(error instanceof Error && TRANSIENT.test(error.message))) throw error;
    logger.warn('Import attempt failed with transient error, retrying', { error });
    await pause();
    if (!isStillThere()) throw error;
    return send();
  }
}

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
