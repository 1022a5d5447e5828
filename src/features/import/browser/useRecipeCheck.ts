/*
 * Keeps one verdict and at most one request that may still change it. `check` settles from the
 * address alone where that is enough, and otherwise asks `checkIfUrlContainsRecipe`; `settle`
 * aborts whatever is running, so a verdict from outside also beats a late answer.
 */
import { useEffect, useRef, useState } from 'react';

import { checkIfUrlContainsRecipe } from '#/core/recipes/processing';
import { createLogger } from '#/platform/logger';
import { isWebAddress } from '#/platform/screen/webAddress';

import { analyzeRecipeUrl, isLikelyRecipeUrl } from './recipeUrl';

const logger = createLogger({ screen: 'BrowserViewer' });

/** Whether the page on screen holds a recipe. Only the answer about the newest page counts. */
export function useRecipeCheck(isFirstPageRecipe: boolean) {
  const [isRecipePage, setIsRecipePage] = useState(isFirstPageRecipe);
  const [isValidating, setIsValidating] = useState(false);
  const running = useRef<AbortController>(null);

  function settle(isRecipe: boolean) {
    running.current?.abort();
    setIsRecipePage(isRecipe);
    setIsValidating(false);
  }

  async function check(url: string) {
    running.current?.abort();
    // A browser doesn't always tell where a link has led.
    if (!isWebAddress(url) || analyzeRecipeUrl(url) === 'likely_not_recipe') {
      settle(false);
      return;
    }
    // Kept in a local too, because `running` may belong to a newer page by the time the answer
    // comes.
    const own = new AbortController();
    running.current = own;
    setIsValidating(true);
    let isRecipe: boolean;
    try {
      isRecipe = await checkIfUrlContainsRecipe({ url, signal: own.signal });
    } catch (error) {
      if (!own.signal.aborted) logger.error('Error validating URL', { error });
      // A failed request leaves a guess from the address rather than no verdict.
      isRecipe = isLikelyRecipeUrl(url);
    }
    if (!own.signal.aborted) settle(isRecipe);
  }

  useEffect(() => () => running.current?.abort(), []);

  return { isRecipePage, isValidating, check, settle };
}
