import { isOwnLink } from '#/core/appLinks';
import { getBuildProfile } from '#/core/environment';
import { extractUrlFromText } from '#/features/import';

/** The web link that the text is or holds. The app's own lead into the app, and to no recipe page. */
export function parseClipboardUrl(text: string): string | null {
  const link = extractUrlFromText(text);
  return link && !isOwnLink(getBuildProfile(), link) ? new URL(link).href : null;
}
