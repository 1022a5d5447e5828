const LIFETIME_MS = 30_000;

/** The last answers of one search field, by their query. The least recently used goes first. */
export function createLruCache<Answer>(capacity: number) {
  const entries = new Map<string, { answer: Answer; storedAt: number }>();
  const alive = (query: string) => {
    const entry = entries.get(query);
    return entry && Date.now() - entry.storedAt <= LIFETIME_MS ? entry : undefined;
  };

  return {
    get(query: string): Answer | undefined {
      const entry = alive(query);
      entries.delete(query);
      if (entry) entries.set(query, entry);
      return entry?.answer;
    },

    set(query: string, answer: Answer): void {
      entries.delete(query);
      entries.set(query, { answer, storedAt: Date.now() });
      const [oldest = ''] = entries.keys();
      if (entries.size > capacity) entries.delete(oldest);
    },

    /** The answer to the longest beginning of the query. */
    findPrefix(query: string): Answer | undefined {
      for (let length = query.length; length > 0; length--) {
        const entry = alive(query.slice(0, length));
        if (entry) return entry.answer;
      }
      return undefined;
    },
  };
}
