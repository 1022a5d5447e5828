import { inOurDigits } from '#/core/measurement/numberWords';
import { findTimes } from '#/core/measurement/times/findTimes';
import { isFood } from '../../recipes/ingredients/aisles';
import { wordCount } from '../../recipes/words';

const HEAT = String.raw`\d{2,3} ?(?:[°º℃] ?[CF]?|F|grad\p{L}*|graus|gradi|derece\p{L}*|градус\p{L}*|darjah|derajat|度|도|מעלות|درجة|درجه|डिग्री)(?!\p{L})`;
/** "Bake 350 for an hour": a round figure without a unit. */
const BARE_HEAT = String.raw`(?<!\d)[1-4]\d[05](?!\d| ?(?:g|gr|ml|г|мл|克|그램)(?!\p{L}))`;
/** How fast a machine stirs, and a gas oven's marks */
const LEVEL = String.raw`(?:speed|gas(?: mark)?|stufe|vit(?:esse)?|vel(?:ocidad|ocità|ocidade)?|obr(?:oty)?|snelheid|hastighet)\.? ?\d[\d.,–-]*`;
/** "1차 발효" is the first rise. */
const SETTINGS = new RegExp(`${HEAT}|${BARE_HEAT}|${LEVEL}|\\d차`, 'giu');

/** "Hev i 1 time", "200 °C 20 Min.", "腌2小时": all its figures say how long, how hot or how fast. */
export function tellsHowLong(line: string): boolean {
  // "1 cup rice (soaked for 30 min)" remains an ingredient, and "1 ч. л." is a teaspoon.
  const plain = inOurDigits(line.slice(0, 250)).replace(/[(（][^)）]*[)）]/g, ' ');
  if (/[\d¼-¾⅐-⅞] ?ч\.? ?л/i.test(plain)) return false;
  const [first, ...more] = findTimes(plain, plain);
  if (!first) return false;
  const rest = [first, ...more]
    .reduceRight((text, { start, end }) => `${text.slice(0, start)} ${text.slice(end)}`, plain)
    .replace(SETTINGS, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  // "2 minute noodles"
  const isName = first.start === 0 && wordCount(rest) < 3 && isFood(rest);
  return !/[\d¼-¾⅐-⅞]/.test(rest) && !isName;
}
