import type { SearchFilters, SearchRequest } from './searchService';

const LIFETIME_MS = 30_000;

export type Question = Omit<SearchRequest, 'offset'>;

/** The same for equal filters, whatever the order of their keys. */
const stableFilterKey = (filters: SearchFilters = {}) =>
  JSON.stringify(filters, Object.keys(filters).sort());

export const cacheKey = ({ q, limit, filters }: Question) =>
  `${q}|${limit}|${stableFilterKey(filters)}`;

/** The last answers of one search field. The least recently used goes first. */
export function createLruCache<Answer>(capacity: number) {
  const entries = new Map<string, { answer: Answer; storedAt: number }>();
  const alive = (key: string) => {
    const entry = entries.get(key);
    return entry && Date.now() - entry.storedAt <= LIFETIME_MS ? entry : undefined;
  };

  return {
    get(question: Question): Answer | undefined {
      const key = cacheKey(question);
      const entry = alive(key);
      entries.delete(key);
      if (entry) entries.set(key, entry);
      return entry?.answer;
    },

    set(question: Question, answer: Answer): void {
      const key = cacheKey(question);
      entries.delete(key);
      entries.set(key, { answer, storedAt: Date.now() });
      const [oldest = ''] = entries.keys();
      if (entries.size > capacity) entries.delete(oldest);
    },

    /** The answer to the longest beginning of the query, of those with its limit and filters. */
    findPrefix(question: Question): Answer | undefined {
      for (let length = question.q.length; length > 0; length--) {
        const entry = alive(cacheKey({ ...question, q: question.q.slice(0, length) }));
        if (entry) return entry.answer;
      }
      return undefined;
    },

    clear: () => entries.clear(),
  };
}
