import type { ReceivedShare } from '#/platform/device/shareReceiver';

/** What an import can take from a share; the key is the link, the text or the first picture. */
export type SharedContent =
  { type: 'Image'; key: string; paths: string[] } | { type: 'Url' | 'Text'; key: string };

/** Shorter texts are no recipes. */
const SHORTEST_TEXT = 20;

export function readSharedContent(share: ReceivedShare): SharedContent | null {
  const { type, files, webUrl, text } = share;
  const paths = files?.map(({ path }) => path) ?? [];
  if (type === 'media' && paths[0]) return { type: 'Image', key: paths[0], paths };
  const url = webUrl || extractUrlFromText(text);
  if (url) return { type: 'Url', key: url };
  return text && text.length >= SHORTEST_TEXT ? { type: 'Text', key: text } : null;
}

/** The first web address, without the punctuation of the sentence around it. */
export function extractUrlFromText(text: string | null | undefined): string | null {
  const [url] = /\bhttps?:\/\/\S+/i.exec(text ?? '') ?? [];
  return url?.replace(/[.,;:!?)>\]]+$/, '') ?? null;
}
