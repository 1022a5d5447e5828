import { hasMeasure } from '../../recipes/ingredients/numbers';
import { fold, wordCount, wordsPattern } from '../../recipes/words';
import { isCruft } from '../text/cruft';
import { type Block, isSectionTitle } from '../text/headings';
import { hasAmount } from '../text/likeness';
import { endsSentence, isStep } from '../text/lineShapes';

/** An element of the page that begins a line of its own. */
export type Box = {
  tag: string;
  outer?: Box;
  /** The tags above it: lines of one kind have the same. */
  path: string;
  /** The rows inside it, from the first to the one behind the last. */
  start: number;
  end: number;
  /** The part of a recipe after which it, or the box `marked` around it, is named. */
  mark?: Block;
  marked?: Box;
  /** The list item that it is or lies in. */
  item?: Box;
  /** 1 to 6 inside a heading. */
  rank?: number;
  /** The words in its class and its other names. */
  names: string;
  isTitle?: boolean;
  isHidden: boolean;
};

/** A line as the page shows it. */
export type Row = {
  text: string;
  box: Box;
  /** The outermost box that holds nothing else. */
  slot: Box;
  hasAmount?: boolean;
  isBold: boolean;
  boldShare?: number;
  isLink: boolean;
  /** The part of a recipe that it announces. */
  block?: Block;
  /** It says no more than "Ingredients". */
  isPlainHeading?: boolean;
  /** What follows the heading in the same line. */
  rest?: string;
  /** It was put together from several boxes. */
  isJoined?: boolean;
};

export const isListed = ({ box }: Row) => /^(?:li|tr|dl)$/.test(box.tag);

/** The list that a row stands in, or the paragraph whose line it is. */
export const groupOf = (row: Row) => {
  const { box, slot } = row;
  return isListed(row) ? box.outer : slot.end - slot.start > 1 ? slot : slot.outer;
};

/** Whether two rows are set the same way. */
export const isAlike = (a: Row, b: Row) =>
  a.box.path === b.box.path || (a.slot.path === b.slot.path && groupOf(a) === groupOf(b));

export const isProse = ({ text }: Row) => wordCount(text) > 22 || isStep(text);

/** A line may link to its food, but "3 Bean Salad" leads to another recipe. */
export const isTeaser = ({ isLink, text }: Row) => isLink && !hasMeasure(text);

export function isTitle(row: Row, block: Block): boolean {
  const { text, box, isBold } = row;
  if (text.length > 70 || (block === 'ingredients' && /^[\d¼-¾]/.test(text))) return false;
  if (isSectionTitle(text, block)) return true;
  if (wordCount(text) > 6 && text.endsWith('.')) return false;
  if (box.rank !== undefined) return !(block === 'ingredients' && hasAmount(text));
  if (hasAmount(text) || endsSentence(text)) return false;
  return (
    (isBold && (!isListed(row) || block === 'ingredients' || Boolean(box.isTitle))) ||
    (!isListed(row) && /^[\p{Lu}\s&'-]{4,}$/u.test(text))
  );
}

const CONTROL = wordsPattern(`
shopping list, grocery list, allergens, allergen information, add to cart, add to basket, add all, select all, mark as complete, mark as done, deselect all, shop ingredients, buy ingredients, get ingredients, get recipe ingredients, copy ingredients, original recipe, cook mode, screen from, screen awake, print recipe, pin recipe, save recipe, photo by, photograph by, watch the video, click here, all rights reserved, we use cookies, site uses cookies, website uses cookies
einkaufsliste, warenkorb, drucken, liste de courses, panier, imprimer, lista de la compra, lista de compras, imprimir, lista della spesa, boodschappenlijst, boodschappenlijstje, inköpslista, inköpslistan, handleliste, indkøbsliste, listy zakupów, lista zakupów, список покупок, 買い物リスト`);
const LONE_CONTROL =
  /^(?:\(contains:? .*|metric|imperial|original|us|(?:us )?(?:cups|customary)|grams|units?|scale|servings?(?: size| amount)?|serves|yield|portions?|portionen|personen|personnes|people|copy|email|tweet|facebook|twitter|pinterest|whatsapp|video|reset|done|next|previous|back|close|show (?:more|less)|amount|quantity|menge|zutat|anzeige|werbung|publicit[ea]|publicidade?|pubblicita|advertentie|annons|annonse|reklama|реклама|[\d½.]+ ?[x×])\W*$/;

/** Something to press, or to look at, that stands among the lines of a recipe. */
export const isControl = ({ text }: Row) =>
  text.length < 140 && (isCruft(text) || LONE_CONTROL.test(fold(text)) || CONTROL.test(fold(text)));
