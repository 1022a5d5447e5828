import { useEffect, useEffectEvent } from 'react';

const SEARCH_DELAY = 300;

/** Reports the text once typing has paused, and the empty text once after appearing. */
export function useSearchDelay(text: string, onSearch: (text: string) => void) {
  const search = useEffectEvent(onSearch);

  useEffect(() => {
    const timer = setTimeout(() => search(text), SEARCH_DELAY);
    return () => clearTimeout(timer);
  }, [text]);
}
