import { extractUrlFromText } from '../share/sharedContent';

/** The link that a text is, or the first one within it. */
export function findWebLink(text: string): string | null {
  const trimmed = text.trim();
  const link = /^https?:\S+$/i.test(trimmed) ? trimmed : extractUrlFromText(trimmed);
  return link && URL.canParse(link) ? link : null;
}
