import type { ScrollView } from 'react-native';

/** Scrolls a view as soon as that is possible. Gives the way to call it off. */
export function whenShown(_view: ScrollView | null | undefined, scroll: () => void): () => void {
  scroll();
  return () => {};
}
