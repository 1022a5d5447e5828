import { createContext, useContext } from 'react';

import type { UserMetrics } from './userMetrics';

export interface Metrics {
  /** A read for this person has ended, well or not. */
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
