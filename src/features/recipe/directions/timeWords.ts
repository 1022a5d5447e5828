import { MORE_NUMBER_WORDS, NUMBER_WORDS } from '#/core/measurement/numberWords';
import type { AppLanguageCode } from '#/i18n/languages';

/**
 * hours | minutes | seconds | "and" | "to" of a range | "between" | "and a half".
 * Malay has no seconds here: its word for them says hours in Turkish.
 */
const WORDS: Record<Exclude<AppLanguageCode, 'en-GB'>, string> = {
  en: 'hour, hours, hr, hrs, h|minute, minutes, min, mins|second, seconds, sec, secs, s|and, &|to, or|between|and a half, and half',
  de: 'Stunde, Stunden, Std, h|Minute, Minuten, Min|Sekunde, Sekunden, Sek|und|bis, oder|zwischen|und eine halbe',
  fr: 'heure, heures, h|minute, minutes, min, mn|seconde, secondes, sec, s|et|à, a, ou|entre|et demie, et demi',
  es: 'hora, horas, h, hs|minuto, minutos, min|segundo, segundos, seg|y|a, o|entre|y media',
  it: 'ora, ore, h|minuto, minuti, min|secondo, secondi, sec|e, ed|a, o|tra, fra|e mezza, e mezzo',
  pt: 'hora, horas, h|minuto, minutos, min|segundo, segundos, seg|e|a, ou|entre|e meia, e meio',
  nl: 'uur, uren, uurtje, u|minuut, minuten, minuutje, minuutjes, min|seconde, seconden, sec|en|tot, of, à|tussen|en een half, en een halve',
  sv: 'timme, timmar, tim, h|minut, minuter, min|sekund, sekunder, sek|och|till, eller|mellan|och en halv',
  da: 'time, timer|minut, minutter, min|sekund, sekunder, sek|og|til, eller|mellem|og en halv, og et halvt',
  no: 'time, timer|minutt, minutter, min|sekund, sekunder, sek|og|til, eller|mellom|og en halv',
  pl: 'godzina, godzinę, godziny, godzin, godzinach, godz|minuta, minutę, minuty, minut, minutach, min|sekunda, sekundę, sekundy, sekund, sek|i|do, lub|między|i pół',
  ro: 'oră, ora, ore|minut, minute, min|secundă, secunda, secunde, sec|și, şi, si|la, până la, sau|între|și jumătate, si jumatate',
  ru: 'час, часа, часов, ч|минута, минуту, минуты, минут, мин|секунда, секунду, секунды, секунд, сек|и|до, или|между|с половиной',
  tr: 'saat, saatlik|dakika, dakikalık, dk|saniye, sn|ve|ila, ile, veya||buçuk',
  id: 'jam|menit, mnt|detik|dan|sampai, hingga, atau|antara|setengah',
  ms: 'jam|minit||dan|hingga, ke, atau|antara|setengah',
  fil: 'oras|minuto|segundo|at|hanggang, o|sa pagitan ng|at kalahati, at kalahating',
  hi: 'घंटा, घंटे, घण्टा, घण्टे|मिनट|सेकंड, सेकेंड|और|से, या||',
  ar: 'ساعة, ساعات, ساعه|دقيقة, دقائق, دقيقه|ثانية, ثواني, ثوان|و|إلى, الى, أو|بين|ونصف, و نصف',
  fa: 'ساعت|دقیقه|ثانیه|و|تا, یا, الی|بین|و نیم',
  he: 'שעה, שעות|דקה, דקות, דק׳|שנייה, שניות, שניה|ו, ו-|עד, או|בין|וחצי',
  ja: '時間|分間, 分|秒間, 秒|と|から, 〜, ～||半',
  ch: '个小时, 個小時, 小时, 小時, 个钟头|分钟, 分鐘, 分|秒钟, 秒鐘, 秒|零, 又|到, 至, 或||个半, 個半, 半',
  ko: '시간|분간, 분|초간, 초||에서, 내지||반',
};

/** Parts of an hour with a word of their own. */
const PARTS_OF_HOUR: Record<string, string> = {
  900: `quarter of an hour, quarters of an hour, quarter hour, Viertelstunde, quart d'heure, quarts d'heure, cuarto de hora
cuartos de hora, quarto d'ora, quarti d'ora, quarto de hora, quartos de hora, kwartier, kwartiertje
kvart, kvarter, kwadrans, sfert de oră, четверть часа, çeyrek saat, ربع ساعة, רבע שעה`,
  1200: 'third of an hour, thirds of an hour',
  1800: `half-hour, demi-heure, mezz'ora, halfuur, halfuurtje, halvtimme, halvtime, полчаса, 半小时, 半小時`,
  2700: 'Dreiviertelstunde, driekwartier',
};
/** Here the number is in the word, or before it one that alone says something else: "a", "o", "en". */
const COUNTED: Record<string, string> = {
  60: `a minute, another minute, a full minute, a further minute, en minut, ett minutt, et minut, et minutt`,
  120: 'to minutter, دقيقتين, دقيقتان',
  3600: `an hour, another hour, a full hour, a further hour, o oră, o ora, en time, en timme
un'ora, un'oretta, sejam`,
  7200: 'to timer, ساعتين, ساعتان, שעתיים',
};
/** Without a number these are one hour, if more follows: "godzinę i 15 minut". */
const LONE_HOURS = 'godzinę, час, ساعة, ساعه, שעה';

