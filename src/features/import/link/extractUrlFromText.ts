/** They end an address: in one, a browser writes these signs in another way. */
const BORDER =
  /["“”„«»<>`…，。、；：！？،؛؟।「」『』【】《》\u200b\u200e\u200f\u202a-\u202e\u2066-\u2069]|\*\*/;
/** An address closes only brackets that it has opened. */
const AMONG_WORDS = /\bhttps?:\/(?:[^\s()[\]]|\([^\s()]*\)|\[[^\s[\]]*\])+/i;

const hasLink = (text: string) => /\bhttps?:\/+[^\s/]/i.test(text);

/** The web address that a text is, or the first one within it. */
export function extractUrlFromText(text: string): string | null {
  const line = text.split('\n').find(hasLink)?.trim() ?? '';
  const part = line.split(BORDER).find(hasLink) ?? '';
  const isAlone = part === line && /^https?:\S+$/i.test(line);
  // Behind an address among words, a full stop is the sentence's.
  const link = isAlone ? line : AMONG_WORDS.exec(part)?.[0].replace(/[.,;:!?'’*]+$/, '');
  return link && URL.canParse(link) ? link : null;
}
