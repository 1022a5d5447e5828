import { useState } from 'react';

/**
 * Leaves out of a live list whom the person has just removed, until the list says so itself. Whoever
 * comes back later shows again.
 */
export function useHiddenPeople<Person extends { uid: string }>(people: readonly Person[]) {
  const [hidden, setHidden] = useState<readonly string[]>([]);
  const pending = hidden.filter((id) => people.some(({ uid }) => uid === id));
  if (pending.length < hidden.length) setHidden(pending);

  return {
    shown: people.filter(({ uid }) => !hidden.includes(uid)),
    hide: (uid: string) => setHidden((ids) => [...ids, uid]),
    unhide: (uid: string) => setHidden((ids) => ids.filter((id) => id !== uid)),
  };
}
