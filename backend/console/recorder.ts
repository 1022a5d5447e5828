import type { Feed } from './feed';

/** What an app reports to one of its outside services: `call` is e.g. "capture" or "identify". */
export type RecordedEvent = { number: number; receivedAt: string; [field: string]: unknown };

const KEPT = 10_000;
/** Anybody in the network may report, so the events together have a size that memory can hold. */
const KEPT_CHARACTERS = 50_000_000;

/** Stands in for the analytics, marketing, attribution and crash services. */
export function createRecorder(feed: Feed, now: () => Date) {
  const events: RecordedEvent[] = [];
  const sizes: number[] = [];
  let total = 0;
  let number = 0;
  return {
    add(event: Record<string, unknown>) {
      number += 1;
      const recorded = { ...event, number, receivedAt: now().toISOString() };
      events.push(recorded);
      sizes.push(JSON.stringify(recorded).length);
      total += sizes.at(-1) ?? 0;
      while (events.length > KEPT || total > KEPT_CHARACTERS) {
        events.shift();
        total -= sizes.shift() ?? 0;
      }
      feed.publish('event', recorded);
    },
    /** In the order in which they came; every field of the filter must be equal. */
    list: (filter: Record<string, string> = {}) =>
      events.filter((event) =>
        Object.entries(filter).every(([field, value]) => String(event[field]) === value),
      ),
    clear() {
      events.length = 0;
      sizes.length = 0;
      total = 0;
    },
  };
}
