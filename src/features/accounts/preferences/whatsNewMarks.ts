import { useSyncExternalStore } from 'react';

import { observable } from '#/core/async/observable';

// What one run of the app remembers of people, until the stored preferences have caught up.

function marksOfPeople() {
  const people = observable<{ marked: readonly string[] }>({ marked: [] });
  const has = (userId: string) => people.get().marked.includes(userId);
  const clear = (userId: string) =>
    people.set({ marked: people.get().marked.filter((marked) => marked !== userId) });
  const mark = (userId: string) => {
    if (!has(userId)) people.set({ marked: [...people.get().marked, userId] });
  };
  return { has, clear, mark, subscribe: people.subscribe };
}

const dismissals = marksOfPeople();
export const {
  mark: markWhatsNewEducationDismissedLocally,
  has: hasWhatsNewEducationDismissedLocally,
  clear: clearWhatsNewEducationDismissedLocally,
} = dismissals;

export const useWhatsNewEducationDismissedLocally = (userId: string | undefined): boolean =>
  useSyncExternalStore(dismissals.subscribe, () => Boolean(userId) && dismissals.has(userId ?? ''));

export const {
  mark: markWhatsNewButtonSessionRecordedThisLaunch,
  has: hasRecordedWhatsNewButtonSessionThisLaunch,
  clear: clearWhatsNewButtonSessionRecordedThisLaunch,
} = marksOfPeople();
