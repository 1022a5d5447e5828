import { isUtf8 } from 'node:buffer';
import type { Fetched } from './fetchPublic';
import { readRecipePage } from './page';
import { type Scan, textOfPhotos } from './photo/textOfPhotos';
import { readRecipeText } from './recipeText';
import { type Post, readPost } from './web/post';

/** What is read in a thread of its own: a page may hold megabytes of anything. */
export type Source = { text: string } | { scans: Scan[] } | { page: Fetched; isPost: boolean };
export type Found = Post;

export function read(source: Source): Found {
  if ('text' in source) return { draft: readRecipeText(source.text) };
  if ('scans' in source) return { draft: readRecipeText(textOfPhotos(source.scans)) };
  const { page, isPost } = source;
  const html = decode(page);
  const post = isPost ? readPost(html, page.url) : {};
  // A post that says what it says has no recipe elsewhere on its page.
  if (post.draft || post.code) return post;
  return { ...post, draft: readRecipePage(html, page.url) };
}

function decode({ bytes, contentType }: Fetched): string {
  // Pages that have moved to UTF-8 often still name the encoding that they had before.
  if (isUtf8(bytes)) return Buffer.from(bytes).toString('utf8');
  const named = /charset=["']?([\w-]+)/i;
  const start = Buffer.from(bytes.subarray(0, 8192)).toString('latin1');
  const charset = named.exec(contentType) ?? named.exec(start);
  try {
    return new TextDecoder(charset?.[1] ?? 'utf-8').decode(bytes);
  } catch {
    return Buffer.from(bytes).toString('utf8');
  }
}
