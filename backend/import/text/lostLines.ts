import { withHeadingsApart } from './headings';

const INLINE_HEADING =
  /\s(?=(?:Ingredients|Directions|Instructions|Method|Steps|Zutaten|Zubereitung):)/gi;
/** Its pictures can be read in one way only: with two, a row of them takes twice as long with each more. */
const NAME_IN_FRONT =
  /^(\P{L}*\p{L}[^\n]{7,60}?)\s*[\p{Extended_Pictographic}\p{RI}][\p{Extended_Pictographic}\p{RI}\p{EMod}\p{Join_C}\p{VS}]*\s*(?=[^\n]{30})/u;

/** "FETA PASTA 🍝 My kids love it. Ingredients: … Method: …" in lines, as far as its own words show them. */
export const brokenAtHeadings = (text: string) =>
  text
    .replace(NAME_IN_FRONT, '$1\n')
    .replace(INLINE_HEADING, (space, at: number, whole: string) =>
      // "Dry ingredients:" is one title; "Garlic noodles 🍜 Ingredients: …" has lost its line breaks.
      /^\s\p{Lu}\S+ \S/u.test(whole.slice(at, at + 20)) ? '\n' : space,
    )
    .split(/[\r\n]+/)
    .flatMap(withHeadingsApart);

/** A picture, a bullet, a number or a hashtag; and what follows a heading. */
const BEGINNING =
  / (?=(?:[\p{Extended_Pictographic}•▪◦・★①-⑳【][^\p{L}\d]{0,8}|\d\ufe0f?\u20e3 ?|[-–—] |\d{1,2}[.)] ?(?=\p{L}))[\p{L}\d¼-¾]|#\p{L})|(?<=\p{L}{3}[:：]|】) /gu;
/** "200g feta 350g rigatoni", but not "bake for 20 min" */
const AMOUNT =
  /(?<=[\p{L})]) (?=[\d¼-¾][\d.,/¼-¾–-]*\s?(?!(?:min|sec|sek|hour|hr|st|h|c|f|x|мин)\b|[°º%]|דק)\p{L})/giu;
/** "김치 150g 밥 2공기" */
const BEHIND_AMOUNT = /(?<=\d\s?\p{L}{1,4}) (?=\p{L})/gu;

/** A caption that came in one line, with a new one where its parts usually begin. */
export function withLines(text: string): string {
  return withHeadingsApart(text)
    .flatMap((part) => part.replace(BEGINNING, '\n').split('\n'))
    .map((line) => {
      const end = /[\u3040-\u9fff\uac00-\ud7af]/.test(line) ? BEHIND_AMOUNT : AMOUNT;
      return [...line.matchAll(end)].length > 1 ? line.replace(end, '\n') : line;
    })
    .join('\n');
}
