import type { Block } from '../text/headings';
import { attribute, type Element } from './html';

/** The words in what a page's makers named an element: "recipeIngredients__list" has three. */
export const namesOf = (element: Element) =>
  ['class', 'id', 'itemprop', 'data-testid', 'data-test', 'data-cy', 'data-component']
    .map((name) => attribute(element, name)?.slice(0, 400) ?? '')
    .concat(element.tagName.includes('-') ? element.tagName : '')
    .join(' ')
    // These say what a post is filed under, or how a box is styled.
    .replace(/(?<!\S)(?:tag|category|has|no|with|is|[\w-]+:)[-\w[][^ ]*/g, (name) =>
      /^(?:tag|category|has|no|with|is)-|:/.test(name) ? '' : name,
    )
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/[^a-z]+/gi, ' ')
    .toLowerCase();

const MARKS: [block: Block, words: RegExp][] = [
  ['other', /\b(?:nutri|equipment|utensil|ustensil|naehrwert|nahrwert|voedingswaarde)/],
  [
    'ingredients',
    /ingredi|\b(?:ingr|ingreds?|ings?|zutat\w*|skladnik\w*|malzeme\w*|suroviny|hozzavalok|sastojci|bahan|ainekset|zairyou?)\b/,
  ],
  [
    'directions',
    /instruction|directions|\b(?:direction|methode?|steps?|preparation|preparacion|preparazione|preparo|procedure|procedimento|zubereitung|anleitung|bereiding\w*|etapes?|pasos?|elaboracion|instrucciones|instruktion\w*|fremgangsm\w*|przygotowanie|postup|howto|how to)\b/,
  ],
  ['notes', /\b(?:notes|tips?|footnotes?)\b/],
];

/** The part of a recipe that an element is named after; "mixed" for a box around several. */
export function markOf(names: string): Block | 'mixed' | undefined {
  if (/\b(?:time|times|flex direction|duration)\b/.test(names)) return undefined;
  const [first, second] = MARKS.filter(([, words]) => words.test(names)).map(([block]) => block);
  return second && second !== 'notes' ? 'mixed' : first;
}

/** Never a part of the recipe, even where it holds one. */
export const FOREIGN =
  /\b(?:comments?|commentlist|reviews|disqus|respond|related|recommend\w*|teasers?|upsell)\b/;
/** Not a part of it either, but pages also give these names to the boxes around everything. */
export const FURNITURE =
  /\b(?:ads?|advert\w*|adsbygoogle|adthrive|sponsor\w*|promo|banner|newsletter|subscribe|signup|share|sharing|sharedaddy|social|breadcrumbs?|cookie|consent|modal|popup|menu|navbar|navigation|pagination|toc|rating|caption|credits?|footer|bio|tags)\b/;
/** The same, as long as there is little in it. */
export const CONTROLS =
  /\b(?:toolbar|buttons?|btn|controls?|switch|adjust\w*|scal(?:e|er|ing)|conversion|dropdown)\b/;
export const TITLE =
  /\b(?:title|heading|headline|header|subtitle|subheading|subhead|group name|divider)\b/;
