/** They end an address: in one, a browser writes these signs in another way. */
const BORDER =
  /["“”„«»<>`…，。、；：！？،؛؟।「」『』【】《》\u200b\u200e\u200f\u202a-\u202e\u2066-\u2069]|\*\*/;
/** An address closes only brackets that it has opened. */
const LINK = /\bhttps?:\/+(?!\/)(?:[^\s()（）[\]]|\([^\s()]*\)|（[^\s（）]*）|\[[^\s[\]]*\])+/i;

/** The web address that a text is, or the first one within it. */
export function extractUrlFromText(text: string): string | null {
  const whole = text.trim();
  const part = whole.split(BORDER).find((each) => LINK.test(each)) ?? '';
  const isAlone = part === whole && /^https?:\S+$/i.test(whole);
  // Behind an address among words, a full stop is the sentence's.
  const link = isAlone ? whole : LINK.exec(part)?.[0].replace(/[.,;:!?'‘’›*]+$/, '');
  return link && URL.canParse(link) ? link : null;
}
