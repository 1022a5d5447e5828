import { createLruCache, type Question } from './answerCache';
import type { SearchResponse, SearchRoute } from './searchService';

type Listener<Hit> = {
  /** The answer to a shorter query, to be shown meanwhile. */
  onShorter: (answer: SearchResponse<Hit>) => void;
  onAnswer: (answer: SearchResponse<Hit>) => void;
  onError: (error: Error) => void;
};

/** The first pages of one search field: remembered for a while, and asked for when typing pauses. */
export function searchSession<Hit>(route: SearchRoute<Hit>, cacheSize: number) {
  const cache = createLruCache<SearchResponse<Hit>>(cacheSize);
  let hasSucceeded = false;
  let isRefreshing = false;

  /** Gives the way to withdraw the question; nothing is heard of it after that. */
  function ask(question: Question, debounceMs: number, listener: Listener<Hit>): () => void {
    const isUrgent = isRefreshing || (!hasSucceeded && question.q !== '');
    isRefreshing = false;
    const known = cache.get(question);
    if (known) {
      listener.onAnswer(known);
      return () => {};
    }
    const shorter = cache.findPrefix(question);
    if (shorter?.hits.length) listener.onShorter(shorter);

    const request = new AbortController();
    async function send() {
      try {
        const answer = await route({ ...question, offset: 0 }, request.signal);
        if (request.signal.aborted) return;
        hasSucceeded = true;
        cache.set(question, answer);
        listener.onAnswer(answer);
      } catch (error) {
        if (!request.signal.aborted) listener.onError(error as Error);
      }
    }
    const timer = setTimeout(send, isUrgent ? 0 : debounceMs);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }

  /** The next question goes to the service, and at once. */
  function forget() {
    cache.clear();
    isRefreshing = true;
  }

  return { ask, forget };
}
