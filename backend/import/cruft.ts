/** What pages and posts put between the lines of a recipe. */
const CRUFT = [
  /^(?:advertisement|sponsored|ad$|scroll to continue|continue reading|read more|see more|\.\.\.more)\b.{0,20}$/i,
  /^(?:jump to (?:recipe|video)|cook mode|prevent your screen|leave a (?:review|comment)|view comments)\b.{0,40}$/i,
  // Only the bare request: "Save this liquid for the sauce" is a step.
  /^(?:save|share|pin|print|rate)(?: (?:this|the|it))?(?: (?:recipe|post|video|reel|one))?(?: (?:for later|on \w+|via \w+))?[.!]*$/i,
  /^(?:(?:[\d½/.]+x\s*){2,}|us(?: customary)?\W*metric|metric\W*us(?: customary)?)$/i,
  /\b(?:subscribe|newsletter|sign up|follow (?:me|us|@)|tag (?:me|us|@)|link in (?:my )?bio|affiliate|promo code|discount code|use code|shop (?:the|my|our)|buy (?:it )?(?:here|now)|free e-?book|my (?:new )?cookbook|download (?:the|our) app)\b/i,
  /\b(?:did you make this|save this (?:post|recipe|video|for later)|double.?tap|comment ["“']?\w+["”']? (?:below|for|and)|let me know in the comments|dm me)\b/i,
  /^(?:https?:\/\/|www\.)\S+$/i,
  /^(?:[#@][\p{L}\p{N}_.]+[\s,]*)+$/u,
  /^[\p{P}\p{S}\s]*$/u,
];

/** Whether a line is not part of a recipe. */
export const isCruft = (line: string) => CRUFT.some((pattern) => pattern.test(line));

/** The text without the sentences that are not part of a recipe. */
export const withoutCruft = (text: string) =>
  text
    .split(/(?<=[^\s\d][.!?])\s+/)
    .filter((sentence) => !isCruft(sentence))
    .join(' ');

const EMOJI = /(?![\d#*])\p{RGI_Emoji}|\p{Extended_Pictographic}\ufe0f?/gv;

/** The line without hashtags, links, markup, pictures in words and what is no part of a recipe. */
export const plainLine = (line: string) =>
  line
    .replace(/\[([^\][]*)\]\(http[^)]*\)/g, '$1')
    .replace(/\*\*|__|\[[ x]?\]/g, '')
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
