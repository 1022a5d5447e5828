import { randomBytes } from 'node:crypto';
import { guarded } from '../server/guarded';
import {
  type DocumentChange,
  type DocumentStore,
  type Fields,
  type Operator,
  type OperatorName,
  type Query,
  Reference,
  type Snapshot,
  type Value,
} from '../types';
import { type Doc, type DocChange, type Documents, dateOf } from './documents';
import { StoreError } from './errors';
import { mergeFields, parseFieldPath, updateFields } from './fields';
import { idOf, parentOf, pathPattern } from './paths';
import { nameField, runSearch, type Search } from './search';
import { copyValue } from './values';

type Handler = {
  pattern: ReturnType<typeof pathPattern>;
  call: (change: DocumentChange) => unknown;
};

const operators: Record<Operator, OperatorName> = {
  '==': 'EQUAL',
  '!=': 'NOT_EQUAL',
  '<': 'LESS_THAN',
  '<=': 'LESS_THAN_OR_EQUAL',
  '>': 'GREATER_THAN',
  '>=': 'GREATER_THAN_OR_EQUAL',
  in: 'IN',
  'array-contains': 'ARRAY_CONTAINS',
};

function snapshotOf(doc: Doc): Snapshot {
  let fields: Fields | undefined;
  return {
    id: idOf(doc.path),
    path: doc.path,
    /** Copied when somebody looks: many only want to know that there is such a document. */
    get fields() {
      fields ??= copyValue(doc.fields);
      return fields;
    },
    createTime: dateOf(doc.created),
    updateTime: dateOf(doc.updated),
  };
}

/** The documents as the back end's own code reads and writes them. */
export class LocalStore implements DocumentStore {
  private readonly handlers = new Set<Handler>();
  private waiting: DocChange[] = [];
  private delivering = false;

  constructor(private readonly documents: Documents) {
    documents.watch((changes) => this.deliver(changes));
  }

  get(path: string): Snapshot | undefined {
    const doc = this.documents.get(path);
    return doc && snapshotOf(doc);
  }

  query(query: Query): Snapshot[] {
    return runSearch(this.documents, searchOf(query)).map(snapshotOf);
  }

  count(query: Query): number {
    return runSearch(this.documents, searchOf(query)).length;
  }

  add(collection: string, fields: Fields): string {
    const id = randomBytes(15).toString('base64url');
    this.set(`${collection}/${id}`, fields);
    return id;
  }

  set(path: string, fields: Fields, { merge = false } = {}): void {
    this.documents.transaction((time) => {
      const current = merge ? this.documents.get(path)?.fields : undefined;
      this.documents.put(path, mergeFields(current ?? {}, fields, dateOf(time)));
    });
  }

  update(path: string, fields: Fields): void {
    this.documents.transaction((time) => {
      const current = this.documents.get(path);
      if (!current) throw new StoreError('NOT_FOUND', `No document to update: ${path}`);
      this.documents.put(path, updateFields(current.fields, fields, dateOf(time)));
    });
  }

  delete(path: string): void {
    this.documents.delete(path);
  }

  /** With the empty path everything goes. */
  deleteTree(path: string): void {
    this.documents.transaction(() => {
      if (path) this.documents.delete(path);
      for (const collection of this.documents.collectionsBelow(path)) {
        for (const doc of [...this.documents.collection(collection)]) {
          this.documents.delete(doc.path);
        }
      }
    });
  }

  transaction<T>(work: () => T): T {
    return this.documents.transaction(work);
  }

  onChange(pattern: string, call: (change: DocumentChange) => void): () => void {
    const handler: Handler = { pattern: pathPattern(pattern), call };
    this.handlers.add(handler);
    return () => this.handlers.delete(handler);
  }

  /** Changes that a handler makes wait their turn, so that all are told in the order they happened. */
  private deliver(changes: DocChange[]): void {
    for (const change of changes) this.waiting.push(change);
    if (this.delivering) return;
    this.delivering = true;
    // The loop comes to those too that are added while it runs.
    for (const change of this.waiting) this.tell(change);
    this.waiting = [];
    this.delivering = false;
  }

  private tell({ path, before, after }: DocChange): void {
    for (const { pattern, call } of [...this.handlers]) {
      const params = pattern(path);
      if (!params) continue;
      // The write has already happened: a faulty handler must not make it look failed.
      guarded(`A change of ${path}`, () =>
        call({
          path,
          params,
          before: before && snapshotOf(before),
          after: after && snapshotOf(after),
        }),
      );
    }
  }
}

function searchOf({ from, group = false, where = [], orderBy = [], limit }: Query): Search {
  const collection = idOf(from);
  const named = (value: Value): Value =>
    typeof value === 'string'
      ? new Reference(value.includes('/') ? value : `${from}/${value}`)
      : value;
  const descending = orderBy.at(-1)?.[1] === 'desc';
  return {
    parent: group ? '' : parentOf(from),
    collection,
    group,
    filter: {
      join: 'AND',
      filters: where.map(([field, operator, operand]) => ({
        field: parseFieldPath(field),
        operator: operators[operator],
        operand:
          field !== nameField
            ? operand
            : Array.isArray(operand)
              ? operand.map(named)
              : named(operand),
      })),
    },
    order: [
      ...orderBy.map(([field, direction]) => ({
        field: parseFieldPath(field),
        descending: direction === 'desc',
      })),
      { field: [nameField], descending },
    ],
    limit,
  };
}
