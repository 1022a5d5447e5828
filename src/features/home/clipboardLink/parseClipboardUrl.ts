/** The web link that the text is or holds. */
export function parseClipboardUrl(text: string): string | null {
  const trimmed = text.trim();
  const whole = toWebAddress(trimmed);
  if (whole) return whole;
  const [link = ''] = /\bhttps?:\/\/\S+/i.exec(trimmed) ?? [];
  // The end of the sentence around the link is no part of it.
  return toWebAddress(link.replace(/[!),.:;>?\]]+$/, ''));
}

function toWebAddress(text: string): string | null {
  try {
    const { protocol, href } = new URL(text);
    return /^https?:$/.test(protocol) ? href : null;
  } catch {
    return null;
  }
}
