import type { AppLanguageCode } from '#/i18n/languages';
import { MORE_NUMBER_WORDS, NUMBER_WORDS } from '../numberWords';

/** What a word says in a time. */
export type Meaning = {
  kind:
    | 'number'
    /** "minutes", "hour": a number counts them. `value` is in seconds. */
    | 'unit'
    /** "час": a unit that is one hour without a number, if more follows. */
    | 'hour'
    /** "an hour", "half-hour": a time also without a number. */
    | 'time'
    /** The "m" of "1h 5m", which else is a metre. */
    | 'm'
    /** "and a half" */
    | 'further'
    /** "few", "several" */
    | 'few'
    /** "8 more minutes", "of an" */
    | 'filler'
    | 'and'
    /** "to", "or" */
    | 'to'
    | '-'
    | ','
    | '.'
    /** In "2、3分" from two to three minutes. */
    | '、'
    | 'between'
    /** "2 heures moins le quart" */
    | 'less'
    /** A sign, or a word that no time goes over: "gas mark 4 for 20 minutes". */
    | 'break'
    | 'other';
  value: number;
  /** Written with a dot that ends no sentence: "1 Std. 15 Min." */
  isShort?: boolean;
};

/**
 * hours | minutes | seconds | "and" | "to" of a range | "between" | "and a half".
 * A dot marks what is written with one. Malay has no seconds here: its word for them says hours in Turkish.
 */
const WORDS: Record<Exclude<AppLanguageCode, 'en-GB'>, string> = {
  en: 'hour, hours, hr., hrs., h.|minute, minutes, min., mins.|second, seconds, sec, secs, s|and, &|to, or|between|and a half, and half',
  de: 'Stunde, Stunden, Std., h., Stunde u., Stunden u., Std. u.|Minute, Minuten, Min.|Sekunde, Sekunden, Sek|und|bis, oder|zwischen|und eine halbe',
  fr: 'heure, heures, h.|minute, minutes, min., mn.|seconde, secondes, sec, s|et|à, a, ou|entre|et demie, et demi',
  es: 'hora, horas, h., hs.|minuto, minutos, min.|segundo, segundos, seg|y|a, o|entre|y media',
  it: 'ora, ore, h|minuto, minuti, min.|secondo, secondi, sec|e, ed|a, o|tra, fra|e mezza, e mezzo',
  pt: 'hora, horas, h.|minuto, minutos, min.|segundo, segundos, seg|e|a, ou|entre|e meia, e meio',
  nl: 'uur, uren, uurtje, u.|minuut, minuten, minuutje, minuutjes, min.|seconde, seconden, sec|en|tot, of, à|tussen|en een half, en een halve',
  sv: 'timme, timmar, tim., h.|minut, minuter, min.|sekund, sekunder, sek|och|till, eller|mellan|och en halv',
  da: 'time, timer|minut, minutter, min.|sekund, sekunder, sek|og|til, eller|mellem|og en halv, og et halvt',
  no: 'time, timer|minutt, minutter, min.|sekund, sekunder, sek|og|til, eller|mellom|og en halv',
  pl: 'godzina, godzinę, godziny, godzin, godzinach, godz.|minuta, minutę, minuty, minut, minutach, min.|sekunda, sekundę, sekundy, sekund, sek|i|do, lub|między|i pół',
  ro: 'oră, ora, ore|minut, minute, min.|secundă, secunda, secunde, sec|și, şi, si|la, până la, sau|între|și jumătate, si jumatate',
  ru: 'час, часа, часов, ч.|минута, минуту, минуты, минут, мин.|секунда, секунду, секунды, секунд, сек|и|до, или|между|с половиной',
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
kvart, kvarter, kwadrans, kwadranse, sfert de oră, четверть часа, çeyrek saat, ربع ساعة, רבע שעה`,
  1200: 'third of an hour, thirds of an hour',
  1800: `half-hour, demi-heure, mezz'ora, halfuur, halfuurtje, halvtimme, halvtime, полчаса, 半小时, 半小時`,
  2700: 'Dreiviertelstunde, driekwartier',
};
/** Here the number is in the word, or before it one that alone says something else: "a", "o", "en". */
const COUNTED: Record<string, string> = {
  900: 'en kvart, et kvarter',
  1800: 'to kvarter',
  60: `a minute, another minute, a full minute, a further minute, en minut, ett minutt, et minut, et minutt`,
  120: 'to minutter, دقيقتين, دقيقتان',
  3600: `an hour, another hour, a full hour, a further hour, o oră, o ora, en time, en timme
un'ora, un'oretta, sejam`,
  7200: 'to timer, ساعتين, ساعتان, שעתיים',
};
/** Without a number these are one hour, if more follows: "godzinę i 15 minut". */
const LONE_HOURS = 'godzinę, час, ساعة, ساعه, שעה';

