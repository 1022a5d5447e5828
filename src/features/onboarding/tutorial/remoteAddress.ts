import type { ImportTutorialStep } from './importTutorials';

/** Pictures of the app's own need no fetching ahead. */
export function remoteAddress(source: ImportTutorialStep['imageSource'] | undefined) {
  if (typeof source === 'string') return source;
  return typeof source === 'object' ? source.uri : undefined;
}
