import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Where the phone keeps nothing free at its lower edge, the main action still stands clear of it. */
const LEAST_SPACE_BELOW = 16;

export function usePageInsets() {
  const { top, bottom } = useSafeAreaInsets();
  return { paddingTop: top, paddingBottom: Math.max(bottom, LEAST_SPACE_BELOW) };
}
