export { MetricsProvider } from './metrics/MetricsProvider';
export { useMetrics } from './metrics/useMetrics';
export type { UserMetrics } from './metrics/userMetrics';
