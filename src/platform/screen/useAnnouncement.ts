import { useEffect } from 'react';

import { announce } from './announce';

/** For a text that comes up by itself: it is said when it appears and when it changes. */
export function useAnnouncement(text: string | false | null | undefined): void {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
