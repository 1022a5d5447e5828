const NAME = '[^:\\n]{1,40}';
/** "12.03.25, 10:32", "3/12/25, 10:32 AM", in any digits */
const DATE_AND_TIME = String.raw`\p{Nd}{1,4}([./-])\p{Nd}{1,2}(?:\1\p{Nd}{2,4})?[,،]? \p{Nd}{1,2}[:.]\p{Nd}{2}(?:[:.]\p{Nd}{2})?[^\p{Nd}:\n]{0,8}`;
/** "[10:32, 12/3/2025]", in any order and in any digits. */
const STAMP = String.raw`\[(?:[^\p{Nd}\]\n]{0,12}\p{Nd}{1,4}(?!\p{Nd})){4,6}[^\p{Nd}\]\n]{0,8}\]`;
const TIME = String.raw`\[[^\d\]\n]{0,8}\d\d?:\d\d[^\d\]\n]{0,8}\]`;

/** What the messengers put in front of a message when several are copied at once. */
const SENDER = new RegExp(
  [
    `${STAMP} ${NAME}: `,
    `${DATE_AND_TIME} - ${NAME}: `,
    // Without a date, "[10:32]" may also be a place in a video.
    String.raw`\[[^\d\]\n]{0,12}\d\d?:\d\d(?::\d\d)?\s[AP]M\] ${NAME}: `,
    // "[Anna] [10:32] milk"
    String.raw`\[[^\]\n]{1,40}\] ${TIME} `,
    // "Anna, [12.03.2025 10:32]", and below it what she wrote.
    `${NAME}, ${STAMP}$`,
  ]
    .map((form) => `^${form}`)
    .join('|'),
  'gmu',
);

/** What a copied chat says in place of a photo, and behind a message that was changed, in any language. */
const REMARK = / ?<[^<>\n]+>$/gmu;

export function withoutSenders(text: string): string {
  const messages = text.replace(SENDER, '');
  return messages === text ? text : messages.replace(REMARK, '');
}
