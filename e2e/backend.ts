import { type Backend, startBackend } from '../backend/main';

/** One local back end for all journeys, on free ports and in memory. */
export default async function startForJourneys() {
  const backend = await startBackend({
    ports: { firestore: 0, auth: 0, storage: 0, functions: 0, console: 0 },
    importDelayMs: 1500,
  });
  process.env.TAVO_CONSOLE_URL = backend.urls.console;
  return () => closeSound(backend);
}

/** The app hides many a failure, so that a query which the hosted store refuses may go unnoticed. */
export async function closeSound({ close, missingIndexes }: Backend) {
  await close();
  if (missingIndexes.size) throw new Error([...missingIndexes].join('\n'));
}
