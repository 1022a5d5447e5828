import { isFood } from './aisles';
import { PART } from './simplify';

/** Words that say how something was treated and need a noun behind them. */
const ADJECTIVE =
  /^(?:\w+(?:less|ed|ly|-in|-on)|fresh|dry|dried|ripe|raw|large|small|medium|thick|lean)$/i;
/** Between a unit and what it measures. */
const OF = /^(?:(?:of|from) (?:the |an? )?|de (?:la |l['’])?|d['’] ?|d[iuo] |des? |van |av |af )/i;
const PARTS = new RegExp(`^${PART}$`, 'i');
const PURPOSE =
  /[\s,]+((?:or )?(?:to (?:taste|serve|garnish|finish|decorate|coat)|for (?:the )?\w+ing\b|for (?:the )?(?:garnish|pan|table|tin|water)\b|as needed|optional|plus (?:more|extra)|divided\b|q\.? ?b\.?$|al gusto|a gosto|nach (?:Geschmack|Belieben)|naar smaak|do smaku|по вкусу|secukupnya).*)$/i;

const NO_LIST =
  /[^\p{L}\p{M}\s'’&-]|(?<!\p{L})(?:or|to|in|for|with|without|of|from|into|oder|ou|eller|typ|\p{L}*gehakt)(?!\p{L})/iu;
/**
 * Behind a comma mostly stands a remark, but "salt, pepper" are two foods. In "wine, stock, or water" one
 * is enough.
 */
const areFoods = ([next = '', ...rest]: string[], language: string) =>
  next.split(' ').length < 5 &&
  !NO_LIST.test(next) &&
  !PARTS.test(next) &&
  next
    .split(/ (?:and|&|und|et|y|e|en|och|og|i) /)
    // "Chopped mint", but "pimienta negra".
    .every((food) => isFood(language === 'en' ? food.replace(/^.* /, '') : food, language)) &&
  !rest.some((piece) => /^(?:or|oder|ou|o|of|eller) | (?:or|oder|ou|eller) /i.test(piece));

/** What it is, and apart from it how it is prepared and what it is for. */
export function splitDescription(description: string, language = 'en') {
  const comments: string[] = [];
  let rest = description
    .replace(/\s*\(((?:[^()]|\([^()]*\))*)\)/g, (_, inside: string) => {
      // Blogs put brackets around whatever their author wrote: "(, minced (Note 1))".
      comments.push(inside.replace(/^[\s,]+/, '').trim());
      return '';
    })
    .replace(/^[\s\-–—:.,/]+/, '')
    .replace(OF, '')
    .trim();
  let preparation: string | undefined;
  const taken = new RegExp(`^(${PART}) (?:of|from) (?:an? )?(.+)$`, 'i').exec(rest);
  if (taken) [, preparation, rest = ''] = taken;

  const purpose = PURPOSE.exec(rest);
  if (purpose) rest = rest.slice(0, purpose.index);

  const pieces = rest.split(/\s*,\s+|\s+[–—-]\s+/);
  const noun = pieces.findIndex((piece) => !piece.split(' ').every((word) => ADJECTIVE.test(word)));
  const end = noun < 0 || areFoods(pieces.slice(noun + 1), language) ? pieces.length : noun + 1;
  const after = pieces.slice(end).join(', ');
  const name = pieces
    .slice(0, end)
    .join(', ')
    .replace(/[\s,;،؛、，；.*–—-]+$/, '');
  return {
    name: name || description,
    remarks: {
      // "1 packet (7 g yeast)" has its name in the brackets.
      comments: name ? comments : [],
      purpose: purpose?.[1],
      preparation: [preparation, after].filter(Boolean).join(', ') || undefined,
    },
  };
}
