import { setTimeout as delay } from 'node:timers/promises';
import { isSample } from '../import/fetchPublic';
import { ApiError, type BackendSettings } from '../types';

/** Long enough to see what the app shows meanwhile, and well within its patience. */
const SLOW_MS = 12_000;

/** Two sample links show how the app takes a slow answer and a broken back end. */
export async function rehearse(link: string, settings: BackendSettings): Promise<void> {
  const url = new URL(link);
  if (!isSample(url, settings)) return;
  if (url.pathname === '/samples/slow-answer') await delay(SLOW_MS);
  if (url.pathname === '/samples/broken-back-end') {
    throw new ApiError(500, 'The back end plays broken for this link.');
  }
}