const PARTS_MORE: Record<string, string> = {
  '1/4': `and a quarter, y cuarto, et quart, et un quart, e un quarto, e quarto, e um quarto, și un sfert
وربع, و ربع, ורבע`,
  '3/4': 'and three quarters, y tres cuartos, et trois quarts, e tre quarti, e três quartos',
};
const FUZZY: Record<string, string> = {
  2: 'couple, couple of, a couple, a couple of',
  3: 'few',
  5: 'several',
};
const FILLERS = 'more, additional, extra, further, full, an, of an, bonnes, de';
/** Before a number these change it, in ways that nobody here knows. */
const UNSURE = "साढ़े, पौने, सवा, isa't";
const LESS = 'moins, menos, meno, minus, weniger, إلا, الا';
/** What may stand between a time and a number that has nothing to do with it: "gas mark 4 for 20 minutes". */
const BREAKS = `
x, for, au, dans, bei, im, then, about, für, etwa, dann, noch, in, ca, circa, cirka, pendant
environ, durante, por, unos, per, voor, ongeveer, przez, na, ok, około, timp, pentru, на
около, için, selama, sekitar, ng, nang, तक, لمدة, مدت, במשך, למשך`;
/** "Well", "half", a third, how done meat, stiff cream or polished rice is, "dough", and "one or two". */
const NO_TIMES = `十分, 半分, 分の, 分之, 分熟, 分立, 分目, 分通, 分ど, 分づ, 分搗, 分咲, 分が, 分粥, 分满, 分滿, 分饱, 分飽, 分糖, 分量
분의, 분도, 분량, 반죽, 一两, 一兩`;

const phrasesOf = (words = '') =>
  words
    .toLowerCase()
    .split(/[,\n]/)
    .map((phrase) => phrase.trim())
    .filter(Boolean);
const column = (place: number) =>
  Object.values(WORDS)
    .map((row) => row.split('|')[place])
    .join();

const MEANINGS = new Map<string, Meaning>();
function add(kind: Meaning['kind'], phrases: string, value = 0) {
  for (const phrase of phrasesOf(phrases)) {
    const isShort = phrase.endsWith('.');
    MEANINGS.set(isShort ? phrase.slice(0, -1) : phrase, { kind, value, isShort });
  }
}
function addTable(kind: Meaning['kind'], table: Record<string, string>) {
  for (const [number, phrases] of Object.entries(table)) {
    const parts = number.split(' ').map((part) => part.split('/').map(Number));
    add(
      kind,
      phrases,
      parts.reduce((sum, [over = 0, under = 1]) => sum + over / under, 0),
    );
  }
}

// Where languages share a word, the later meaning holds.
add('break', BREAKS);
addTable('number', NUMBER_WORDS);
addTable('number', MORE_NUMBER_WORDS);
add('and', column(3));
add('to', column(4));
add('between', column(5));
add('further', column(6), 1 / 2);
addTable('further', PARTS_MORE);
add('unit', column(0), 3600);
add('unit', column(1), 60);
add('unit', column(2), 1);
add('hour', LONE_HOURS, 3600);
addTable('time', PARTS_OF_HOUR);
addTable('time', COUNTED);
addTable('few', FUZZY);
add('filler', FILLERS);
add('number', UNSURE, Number.NaN);
add('less', LESS);
add('m', 'm', 60);
add('other', NO_TIMES);
for (const dash of '-–—−~〜') MEANINGS.set(dash, { kind: '-', value: 0 });
for (const kind of [',', '.', '、'] as const) MEANINGS.set(kind, { kind, value: 0 });

export const meaningOf = (phrase: string) => MEANINGS.get(phrase);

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
