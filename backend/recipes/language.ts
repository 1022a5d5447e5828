import { type AppLanguageCode, isAppLanguageCode } from '#/i18n/languages';

/** Letters that give a language away, the more particular ones first. */
const SCRIPTS: [code: AppLanguageCode, letters: RegExp][] = [
  ['ja', /[\u3040-\u30ff]/g],
  ['ko', /[\uac00-\ud7af]/g],
  ['ch', /[\u4e00-\u9fff]/g],
  ['he', /[\u0590-\u05ff]/g],
  ['ar', /[\u0600-\u06ff]/g],
  ['hi', /[\u0900-\u097f]/g],
  ['ru', /[\u0400-\u04ff]/g],
];

/** Small words that nearly every recipe of the language has. */
const WORDS: [code: AppLanguageCode, words: string][] = [
  ['en', 'the and with until of in to for add minutes'],
  ['de', 'und mit der die das den bis im zum dazu minuten'],
  ['fr', 'et avec les des une dans pendant jusqu du le minutes'],
  ['es', 'con los las una hasta durante el la y en minutos'],
  ['it', 'con gli il per fino una di della e nel minuti'],
  ['pt', 'com os uma até e o em do da por minutos'],
  ['nl', 'en met het een de tot in voor van minuten'],
  ['sv', 'och med till i en ett på det tills minuter'],
  ['da', 'og med til i en et på det indtil minutter'],
  ['no', 'og med til i en et på det til minutter ikke'],
  ['pl', 'i z na do oraz przez w aż się minut'],
  ['ro', 'și cu în la pe până o de minute'],
  ['tr', 've ile bir için kadar daha dakika'],
  ['id', 'dan dengan hingga yang ke aduk menit'],
  ['ms', 'dan dengan sehingga yang ke kacau minit'],
  ['fil', 'ang ng sa at mga hanggang ilagay minuto'],
];

/** Other names for languages that the app knows under a code of its own. */
const NAMES: Record<string, AppLanguageCode> = {
  zh: 'ch',
  nb: 'no',
  nn: 'no',
  tl: 'fil',
  iw: 'he',
};

/** The language of a recipe in the app's codes: as its page says, else as its words show. */
export const languageOf = (text: string, given?: string): AppLanguageCode =>
  namedLanguage(given) ?? shownLanguage(text) ?? 'en';

/** Undefined for a language that the app doesn't have. */
export function namedLanguage(given?: string): AppLanguageCode | undefined {
  const code = given?.toLowerCase().split(/[-_]/)[0] ?? '';
  const named = Object.hasOwn(NAMES, code) ? NAMES[code] : code;
  return isAppLanguageCode(named) ? named : undefined;
}

/** A few pages tell; broken ones can hold megabytes. */
const ENOUGH = 20_000;

/** Undefined where nothing in the text points to one of the app's languages. */
export function shownLanguage(whole: string): AppLanguageCode | undefined {
  const text = whole.slice(0, ENOUGH);
  const letters = text.match(/\p{L}/gu)?.length ?? 0;
  for (const [script, pattern] of SCRIPTS) {
    if ((text.match(pattern)?.length ?? 0) < letters / 5 || letters === 0) continue;
    return script === 'ar' && /[پچژگ]/.test(text) ? 'fa' : script;
  }
  const words = text.toLowerCase().match(/\p{L}+/gu) ?? [];
  const scores = WORDS.map(([language, common]) => {
    const known = new Set(common.split(' '));
    return { language, score: words.filter((word) => known.has(word)).length };
  });
  const best = scores.reduce((best, next) => (next.score > best.score ? next : best));
  return best.score > 0 ? best.language : undefined;
}
