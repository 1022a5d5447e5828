/** What pages and posts put between the lines of a recipe. */
const CRUFT = [
  /^(?:advertisement|sponsored|ad|scroll to continue|continue reading|read more|see more|\.\.\.more)\b.{0,20}$/i,
  /^(?:jump to (?:recipe|video)|print(?: recipe)?|pin(?: recipe| it)?|rate(?: this)? recipe|cook mode|prevent your screen|leave a (?:review|comment)|view comments)\b.{0,40}$/i,
  /^(?:save|share)(?: (?:this|recipe|it|on|via|for later)\b.{0,40})?[.!]?$/i,
  /\b(?:subscribe|newsletter|sign up|follow (?:me|us|@)|tag (?:me|us|@)|link in (?:my )?bio|affiliate|promo code|discount code|use code|shop (?:the|my|our)|buy (?:it )?(?:here|now)|free e-?book|my (?:new )?cookbook|download (?:the|our) app)\b/i,
  /\b(?:did you make this|save this (?:post|recipe|video|for later)|double.?tap|comment ["“']?\w+["”']? (?:below|for|and)|let me know in the comments|dm me)\b/i,
  /^(?:https?:\/\/|www\.)\S+$/i,
  /^(?:[#@][\p{L}\p{N}_.]+[\s,]*)+$/u,
  /^[\p{P}\p{S}\s]*$/u,
];

/** Whether a line is not part of a recipe. Short lines with a number may be amounts and stay. */
export const isCruft = (line: string) => CRUFT.some((pattern) => pattern.test(line));

/** The text without the sentences that are not part of a recipe. */
export const withoutCruft = (text: string) =>
  text
    .split(/(?<=[^\s\d][.!?])\s+/)
    .filter((sentence) => !isCruft(sentence))
    .join(' ');

/** The line without hashtags, links and pictures in words. */
export const plainLine = (line: string) =>
  line
    .replace(/https?:\/\/\S+/g, '')
    .replace(/(?:^|\s)#[\p{L}\p{N}_]+/gu, '')
    .replace(/(\d)\ufe0f?\u20e3/g, '$1. ')
    .replace(/(?![\d#*])\p{RGI_Emoji}|\p{Extended_Pictographic}/gv, '')
    .replace(/\s+/g, ' ')
    .trim();
