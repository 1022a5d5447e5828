import { plainText } from './html';

/** A thing in the data that a page holds for machines. */
export type Item = Record<string, unknown>;
/** Gives the thing that a bare `@id` stands for. */
export type Resolve = (value: unknown) => unknown;

export const isItem = (value: unknown): value is Item =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** One value, a list, or a list that was written as a record with the keys 0, 1, 2. */
export function listOf(value: unknown): unknown[] {
  if (value === undefined || value === null) return [];
  const keys = isItem(value) ? Object.keys(value) : [];
  const isList = keys.length > 0 && keys.every((key) => /^\d+$/.test(key));
  return (isList ? Object.values(value) : [value]).flat(3);
}

export const isA = (item: Item, type: string) =>
  listOf(item['@type'] ?? item.type).some(
    (name) =>
      typeof name === 'string' &&
      name.trim().split(/[/:#]/).pop()?.toLowerCase() === type.toLowerCase(),
  );

/** The text of a value, also where it is wrapped as `[{"@value": "PT25M"}]`. */
export function textIn(value: unknown): string {
  const [first] = listOf(value);
  if (!isItem(first)) return plainText(first);
  return plainText(first['@value'] ?? first.value ?? first.maxValue ?? first.name ?? first.text);
}

const MOST_DEPTH = 60;

/** Every thing in the data, each once. */
export function flatten(data: unknown): Item[] {
  const found = new Set<Item>();
  const visit = (value: unknown, depth: number) => {
    if (
      typeof value !== 'object' ||
      value === null ||
      depth > MOST_DEPTH ||
      found.has(value as Item)
    )
      return;
    if (isItem(value)) found.add(value);
    for (const part of Object.values(value)) visit(part, depth + 1);
  };
  visit(data, 0);
  return [...found];
}
