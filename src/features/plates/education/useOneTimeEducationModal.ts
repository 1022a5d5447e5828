import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Options = {
  /** The screen wants the education now. */
  isEnabled: boolean;
  /** It was seen before. */
  isHidden: boolean;
  arePreferencesLoading: boolean;
  isFocused: boolean;
  showDelayMs?: number;
  onShow?: () => void;
  /** Stores that it was seen, whichever way it was closed. */
  onPersist: () => void;
};

/** Shows an education once, a moment after the screen that it is about. */
export function useOneTimeEducationModal({
  isEnabled,
  isHidden,
  arePreferencesLoading,
  isFocused,
  showDelayMs = 500,
  onShow,
  onPersist,
}: Options) {
  const [isVisible, setIsVisible] = useState(false);
  // Storing may fail, so this screen remembers by itself too.
  const wasShown = useRef(false);
  const isDue = isFocused && !arePreferencesLoading && !isHidden && isEnabled;

  const show = useEffectEvent(() => {
    setIsVisible(true);
    wasShown.current = true;
    onShow?.();
  });

  useEffect(() => {
    if (!isDue || wasShown.current) return;
    const timer = setTimeout(show, showDelayMs);
    return () => clearTimeout(timer);
  }, [isDue, showDelayMs]);

  function handleCta(action?: () => void) {
    setIsVisible(false);
    action?.();
    onPersist();
  }

  return { isVisible, dismiss: () => handleCta(), handleCta };
}
