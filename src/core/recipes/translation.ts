/*
 * Gets a recipe's texts in one language, from the store if they are there and otherwise by asking
 * the back end to make them. The request's answer carries no texts: they are read from the store
 * afterwards, at once or by polling, depending on the status. Callers who find nothing stored meet
 * in a map of running translations, so the first one's request serves the rest. Failures are
 * logged and end as null.
 */
import { withTimeLimit } from '#/core/async/timeLimit';
import { getDocument } from '#/core/backend/documents';
import { httpApi, LONG_TIMEOUT_MS } from '#/core/http/httpApi';
import { createLogger } from '#/platform/logger';
import { RECIPES } from './documents';
import type { RecipeTranslation } from './records';

/**
 * Fifteen reads have fourteen pauses between them, so polling waits 28 seconds plus the time of
 * the reads.
 */
const POLLS = 15;
const POLL_PAUSE_MS = 2000;

const logger = createLogger({ api: 'recipes.api' });

type Wanted = { recipeId: string; language: string; sourceLanguage?: string; collection: string };

/** Translations that are being made, so that one request serves all who wait for it. */
const inFlight = new Map<string, Promise<RecipeTranslation | null>>();

/** The recipe's texts in that language, translated now if need be; null when there are none. */
export async function fetchRecipeContentByLanguage(
  recipeId: string,
  language: string,
  sourceLanguage?: string,
  collection = RECIPES,
): Promise<RecipeTranslation | null> {
  const wanted = { recipeId, language, sourceLanguage, collection };
  const key = `${recipeId}_${language}`;
  try {
    const stored = await fetchTranslationFromFirestore(wanted);
    if (stored) return stored;
    // Nothing is awaited between this look and the `set` below, so two callers can't both find the
    // map empty and start a run.
    const running = inFlight.get(key);
    if (running) return await running;
    // The entry goes after a failure too, or later callers would keep getting the old rejection.
    const task = translate(wanted).finally(() => inFlight.delete(key));
    inFlight.set(key, task);
    // The `await` matters: a bare `return task` would let a rejection slip past the catch.
    return await task;
  } catch (error) {
    logger.error('Failed to fetch recipe content by language', { recipeId, language, error });
    return null;
  }
}

const translateRecipeContent = ({ recipeId, language, sourceLanguage }: Wanted) =>
  httpApi.post(
    '/translate_recipe_content',
    {
      recipe_id: recipeId,
      target_language: language,
      ...(sourceLanguage && { source_language: sourceLanguage }),
    },
    {},
    LONG_TIMEOUT_MS,
  );

async function translate(wanted: Wanted): Promise<RecipeTranslation | null> {
  const { recipeId, language } = wanted;
  const { success, status } = await translateRecipeContent(wanted);
  // An answer that failed on the way has no `success` at all, so this covers it as well as a
  // refusal.
  if (success !== true) {
    logger.error('Backend translation failed', { recipeId, language });
    return null;
  }
  return status === 'in_progress'
    ? pollForTranslationCompletion(wanted)
    : fetchTranslationFromFirestore(wanted);
}

async function pollForTranslationCompletion(wanted: Wanted): Promise<RecipeTranslation | null> {
  for (let poll = 1; ; poll++) {
    const translation = await fetchTranslationFromFirestore(wanted);
    // The check stands before the pause, so the last read isn't followed by a useless wait. What
    // it returns may still be null.
    if (translation || poll === POLLS) return translation;
    await new Promise((resolve) => setTimeout(resolve, POLL_PAUSE_MS));
  }
}

/** Null while the back end is still at it. */
async function fetchTranslationFromFirestore({
  recipeId,
  language,
  collection,
}: Wanted): Promise<RecipeTranslation | null> {
  const document = await withTimeLimit(
    getDocument(`${collection}/${recipeId}/translations`, language),
  );
  if (!document || document.status === 'in_progress') return null;
  // Takes out the bookkeeping fields; whatever else the document holds is handed on as the
  // translation.
  const { status, started_at, recipe_id, target_language, uid, ...translation } = document;
  return translation;
}
