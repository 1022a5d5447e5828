import { join } from 'node:path';
import {
  errorCodeToImportOutcomeBucket,
  isUserFaultImportOutcomeBucket,
} from '#/core/recipes/importOutcomes';
import { isRecipe, type RecipeDraft } from '../recipes/draft';
import type { BackendSettings, Files } from '../types';
import { ImportFailure } from './failure';
import { FetchError, type Fetched, fetchPublic, isSample } from './fetchPublic';
import {
  checkAnswer,
  checkLink,
  failureOf,
  type Platform,
  placesFor,
  platformOf,
  targetOf,
} from './links';
import { scanPhoto } from './photo/reader';
import type { Scan } from './photo/textOfPhotos';
import type { Found, Source } from './reading';
import { createWorkers, GivenUp, type Patience } from './threads';

const DAY_MS = 86_400_000;

const readings = createWorkers<Source, Found>(join(__dirname, 'readingThread.cjs'));
export const closeReadings = readings.close;

async function read(source: Source, patience: Patience): Promise<Found> {
  try {
    return await readings.ask(source, patience);
  } catch (error) {
    throw error instanceof GivenUp ? new ImportFailure('IMPORT_TIMEOUT', 'extract') : error;
  }
}

/** For all requests that one link needs, together. */
const LINK_MS = 20_000;
/** A place that doesn't answer leaves time for the next. */
const PLACE_MS = 8000;

/** A short link may lead to a pin, that to a post; others lead in circles. */
const MOST_PAGES = 4;

type Errand = { settings: BackendSettings; signal?: AbortSignal; leftMs: number; pages: number };

/** The recipe that a link leads to; fails with the reason why there is none. */
export const readLink = (link: string, settings: BackendSettings, signal?: AbortSignal) =>
  follow(link, { settings, signal, leftMs: LINK_MS, pages: 0 });

async function follow(shared: string, errand: Errand): Promise<RecipeDraft> {
  const link = targetOf(shared);
  const platform = platformOf(link, errand.settings);
  checkLink(link, platform);
  const places = placesFor(platform);
  let failure: ImportFailure | undefined;
  for (const [i, instead] of places.entries()) {
    const isLast = i === places.length - 1;
    const unknown = places.length > 1 ? 'NO_PROVIDER_DATA' : 'EMPTY_RECIPE_CONTENT';
    try {
      const page = await fetchPage(link, platform, errand, instead, isLast ? LINK_MS : PLACE_MS);
      return await readPage(page, platform, errand, unknown);
    } catch (error) {
      // Where the post could be read, no other place knows more.
      if (!(error instanceof ImportFailure) || error.code === 'EMPTY_RECIPE_CONTENT') throw error;
      if (!failure || !isExplained(failure)) failure = error;
    }
  }
  throw failure;
}

/** Whether it tells something of the post, and not only that a place didn't answer. */
const isExplained = ({ code }: ImportFailure) =>
  isUserFaultImportOutcomeBucket(errorCodeToImportOutcomeBucket(code));

async function fetchPage(
  link: string,
  platform: Platform,
  errand: Errand,
  instead: (url: URL) => string | undefined,
  mostMs: number,
): Promise<Fetched> {
  const { settings, signal, leftMs } = errand;
  const url = new URL(link);
  // One sample keeps people waiting, to see what the app does then.
  const endless = isSample(url, settings) && url.pathname === '/samples/stays-in-processing';
  const timeMs = endless ? DAY_MS : Math.min(leftMs, mostMs);
  const start = performance.now();
  try {
    const page = await fetchPublic(link, { settings, signal, instead, limits: { timeMs } });
    checkAnswer(page, platform);
    return page;
  } catch (error) {
    throw error instanceof FetchError ? failureOf(error, platform) : error;
  } finally {
    errand.leftMs = Math.max(0, leftMs - Math.ceil(performance.now() - start));
  }
}

async function readPage(
  page: Fetched,
  platform: Platform,
  errand: Errand,
  unknown: string,
): Promise<RecipeDraft> {
  const { settings, signal } = errand;
  const mayLead = ++errand.pages < MOST_PAGES;
  if (mayLead && platform === 'web' && platformOf(page.url, settings) !== 'web')
    return follow(page.url, errand);
  const patience = { limitMs: settings.importLimitMs, signal };
  const { draft, code, leadsTo } = await read({ page, isPost: platform !== 'web' }, patience);
  if (mayLead && platform === 'pinterest' && leadsTo) {
    try {
      return await follow(leadsTo, errand);
    } catch (error) {
      if (!(error instanceof ImportFailure)) throw error;
      // What the page has lost or hides, its pin may tell. A profile or a story, nobody has shared.
      if (!draft && error.stage !== 'link') throw error;
    }
  }
  if (draft) return { ...draft, page: page.url };
  throw new ImportFailure(code ?? unknown, 'extract');
}

export const readText = (text: string, patience: Patience) => readAsRecipe({ text }, patience);

async function readAsRecipe(source: Source, patience: Patience): Promise<RecipeDraft> {
  const { draft } = await read(source, patience);
  if (!draft || !isRecipe(draft)) throw new ImportFailure('EMPTY_RECIPE_CONTENT', 'extract');
  return draft;
}

/** Several photos are the pages of one recipe. */
export async function readPhotos(
  paths: string[],
  files: Files,
  patience: Patience,
): Promise<RecipeDraft> {
  const scans: Scan[] = [];
  for (const path of paths) {
    const photo = files.read(path);
    if (!photo) throw new ImportFailure('IMAGE_STORAGE_MISSING', 'fetch');
    const scan = await scanPhoto(photo.bytes, patience).catch((error) => {
      // A recipe without one of its pages would pass for whole.
      if (error instanceof GivenUp) throw new ImportFailure('IMPORT_PROCESSING_FAILED', 'extract');
      return [];
    });
    scans.push(scan);
  }
  return readAsRecipe({ scans }, patience);
}
