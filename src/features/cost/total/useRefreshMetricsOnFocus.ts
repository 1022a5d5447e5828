import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useMetrics } from '#/features/accounts';

/** What was saved on another screen shows when one comes back. */
export function useRefreshMetricsOnFocus(): void {
  const { refreshMetrics } = useMetrics();
  const isFocused = useIsFocused();
  const refresh = useEffectEvent(refreshMetrics);
  useEffect(() => {
    if (isFocused) void refresh();
  }, [isFocused]);
}
