import { type AccessibilityActionInfo, Platform } from 'react-native';

/**
 * What the system itself lets a screen reader do. Android wants to be told of it; an iPhone would offer it
 * once more, by its English name.
 */
export const systemActions = (...names: string[]): AccessibilityActionInfo[] | undefined =>
  Platform.OS === 'ios' ? undefined : names.map((name) => ({ name }));
