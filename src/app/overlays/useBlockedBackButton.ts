import { useEffect } from 'react';

import { onBackButton } from '#/platform/backButton';

/** Keeps the screen below from going back while a window without a way out covers it. */
export function useBlockedBackButton(isBlocked: boolean): void {
  useEffect(() => (isBlocked ? onBackButton(() => true) : undefined), [isBlocked]);
}
