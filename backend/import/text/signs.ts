import { withoutCruft } from '../cruft';

/** Letters that posts use as bold ones: "𝗜𝗻𝗴𝗿𝗲𝗱𝗶𝗲𝗻𝘁𝘀". */
const STYLED = /[\u{1d400}-\u{1d7ff}]+/gu;

/** The text in the letters that everybody types. */
export const withPlainLetters = (text: string) =>
  text.replace(STYLED, (letters) => letters.normalize('NFKC')).normalize();

const EMOJI = /(?![\d#*])\p{RGI_Emoji}|\p{Extended_Pictographic}\ufe0f?/gv;

/** The line without hashtags, links, markup, pictures in words and what is no part of a recipe. */
export const plainLine = (line: string) =>
  line
    .replace(/\[([^\][]*)\]\(http[^)]*\)/g, '$1')
    .replace(/\*\*|__|\[[ x]?\]/g, '')
    // "*Sauce:*", as messages set it in bold
    .replace(/(?<![\p{L}\p{N}*])\*(?=\S)([^*]{0,99}[^*\s])\*(?![\p{L}\p{N}*])/gu, '$1')
    .replace(/https?:\/\/\S+/g, '')
    .replace(/(?:^|\s)#[\p{L}\p{N}_]+/gu, '')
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
