import { findTimes } from '#/core/measurement/times/findTimes';
import { anyOf } from '../words';

const DIGITS = '〇一二三四五六七八九';
const DIGIT = '[一二两兩三四五六七八九]';
/** "半", "三分之一", "一百五十", "二十", "两三", "一到两" */
const NUMBER = `半|${DIGIT}分之${DIGIT}|${DIGIT}百(?:${DIGIT}十${DIGIT}?)?|${DIGIT}?十${DIGIT}?|${DIGIT}(?:[、到至]?${DIGIT})?`;

/** What cooks count in. "三文鱼", "五香粉" and "一点" have none, and a "九节虾" is a prawn. */
const CHINESE = anyOf(`
克, 公克, 千克, 公斤, 斤, 两, 兩, 毫升, 升, 杯, 碗, 勺, 匙, 汤勺, 湯勺, 茶勺, 汤匙, 湯匙, 茶匙
个, 個, 只, 隻, 根, 颗, 顆, 粒, 片, 瓣, 块, 塊, 条, 條, 头, 頭, 棵, 株, 把, 撮, 束, 枝, 支, 段, 张, 張, 枚, 朵
盒, 包, 袋, 瓶, 罐, 听, 份`);
const JAPANESE = anyOf(
  '個, 本, 枚, 片, 玉, 丁, 束, 袋, 缶, 株, 杯, 合, 切れ, かけ, つまみ, パック',
);
const KOREAN = anyOf(`
큰술, 작은술, 스푼, 큰스푼, 작은스푼, 티스푼, 밥스푼, 숟갈, 숟가락, 밥숟가락, 국자, 컵, 종이컵, 공기, 그릇, 잔
개, 알, 쪽, 톨, 대, 장, 모, 줌, 꼬집, 봉, 봉지, 팩, 캔, 병, 통, 마리, 뿌리, 줄기, 포기, 토막, 조각, 송이, 단, 근`);

/** They join what is counted: "豆腐1丁と卵1個". */
const JOINS = '和或加与と';
const MEASURE = new RegExp(`^(?:[大小]?${CHINESE}|${JAPANESE}|${KOREAN})(?=$|[${JOINS}])`, 'u');
/** Whether one counts in what begins a text: the bottle of "啤酒 330ml（1 瓶）". */
export const beginsWithCountWord = (text: string) => MEASURE.test(text);

/** The small numbers by which these languages count things. */
const NATIVE: Record<string, string> = {
  半: '1/2',
  ひと: '1',
  ふた: '2',
  반: '1/2',
  한: '1',
  두: '2',
  세: '3',
  네: '4',
  다섯: '5',
  여섯: '6',
  일곱: '7',
  여덟: '8',
  열: '10',
  한두: '1-2',
  두세: '2-3',
  서너: '3-4',
};

const START = String.raw`(?<=^|[\s，,;；：:（(${JOINS}]|(?<!${DIGIT})、)`;
const END = String.raw`(?=$|[\s，、,;；。（(）)+/*${JOINS}])`;
/** "三杯鸡酱 1包" has its amount behind: what begins it is a name. */
const NO_AMOUNT_BEHIND = String.raw`(?![^\s，、,;；（(]*\s约?(?:${NUMBER}|[\d./]+) ?(?:[大小]?${CHINESE}|k?g|ml)${END})`;
const NO_COUNT_YET = `(?<![第同另上几百十到至\\d/.]|每\\p{L}{0,3}|${DIGIT}、?)`;
const KOREAN_END = '(?=(?:정도|씩|쯤|분)?(?:와|과|이?랑|하고)?(?!\\p{L}))';

