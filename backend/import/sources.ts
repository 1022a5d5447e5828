import { isUtf8 } from 'node:buffer';
import type { BackendSettings, Files } from '../types';
import { isRecipe, type RecipeDraft } from './draft';
import { ImportFailure } from './failure';
import { FetchError, type Fetched, fetchPublic, isSample } from './fetchPublic';
import { checkAnswer, checkLink, failureOf, platformOf } from './links';
import { readRecipePage } from './page';
import { readPhoto } from './reader';
import { readRecipeText } from './recipeText';
import { readPost } from './web/post';

const DAY_MS = 86_400_000;

/** The recipe that a link leads to; fails with the reason why there is none. */
export async function readLink(
  link: string,
  settings: BackendSettings,
  signal?: AbortSignal,
): Promise<RecipeDraft> {
  const platform = platformOf(link, settings);
  checkLink(link, platform);
  const url = new URL(link);
  // One sample keeps people waiting, to see what the app does then.
  const endless = isSample(url, settings) && url.pathname === '/samples/stays-in-processing';
  let page: Fetched;
  try {
    page = await fetchPublic(link, { settings, signal, limits: endless ? { timeMs: DAY_MS } : {} });
  } catch (error) {
    throw error instanceof FetchError ? failureOf(error, platform) : error;
  }
  checkAnswer(page, platform);
  const html = decode(page);
  const isPost = platform !== 'web';
  const draft = readRecipePage(html, page.url) ?? (isPost ? readPost(html, page.url) : undefined);
  if (draft) return draft;
  const isPrivate =
    isPost && /\bthis (?:account|post|video|content|profile) is private\b/i.test(html);
  throw new ImportFailure(isPrivate ? 'PRIVATE_CONTENT' : 'EMPTY_RECIPE_CONTENT', 'extract');
}

export function readText(text: string): RecipeDraft {
  const draft = readRecipeText(text);
  if (!isRecipe(draft)) throw new ImportFailure('EMPTY_RECIPE_CONTENT', 'extract');
  return draft;
}

/** Several photos are the pages of one recipe. */
export async function readPhotos(paths: string[], files: Files): Promise<RecipeDraft> {
  const pages: string[] = [];
  for (const path of paths) {
    const photo = files.read(path);
    if (!photo) throw new ImportFailure('IMAGE_STORAGE_MISSING', 'fetch');
    pages.push(await readPhoto(photo.bytes).catch(() => ''));
  }
  return readText(pages.join('\n'));
}

function decode({ bytes, contentType }: Fetched): string {
  // Pages that have moved to UTF-8 often still name the encoding that they had before.
  if (isUtf8(bytes)) return bytes.toString('utf8');
  const named = /charset=["']?([\w-]+)/i;
  const charset = named.exec(contentType) ?? named.exec(bytes.toString('latin1', 0, 8192));
  try {
    return new TextDecoder(charset?.[1] ?? 'utf-8').decode(bytes);
  } catch {
    return bytes.toString('utf8');
  }
}
