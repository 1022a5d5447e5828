import { withoutSenders } from '#/core/copiedMessages';
import { INVISIBLE } from '#/core/listSigns';
import { withoutCruft } from './cruft';

/**
 * Posts have no bold letters, and take what looks like them: "𝗕𝗼𝗹𝗱", "𝓇ℯ𝒸𝒾𝓅ℯ", "Ⓢⓐⓤⓒⓔ", "Ｓａｕｃｅ". What else `NFKC`
 * would change has a meaning here, as "½" and "①".
 */
const STYLED = /[\u{1d400}-\u{1d7ff}ℊ-ℕℙ-ℝℤℨℬℭℯ-ℱℳℴⒶ-ⓩ０-９Ａ-Ｚａ-ｚ]+/gu;
/** "🅂🄰🅄🄲🄴"; a single one is a picture. */
const SQUARED = /[\u{1f130}-\u{1f149}\u{1f150}-\u{1f169}\u{1f170}-\u{1f189}]{2,}/gu;
const SMALL_CAPITALS = 'ᴀʙᴄᴅᴇꜰɢʜɪᴊᴋʟᴍɴᴏᴘǫʀꜱᴛᴜᴠᴡxʏᴢ';
const SMALL_CAPITAL = new RegExp(`[${SMALL_CAPITALS}]`, 'g');

const plainLetters = (letters: string) =>
  letters
    .replace(/⁄/g, '/')
    .replace(SQUARED, (squares) =>
      [...squares]
        .map((square) => String.fromCharCode(65 + (((square.codePointAt(0) ?? 0) - 0x1f130) % 32)))
        .join(''),
    )
    .replace(SMALL_CAPITAL, (letter) => String.fromCharCode(97 + SMALL_CAPITALS.indexOf(letter)))
    .replace(STYLED, (styled) => styled.normalize('NFKC'));

/** "❶", "➀" and "➊" count as "①" does. */
const COUNTERS = /[❶-❿➀-➓]/g;
const plainCounter = (sign: string) => {
  const place = (sign.codePointAt(0) ?? 0) - 0x2776;
  return String.fromCharCode(0x2460 + (place % 10));
};

/** The text in the letters that everybody types. */
export const withPlainLetters = (text: string) =>
  plainLetters(withoutSenders(text.replace(INVISIBLE, '').replace(COUNTERS, plainCounter)))
    // Posts keep lines apart with signs that look like nothing.
    .replace(/[\u2800\u3164]/g, ' ')
    // "Minute® Rice" would have a picture in it.
    .replace(/[®™]/g, '')
    .replace(/[\u2028\u2029\u0085]/g, '\n')
    .normalize()
    .trim();

const EMOJI = /(?:(?![\d#*])\p{RGI_Emoji}|\p{Extended_Pictographic})\ufe0f?/gv;

/** The line without hashtags, links, markup, pictures in words and what is no part of a recipe. */
export const plainLine = (line: string) =>
  line
    .replace(/\[([^\][]*)\]\(http[^)]*\)/g, '$1')
    .replace(/\*\*|__|\[[ x]?\]/g, '')
    // "*Sauce:*", as messages set it in bold
    .replace(/(?<![\p{L}\p{N}*])\*(?=\S)([^*]{0,99}[^*\s])\*(?![\p{L}\p{N}*])/gu, '$1')
    .replace(/https?:\/\/\S+/g, '')
    .replace(/(?:^|\s)#(?!\d+\b)[\p{L}\p{N}_]+/gu, '')
    .replace(/(\d)\ufe0f?\u20e3/g, '$1. ')
    // A finger that points down says what a colon does.
    .replace(/(?<=\p{L})\s*(?:[👇⬇⤵][\ufe0f\p{Emoji_Modifier}]?\s*)+$/u, ':')
    // Posts end their sentences with pictures.
    .split(EMOJI)
    .map((part) => (/\p{L}/u.test(part) ? withoutCruft(part.trim()) : part))
    .join(' ')
    .replace(/ (?=[:,.!])(?!\.\d)/g, '')
    .replace(/\s+/g, ' ')
    .trim();