/** A number, what it counts and perhaps a half on top: "一斤半", "1컵 반". */
const COUNTS: Record<string, RegExp[]> = {
  // No space parts them from the food, so one of their ends has to be seen.
  ch: [
    new RegExp(
      `${START}(${NUMBER}|\\d+)([大小整]?${CHINESE})(?:(半)${END}|(?![半到至]))${NO_AMOUNT_BEHIND}`,
      'gu',
    ),
    new RegExp(
      `${NO_COUNT_YET}(${NUMBER}|\\d+)([大小整]?${CHINESE})(半)?(?:${END}|(?=左右|[切打去洗拍剁剥泡]))`,
      'gu',
    ),
    // No food is named after a spoon: "生抽两勺醋一勺".
    new RegExp(`${NO_COUNT_YET}(${NUMBER})([大小汤湯茶]?[勺匙])()(?!半)`, 'gu'),
  ],
  ja: [
    // "大さじ一杯", "小さじ半分"
    new RegExp(
      `(?<=さじ|カップ) ?(${NUMBER}|\\d+(?=杯?と?半))()杯?(?:と?(半))?分?(?=${END})`,
      'gu',
    ),
    new RegExp(`${START}(${NUMBER}|ひと|ふた|\\d+)(${JAPANESE})(半)?(?=分?${END})`, 'gu'),
  ],
  ko: [
    // "네모" is a square, "반쪽" the half of a whole, and "열대" the tropics.
    new RegExp(
      `(?<![\\p{L}\\d/.])(?!네모|세모|반 ?쪽|반장|열대)([한두세네열반]|다섯|여섯|일곱|여덟|한두|두세|서너|\\d+) ?(${KOREAN})( ?반)?${KOREAN_END}`,
      'gu',
    ),
    // "물한컵"
    new RegExp(
      `(?<=\\p{L})([한두세네반])(큰술|작은술|스푼|숟갈|숟가락|컵)( ?반)?${KOREAN_END}`,
      'gu',
    ),
  ],
};
/** One that stands between other words, where nobody knows what else it says: "鸡蛋两个面粉三勺". */
const UNSEEN: Record<string, RegExp> = {
  ch: new RegExp(`(?<=\\p{L})${NO_COUNT_YET}(?:${NUMBER})[大小]?${CHINESE}(?=\\p{L})`, 'u'),
  ja: new RegExp(`(?<=\\p{L})(?:${NUMBER})${JAPANESE}(?=\\p{L})`, 'u'),
};

/**
 * "一勺生抽", "鸡蛋两个" and "물 두스푼" as lines with figures have them; as it was where one would be left,
 * which wouldn't grow with the others.
 */
export function withCountsInFigures(line: string, language: string): string {
  const inFigures = (COUNTS[language] ?? []).reduce(
    (text, pattern) =>
      text.replace(pattern, (written, word: string, measure: string, half: string, at: number) => {
        const number = /^\d/.test(word) ? half && word : (NATIVE[word] ?? figureOf(word));
        if (!number || (half && !/^\d+$/.test(number))) return written;
        if (findTimes(text.slice(at, at + 10)).some(({ start }) => start === 0)) return written;
        return half ? `${number} 1/2${measure}` : number + measure;
      }),
    line,
  );
  return UNSEEN[language]?.test(inFigures) ? line : inFigures;
}

/** Nothing for "五三": nobody counts down. */
function figureOf(written: string): string | undefined {
  const word = written.replace(/[、到至]/, '');
  const digitOf = (sign = '') => DIGITS.indexOf(sign.replace(/[两兩]/, '二'));
  const [below = '', above] = word.split('分之');
  if (above) return `${digitOf(above)}/${digitOf(below)}`;
  const [, hundreds, tens, ones] = /^(?:(.)百)?(?:(.?)十)?(.?)$/.exec(word) ?? [];
  if (ones === undefined) {
    const [from = 0, to = 0] = [...word].map(digitOf);
    return from < to ? `${from}-${to}` : undefined;
  }
  const ten = tens === '' ? 1 : digitOf(tens);
  return String(digitOf(hundreds) * 100 + ten * 10 + digitOf(ones));
}
