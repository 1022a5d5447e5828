export type Level = 'error' | 'warn' | 'info' | 'debug';

/** What a developer sees of the log. In unit tests it is a mock: ask it what was logged. */
export function showLog(level: Level, message: string, details: Record<string, unknown>): void {
  if (__DEV__ && level !== 'debug') console[level === 'error' ? 'warn' : level](message, details);
}