const PARTS_MORE: Record<string, string> = {
  '1/4':
    'and a quarter, y cuarto, et quart, et un quart, e un quarto, e quarto, e um quarto, وربع, ורבע',
  '3/4': 'and three quarters, y tres cuartos, et trois quarts, e tre quarti, e três quartos',
};
const FUZZY: Record<string, string> = {
  2: 'couple, couple of, a couple, a couple of',
  3: 'few',
  5: 'several',
};
const FILLERS = 'more, additional, extra, further, full, an, of an, bonnes, de';

/**
 * What a word is in a time. A kind is one letter, so that a pattern can look over a row of words:
 * - `h` `m` `s` a unit, `g` a lone hour, `i` the "m" of "1h 5m", `l` a part of an hour, `u` "an hour"
 * - `n` a number, `N` one from a hundred on, `d` a half or less; in words also `o` one, `v` to nine, `t` tens, `c` a hundred
 * - `p` "and a half", `f` "few", `e` "more"
 * - `&` "and", `>` "to", `-` a hyphen, `b` "between", and a comma or dot inside a time
 */
export type TimeWord = { kind: string; value: number };

const said = (phrase: string) => phrase.trim().toLowerCase().replace(/\s+/g, ' ');
const phrasesOf = (words = '') => words.split(/[,\n]/).map(said).filter(Boolean);
const words = (phrases: string[], kind: string, value = 0) =>
  phrases.map((phrase): [string, TimeWord] => [phrase, { kind, value }]);
const column = (place: number) =>
  Object.values(WORDS).flatMap((row) => phrasesOf(row.split('|')[place]));
const table = (rows: Record<string, string>, kindOf: (value: number) => string) =>
  Object.entries(rows).flatMap(([number, phrases]) => {
    const value = number.split(' ').reduce((sum, part) => sum + readFraction(part), 0);
    return words(phrasesOf(phrases), kindOf(value), value);
  });

function readFraction(text: string): number {
  const [numerator = 0, denominator = 1] = text.split('/').map(Number);
  return numerator / denominator;
}

function numberKind(value: number): string {
  if (value === 1 / 2) return 'd';
  if (value === 1) return 'o';
  if (value === 100) return 'c';
  if (value < 10 && value % 1 === 0) return 'v';
  return value % 10 === 0 ? 't' : 'n';
}

const TIME_WORDS = new Map<string, TimeWord>([
  ...table(NUMBER_WORDS, numberKind),
  ...table(MORE_NUMBER_WORDS, numberKind),
  ...words(column(3), '&'),
  ...words(column(4), '>'),
  ...words(column(5), 'b'),
  ...words(column(6), 'p', 1 / 2),
  ...table(PARTS_MORE, () => 'p'),
  ...words(column(0), 'h', 3600),
  ...words(column(1), 'm', 60),
  ...words(column(2), 's', 1),
  ...words(phrasesOf(LONE_HOURS), 'g', 3600),
  ...table(PARTS_OF_HOUR, () => 'l'),
  ...table(COUNTED, () => 'u'),
  ...table(FUZZY, () => 'f'),
  ...words(phrasesOf(FILLERS), 'e'),
  ...words(['m'], 'i', 60),
  ...words(['-', '~', '〜', '、'], '-'),
]);

export const timeWord = (phrase: string) => TIME_WORDS.get(said(phrase));

/** Scripts that put no spaces between their words. */
const UNSPACED = '\\u3040-\\u9fff\\uac00-\\ud7af';
const isPhrase = (word: string) => new RegExp(`[^\\p{L}\\p{M}]|[${UNSPACED}]`, 'u').test(word);
const anyPhrase = (isUnspaced: boolean) =>
  [...TIME_WORDS.keys()]
    .filter((word) => isPhrase(word) && new RegExp(`[${UNSPACED}]`).test(word) === isUnspaced)
    .sort((a, b) => b.length - a.length)
    .join('|')
    .replace(/ /g, '\\s{1,3}');
/** A word, or a phrase that a time may have. */
export const WORD = String.raw`(?:${anyPhrase(false)})(?![\p{L}\p{M}])|${anyPhrase(true)}|(?:(?![${UNSPACED}])[\p{L}\p{M}])+`;

const MALAY =
  /(?<!\p{L})(?:selama|dan|se?hingga|menit|minit|dengan|atau|dalam|api|sekitar|selepas|setelah|lagi|\p{L}{3,20}kan)(?!\p{L})/iu;
/** Words for hours that say something else in another language, and the steps in which they are hours. */
const HOURS_IN: Record<string, RegExp> = {
  time: /[æøå]|(?<!\p{L})(?:og|ca|minst|mindst|en|halv\p{L}{0,5}|i (?:\d+|to))(?!\p{L})/iu,
  jam: MALAY,
  saat: new RegExp(`^(?!.*${MALAY.source})`, 'isu'),
};
/** Whether a word says in this step what it says in times, and "2 jam" aren't jars. */
export const isMeant = (word: string, step: string) =>
  HOURS_IN[word.replace(/^.* /, '').replace(/^timer$/, 'time')]?.test(step) ?? true;
