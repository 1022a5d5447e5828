import { createContext, useContext } from 'react';

import type { UserMetrics } from './userMetrics';

export interface Metrics {
  /** False also as long as the back end can't be asked. */
  isMetricsLoaded: boolean;
  userLifetimeSavingsUsd: number;
  recipeCostUseCount: number;
  /** Asks the back end again, after something that it counts. Never fails. */
  refreshMetrics: () => Promise<UserMetrics | null>;
}

export const MetricsContext = createContext<Metrics | null>(null);

export function useMetrics(): Metrics {
  const metrics = useContext(MetricsContext);
  if (!metrics) throw new Error('useMetricsContext must be used within a MetricsProvider');
  return metrics;
}
