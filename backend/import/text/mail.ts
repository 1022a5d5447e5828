import { anyOf, fold, wordCount, wordsPattern } from '../../recipes/words';
import { isOrder } from './orders';

const SUBJECT = new RegExp(
  `^${anyOf(`
subject, betreff, objet, asunto, assunto, oggetto, onderwerp, ämne, emne, temat, subiect, konu, тема, subjek, perihal, paksa, נושא, الموضوع, موضوع, विषय, 件名, 主题, 主旨, 제목`)} ?[:：] ?`,
  'u',
);
/** "Re: Fwd:" */
const ANSWER =
  /^(?:(?:re|fwd?|aw|wg|tr|rv|enc|res|sv|vs|vb|odp|pd|ynt|ilt|отв|回复|转发|答复)[:：] ?)+/iu;
/** "Von: Anna <anna@…>", "Date: 12 March 2025", "To: Meg" */
const ADDRESSED = /^\p{L}[\p{L}\p{M} -]{0,14}[:：] ?\S/u;
/** "Mehl: 1000 g" is no date. */
const WHO_OR_WHEN = /@|(?<!\d)20\d\d(?!\d).*\d:\d\d/;

/** What a mail program puts over a message that is copied or sent on; its subject names the dish. */
export function withoutMailHead(lines: string[]): string[] {
  const at = lines.slice(0, 7).findIndex((line) => SUBJECT.test(fold(line)));
  if (at < 0 || !lines.slice(0, at).every((line) => ADDRESSED.test(line))) return lines;
  const below = lines.slice(at + 1);
  const end = below.findIndex((line) => !(ADDRESSED.test(line) && WHO_OR_WHEN.test(line)));
  const subject = (lines[at] ?? '').replace(/^[^:：]*[:：] ?/, '').replace(ANSWER, '');
  return [subject, ...below.slice(Math.max(0, end))].filter(Boolean);
}

/** No step has these words; "Knus mormor" could crush her, and "целую луковицу" is a whole onion. */
const FAREWELL = wordsPattern(`
all the best, best wishes, best regards, kind regards, warm regards, regards, grüße, grüßen, gruß, bis bald, bisous, cordialement, à bientôt, bien à vous, amitiés, un abrazo, saludos, um abraço, abraços, cumprimentos, un abbraccio, saluti
groet, groeten, groetjes, liefs, hälsningar, hälsning, hilsen, hilsener, pozdrawiam, pozdrowienia, cu respect, sevgiler, saygılarımla, с уважением, salam hangat, salam sayang, nagmamahal, בברכה, مع تحياتي, تحياتي, با احترام, सादर, 敬具, 此致, 祝好`);
/** "Gutes Gelingen und viele Grüße": below it stand a name, an address and a telephone. */
export const saysFarewell = (line: string) =>
  wordCount(line) < 7 && !/[\d:]/.test(line) && FAREWELL.test(fold(line)) && !isOrder(line);
