/** Documents that are kept together, as texts under their paths. */
export type Copy = { openedAt: number; documents: ReadonlyMap<string, string> };
export type Copies = ReadonlyMap<string, Copy>;

export const KEPT_RECIPES = 50;
/** In bytes. A browser gives a page five million letters, Android six megabytes for all that is kept. */
export const MOST_KEPT = 3_000_000;
/** Android's storage can't read more in one go. */
const LARGEST = 900_000;

const KITCHEN = /^users\/[^/]+\/recipes$/;
const ITEMS = /^groceryList\/([^/]+)\/items$/;
const RECIPE = 'recipes/';

/** The documents about the person that the app can't do without. */
const OWN = ['profile', 'settings', 'meta', 'metrics', 'taste_profile'];

/** The copy to which a single document belongs; undefined for one that isn't kept. */
export function copyOfDocument(path: string, uid: string): string | undefined {
  const [collection, id, part] = path.split('/');
  if (collection === 'users' && id === uid) return !part || OWN.includes(part) ? 'me' : undefined;
  return collection === 'recipes' ? RECIPE + id : undefined;
}

/** The person's own lists, by the collection and the first filter of their live query. */
export function copyOfList(
  collection: string,
  uid: string,
  [filter]: readonly (readonly unknown[])[] = [],
): string | undefined {
  const isOwn =
    collection === `users/${uid}/recipes` ||
    ITEMS.test(collection) ||
    (['folders', 'groceryList'].includes(collection) && filter?.[2] === uid);
  return isOwn ? collection : undefined;
}

/** What a text takes on the device, where most scripts need two or three bytes for a letter. */
export const bytesIn = (text: string) => new TextEncoder().encode(text).length;

const sizes = new WeakMap<Copy, number>();

function sizeOf(copy: Copy): number {
  const size = sizes.get(copy) ?? bytesIn(toText(copy));
  sizes.set(copy, size);
  return size;
}

export const isRecipe = (name: string) => name.startsWith(RECIPE);

const idIn = (path: string) => path.slice(path.lastIndexOf('/') + 1);

function recipesOnFirstPage(copies: Copies): Set<string> {
  const kitchen = [...copies].find(([name]) => KITCHEN.test(name))?.[1];
  const references = [...(kitchen?.documents.values() ?? [])].map(
    (entry): string | undefined => JSON.parse(entry).recipeRef?.referenceValue,
  );
  return new Set(references.flatMap((path) => (path ? [RECIPE + idIn(path)] : [])));
}

/** What the first screens show. The other recipes can wait until those stand. */
export function urgent(copies: Copies): (name: string) => boolean {
  const firstPage = recipesOnFirstPage(copies);
  return (name) => !isRecipe(name) || firstPage.has(name);
}

/**
 * What needn't be kept any longer: the items of a list that is gone, and recipes that were neither
 * opened lately nor stand on the kitchen's first page.
 */
export function outdated(
  names: readonly string[],
  copies: Copies,
  openedAt: (name: string) => number,
): string[] {
  const lists = copies.get('groceryList');
  const opened = names
    .filter((name) => isRecipe(name) && openedAt(name) > 0)
    .sort((a, b) => openedAt(b) - openedAt(a));
  const recipes = recipesOnFirstPage(copies);
  for (const name of opened.slice(0, KEPT_RECIPES)) recipes.add(name);
  return names.filter((name) => {
    if (isRecipe(name)) return !recipes.has(name);
    const listId = ITEMS.exec(name)?.[1];
    return listId && lists && !lists.documents.has(`groceryList/${listId}`);
  });
}

/** The lists come first, then the recipes on the kitchen's first page, then what was opened last. */
export function withoutRoom(copies: Copies): string[] {
  const firstPage = recipesOnFirstPage(copies);
  const rank = (name: string) => (isRecipe(name) ? (firstPage.has(name) ? 1 : 2) : 0);
  const inOrder = [...copies].sort(
    ([a, one], [b, other]) => rank(a) - rank(b) || other.openedAt - one.openedAt,
  );
  let room = MOST_KEPT;
  return inOrder.flatMap(([name, copy]) => {
    const size = sizeOf(copy);
    if (size > LARGEST || size > room) return [name];
    room -= size;
    return [];
  });
}

/** The form in which the device holds a copy: a line for each document. */
export const toText = ({ openedAt, documents }: Copy): string =>
  [openedAt, ...[...documents].map(([path, text]) => `${path}\t${text}`)].join('\n');

export function fromText(text: string): Copy {
  const [openedAt, ...lines] = text.split('\n');
  const documents = lines.map((line) => {
    const end = line.indexOf('\t');
    return [line.slice(0, end), line.slice(end + 1)] as const;
  });
  return { openedAt: Number(openedAt), documents: new Map(documents) };
}
