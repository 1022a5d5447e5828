import { Reference, type Value } from '../types';
import type { Doc } from './documents';
import { fieldAt } from './fields';
import { idOf, parentOf } from './paths';

/** Asks for the documents of a name's collections whose field is this value, or a list that holds it. */
export type Lookup = { collection: string; field: string[]; value: Value; inList: boolean };

type Known = Pick<Lookup, 'field' | 'inList'> & { documents: Map<string, Map<string, Doc>> };

/** Texts and references tell documents apart; what is equal without being the same isn't for here. */
function keyOf(value: Value | undefined): string | undefined {
  if (typeof value === 'string') return `"${value}`;
  return value instanceof Reference ? `/${value.path}` : undefined;
}

function keysIn({ fields }: Doc, { field, inList }: Known): Set<string | undefined> {
  const value = fieldAt(fields, field);
  return new Set(inList ? (Array.isArray(value) ? value.map(keyOf) : []) : [keyOf(value)]);
}

/**
 * Documents by the values of their fields. Without it, all that hold one of a person's recipes would
 * be found by going through everything, once for each recipe. It learns a field when asked for it.
 */
export class ValueIndex {
  private readonly known = new Map<string, Map<string, Known>>();

  /** Undefined for a value that it doesn't know. `all` gives what there is so far. */
  find({ collection, field, value, inList }: Lookup, all: () => Iterable<Doc>) {
    const key = keyOf(value);
    if (key === undefined) return undefined;
    const ofCollection = this.known.get(collection) ?? new Map<string, Known>();
    this.known.set(collection, ofCollection);
    const name = JSON.stringify([field, inList]);
    let known = ofCollection.get(name);
    if (!known) {
      known = { field, inList, documents: new Map() };
      for (const doc of all()) this.add(known, doc);
      ofCollection.set(name, known);
    }
    return known.documents.get(key) ?? new Map<string, Doc>();
  }

  replace(path: string, before: Doc | undefined, after: Doc | undefined): void {
    for (const known of this.known.get(idOf(parentOf(path)))?.values() ?? []) {
      if (before) this.remove(known, before);
      if (after) this.add(known, after);
    }
  }

  private add(known: Known, doc: Doc): void {
    for (const key of keysIn(doc, known)) {
      if (key === undefined) continue;
      const holders = known.documents.get(key);
      if (holders) holders.set(doc.path, doc);
      else known.documents.set(key, new Map([[doc.path, doc]]));
    }
  }

  private remove(known: Known, doc: Doc): void {
    for (const key of keysIn(doc, known)) {
      if (key === undefined) continue;
      const holders = known.documents.get(key);
      if (holders?.delete(doc.path) && !holders.size) known.documents.delete(key);
    }
  }
}
