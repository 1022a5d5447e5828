import type { Fields } from '../types';
import { checkDocument } from './limits';
import { idOf, parentOf } from './paths';
import { stampTimes } from './stamps';
import { type Lookup, ValueIndex } from './valueIndex';
import { same } from './values';

/** Times are microseconds since 1970, so that no two commits share one. */
export type Doc = { path: string; fields: Fields; created: number; updated: number };
export const dateOf = (time: number) => new Date(Math.floor(time / 1000));
export type DocChange = { path: string; before: Doc | undefined; after: Doc | undefined };

/**
 * The documents of one project. All of them are held in memory and read from there; `save` puts
 * each commit into the database before anybody hears of it.
 */
export class Documents {
  private readonly collections = new Map<string, Map<string, Doc>>();
  private readonly values = new ValueIndex();
  private readonly watchers = new Set<(changes: DocChange[]) => void>();
  /** What the running transaction has replaced. */
  private journal: Map<string, Doc | undefined> | undefined;
  private lastCommit = 0;

  constructor(
    stored: Iterable<Doc>,
    private readonly save: (changes: DocChange[]) => void,
  ) {
    for (const doc of stored) {
      this.place(doc.path, doc);
      this.lastCommit = Math.max(this.lastCommit, doc.updated);
    }
  }

  get readTime(): number {
    return Math.max(Date.now() * 1000, this.lastCommit);
  }

  get(path: string): Doc | undefined {
    return this.collections.get(parentOf(path))?.get(idOf(path));
  }

  collection(path: string): Iterable<Doc> {
    return this.collections.get(path)?.values() ?? [];
  }

  /** By path; undefined where only a look at all of them can tell. */
  holding(lookup: Lookup): ReadonlyMap<string, Doc> | undefined {
    return this.values.find(lookup, () =>
      this.collectionsBelow('')
        .filter((path) => idOf(path) === lookup.collection)
        .flatMap((path) => [...this.collection(path)]),
    );
  }

  /** Collections below a document (or anywhere, for the empty path). */
  collectionsBelow(path: string): string[] {
    return [...this.collections.keys()].filter((name) => !path || name.startsWith(`${path}/`));
  }

  /** A write that changes nothing leaves the document as it is, its time included. */
  put(path: string, fields: Fields): Doc {
    return this.transaction((time) => {
      const before = this.get(path);
      if (before && same(before.fields, fields)) return before;
      const stamped = stampTimes(path, before?.fields, fields, dateOf(time));
      if (before && same(before.fields, stamped)) return before;
      checkDocument(path, stamped);
      const after = { path, fields: stamped, created: before?.created ?? time, updated: time };
      this.replace(path, after);
      return after;
    });
  }

  delete(path: string): void {
    this.transaction(() => {
      if (this.get(path)) this.replace(path, undefined);
    });
  }

  /** All writes of `work` hold or none does. Inner transactions belong to the outermost one. */
  transaction<T>(work: (time: number) => T): T {
    const outer = this.journal;
    const journal = new Map<string, Doc | undefined>();
    if (!outer) this.lastCommit = Math.max(Date.now() * 1000, this.lastCommit + 1);
    this.journal = journal;
    let result: T;
    let changes: DocChange[] = [];
    try {
      result = work(this.lastCommit);
      if (result instanceof Promise) throw new Error('A transaction cannot wait for anything.');
      if (!outer) changes = this.changesOf(journal);
      if (changes.length) this.save(changes);
    } catch (error) {
      for (const [path, before] of journal) this.place(path, before);
      throw error;
    } finally {
      this.journal = outer;
    }
    for (const [path, before] of journal) if (!outer?.has(path)) outer?.set(path, before);
    if (changes.length) for (const watcher of [...this.watchers]) watcher(changes);
    return result;
  }

  /** Calls back right after each commit, before the call that made it returns. */
  watch(watcher: (changes: DocChange[]) => void): () => void {
    this.watchers.add(watcher);
    return () => this.watchers.delete(watcher);
  }

  private changesOf(journal: Map<string, Doc | undefined>): DocChange[] {
    return [...journal]
      .map(([path, before]) => ({ path, before, after: this.get(path) }))
      .filter(({ before, after }) => before !== after);
  }

  private replace(path: string, doc: Doc | undefined): void {
    if (!this.journal?.has(path)) this.journal?.set(path, this.get(path));
    this.place(path, doc);
  }

  private place(path: string, doc: Doc | undefined): void {
    const collection = parentOf(path);
    const documents = this.collections.get(collection);
    this.values.replace(path, documents?.get(idOf(path)), doc);
    if (doc) {
      if (documents) documents.set(idOf(path), doc);
      else this.collections.set(collection, new Map([[idOf(path), doc]]));
    } else if (documents?.delete(idOf(path)) && documents.size === 0) {
      this.collections.delete(collection);
    }
  }
}
