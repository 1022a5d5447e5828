import type { ReceivedShare } from '#/platform/device/shareReceiver';

import { extractUrlFromText } from '../link/extractUrlFromText';

/** What an import can take from a share; the key is the link, the text or the first picture. */
export type SharedContent =
  { type: 'Image'; key: string; paths: string[] } | { type: 'Url' | 'Text'; key: string };

/** Shorter texts are no recipes. */
const SHORTEST_TEXT = 20;

export function readSharedContent(share: ReceivedShare): SharedContent | null {
  const { type, files, text } = share;
  const paths = files?.map(({ path }) => path) ?? [];
  if (type === 'media' && paths[0]) return { type: 'Image', key: paths[0], paths };
  const url = extractUrlFromText(text ?? '');
  if (url) return { type: 'Url', key: url };
  return text && text.length >= SHORTEST_TEXT ? { type: 'Text', key: text } : null;
}
