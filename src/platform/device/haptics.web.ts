import type { HapticKind } from './haptics.types';

/** Browsers on a desk have nothing that could shake. */
export function triggerHaptic(_kind: HapticKind = 'medium'): void {}
