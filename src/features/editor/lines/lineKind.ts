export type Question = { title: string; body?: string; confirm: string; cancel: string };

/** What tells ingredients, directions and notes apart; the rest of their lists is the same. */
export type LineKind<Row> = {
  placeholder: string;
  textOf: (row: Row) => string;
  withText: (row: Row, text: string) => Row;
  create: (text: string) => Row;
  isMultiline?: boolean;
  /** Asked before this row is deleted; without it the row goes at once. */
  questionFor?: (row: Row) => Question | undefined;
};

export type Change<Value> = (edit: (now: Value) => Value) => void;

export const changed = <Item extends { id: string }>(
  items: Item[],
  id: string,
  edit: (item: Item) => Item,
) => items.map((item) => (item.id === id ? edit(item) : item));

export const without = <Item extends { id: string }>(items: Item[], id: string) =>
  items.filter((item) => item.id !== id);
