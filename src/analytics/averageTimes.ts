import { getItem, setItem } from '#/platform/device/keyValue';

export type TimeStats = {
  averageTimeSeconds: number;
  count: number;
  lastUpdated: number;
  lastSyncedAverage: number;
};

const NOTHING_YET: TimeStats = {
  averageTimeSeconds: 0,
  count: 0,
  lastUpdated: 0,
  lastSyncedAverage: 0,
};

export const sessionStatsKey = (userId: string) => `SESSION_STATS_${userId}`;
export const screenStatsKey = (userId: string, screen: string) =>
  `SCREEN_STATS_${userId}_${screen}`;

export async function readTimeStats(key: string): Promise<TimeStats> {
  return { ...NOTHING_YET, ...JSON.parse((await getItem(key)) ?? '{}') };
}

/** The mean is rounded each time and carried on as rounded. */
export async function addDuration(key: string, durationMs: number, mayReport: boolean) {
  const { averageTimeSeconds, count, lastSyncedAverage } = await readTimeStats(key);
  const newCount = count + 1;
  const newAverage = Math.round((averageTimeSeconds * count + durationMs / 1000) / newCount);
  const reportReason = mayReport && reasonToReport(newCount, newAverage, lastSyncedAverage);
  const stats: TimeStats = {
    averageTimeSeconds: newAverage,
    count: newCount,
    lastUpdated: Date.now(),
    lastSyncedAverage: reportReason ? newAverage : lastSyncedAverage,
  };
  await setItem(key, JSON.stringify(stats));
  return { stats, reportReason };
}

function reasonToReport(count: number, average: number, lastReported: number) {
  if (count === 1) return 'first_session';
  if (count % 5 === 0) return 'nth_session';
  const change = lastReported ? Math.abs(average - lastReported) / lastReported : 1;
  return change >= 0.2 && 'significant_change';
}
