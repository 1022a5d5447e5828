import type { Feed } from './feed';

/** What an app reports to one of its outside services: `call` is e.g. "capture" or "identify". */
export type RecordedEvent = { number: number; receivedAt: string; [field: string]: unknown };

const KEPT = 10_000;

/** Stands in for the analytics, marketing, attribution and crash services. */
export function createRecorder(feed: Feed, now: () => Date) {
  const events: RecordedEvent[] = [];
  let number = 0;
  return {
    add(event: Record<string, unknown>) {
      number += 1;
      const recorded = { ...event, number, receivedAt: now().toISOString() };
      events.push(recorded);
      if (events.length > KEPT) events.shift();
      feed.publish('event', recorded);
    },
    /** In the order in which they came; every field of the filter must be equal. */
    list: (filter: Record<string, string> = {}) =>
      events.filter((event) =>
        Object.entries(filter).every(([field, value]) => String(event[field]) === value),
      ),
    clear: () => void events.splice(0),
  };
}
