import { join } from 'node:path';
import { isRecipe, type RecipeDraft } from '../recipes/draft';
import type { BackendSettings, Files } from '../types';
import { ImportFailure } from './failure';
import { FetchError, type Fetched, fetchPublic, isSample } from './fetchPublic';
import {
  checkAnswer,
  checkLink,
  embeddedAddress,
  failureOf,
  isPost,
  type Platform,
  platformOf,
} from './links';
import { joinPages } from './photoLines';
import { readPhoto } from './reader';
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

/** The recipe that a link leads to; fails with the reason why there is none. */
export async function readLink(
  link: string,
  settings: BackendSettings,
  signal?: AbortSignal,
): Promise<RecipeDraft> {
  const platform = platformOf(link, settings);
  checkLink(link, platform);
  const page = { settings, signal };
  const embedded = { ...page, instead: embeddedAddress };
  const readEither = (first: PageOptions, second: PageOptions) =>
    readPage(link, platform, first).catch((error) => {
      if (error instanceof ImportFailure) return readPage(link, platform, second);
      throw error;
    });
  // Its own page alone keeps the lines of a caption apart, but doesn't answer everybody.
  if (platform === 'tiktok') return readEither({ ...page, limits: { timeMs: 8000 } }, embedded);
  // This one may cut a long caption short.
  if (platform === 'instagram') return readEither(embedded, page);
  return readPage(link, platform, page);
}

type PageOptions = Parameters<typeof fetchPublic>[1] & { settings: BackendSettings };

async function readPage(
  link: string,
  platform: Platform,
  options: PageOptions,
): Promise<RecipeDraft> {
  const { settings, signal } = options;
  const url = new URL(link);
  // One sample keeps people waiting, to see what the app does then.
  const endless = isSample(url, settings) && url.pathname === '/samples/stays-in-processing';
  let page: Fetched;
  try {
    page = await fetchPublic(link, endless ? { ...options, limits: { timeMs: DAY_MS } } : options);
  } catch (error) {
    throw error instanceof FetchError ? failureOf(error, platform) : error;
  }
  checkAnswer(page, platform);
  const patience = { limitMs: settings.importLimitMs, signal };
  const { draft, code, leadsTo } = await read({ page, isPost: isPost(link, platform) }, patience);
  // A pin may lead to a post; nothing leads on from there.
  if (platform === 'pinterest' && leadsTo && platformOf(leadsTo, settings) !== 'pinterest') {
    return readLink(leadsTo, settings, signal).catch((error) => {
      if (draft && error instanceof ImportFailure) return draft;
      throw error;
    });
  }
  if (draft) return draft;
  throw new ImportFailure(code ?? 'EMPTY_RECIPE_CONTENT', 'extract');
}

export async function readText(text: string, patience: Patience): Promise<RecipeDraft> {
  const { draft } = await read({ text }, patience);
  if (!draft || !isRecipe(draft)) throw new ImportFailure('EMPTY_RECIPE_CONTENT', 'extract');
  return draft;
}

/** Several photos are the pages of one recipe. */
export async function readPhotos(
  paths: string[],
  files: Files,
  patience: Patience,
): Promise<RecipeDraft> {
  const pages: string[] = [];
  for (const path of paths) {
    const photo = files.read(path);
    if (!photo) throw new ImportFailure('IMAGE_STORAGE_MISSING', 'fetch');
    pages.push(await readPhoto(photo.bytes, patience).catch(() => ''));
  }
  return readText(joinPages(pages), patience);
}
