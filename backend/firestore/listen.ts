import { type Access, isGround } from '../rules/access';
import type { Stream } from './channel';
import type { Doc, DocChange } from './documents';
import { denied, describeFailure } from './errors';
import { compareDocs, inScope, matches, runSearch, type Search } from './search';
import { parseQuery, type StructuredQuery } from './structured';
import { encodeDoc, encodeTime, pathOf, rootOf } from './wire';
import type { Session } from './writes';

type NewTarget = {
  targetId: number;
  documents?: { documents: string[] };
  query?: { parent: string; structuredQuery: StructuredQuery };
  resumeToken?: string;
};
type ListenRequest = { addTarget?: NewTarget; removeTarget?: number };

/** What a client follows: named documents or the result of a search. */
type Target = {
  id: number;
  paths: string[];
  search: Search | undefined;
  /** The documents and collections on which the client's right rests, as `access` notes them. */
  grounds: Set<string>;
  access: Access;
  /** What the client holds of it, by path. */
  told: Map<string, Doc>;
  /** The present result of a limited search, in its order. */
  result: Doc[];
};

/** Follows documents for one client and sends it only what changes. */
export class ListenStream implements Stream {
  private readonly targets = new Map<number, Target>();
  private readonly stopWatching: () => void;

  constructor(
    private readonly session: Session,
    private readonly send: (message: object) => void,
  ) {
    this.stopWatching = session.documents.watch((changes) => this.hear(changes));
  }

  receive(message: ListenRequest): void {
    if (message.addTarget) this.add(message.addTarget);
    if (message.removeTarget) {
      this.targets.delete(message.removeTarget);
      this.sendState('REMOVE', message.removeTarget);
    }
  }

  close(): void {
    this.stopWatching();
  }

  private add({ targetId: id, documents, query, resumeToken }: NewTarget): void {
    this.sendState('ADD', id);
    const accepted = this.attempt(id, () => {
      const grounds = new Set<string>();
      const target: Target = {
        id,
        paths: documents?.documents.map(pathOf) ?? [],
        search: query && parseQuery(query.parent, query.structuredQuery),
        grounds,
        access: this.session.access.noting(grounds),
        told: new Map(),
        result: [],
      };
      const result = this.checkedResult(target);
      if (target.search) this.session.checkIndexes(target.search);
      // A returning client may hold documents that have gone since, so it starts from nothing.
      if (resumeToken) this.sendState('RESET', id);
      this.targets.set(id, target);
      this.tellResult(target, result);
      for (const path of target.paths) if (!target.told.has(path)) this.sendGone(target, path);
      this.sendState('CURRENT', id);
      return true;
    });
    if (accepted) this.sendMoment();
  }

  private hear(changes: DocChange[]): void {
    const paths = changes.map(({ path }) => path);
    let news = false;
    for (const target of [...this.targets.values()]) {
      const own = paths.filter((path) =>
        target.search ? inScope(target.search, path) : target.paths.includes(path),
      );
      const isInDoubt = paths.some((path) => isGround(target.grounds, path));
      if (!own.length && !isInDoubt) continue;
      const follow = () =>
        isInDoubt ? this.tellResult(target, this.checkedResult(target)) : this.update(target, own);
      if (this.attempt(target.id, follow)) news = true;
    }
    if (news) this.sendMoment();
  }

  /** A failure ends this one target; the others go on. */
  private attempt(id: number, work: () => boolean): boolean {
    try {
      return work();
    } catch (error) {
      const { code, message } = describeFailure(error);
      this.targets.delete(id);
      this.sendState('REMOVE', id, { code, message });
      return false;
    }
  }

  private checkedResult(target: Target): Doc[] {
    const { documents, caller } = this.session;
    const { search, paths, access } = target;
    if (search) {
      target.search = access.checkQuery(caller, { ...search, sieve: undefined });
      return runSearch(documents, target.search);
    }
    const found = paths.map((path) => documents.get(path));
    if (paths.some((path, i) => !access.mayGet(caller, path, found[i]?.fields))) throw denied();
    return found.filter((doc) => doc !== undefined);
  }

  private update(target: Target, paths: string[]): boolean {
    const { documents } = this.session;
    const { search } = target;
    const changed = paths.map((path) => ({ path, doc: documents.get(path) }));
    if (search?.limit) {
      const result = followingResult(search, target.result, changed);
      return this.tellResult(target, result ?? runSearch(documents, search));
    }
    return changed
      .map(({ path, doc }) =>
        doc && (!search || matches(search, doc))
          ? this.tellMember(target, doc)
          : this.tellLeft(target, path),
      )
      .includes(true);
  }

  private tellResult(target: Target, result: Doc[]): boolean {
    const members = new Set(result.map(({ path }) => path));
    const left = [...target.told.keys()].filter((path) => !members.has(path));
    if (target.search?.limit) target.result = result;
    return [
      ...left.map((path) => this.tellLeft(target, path)),
      ...result.map((doc) => this.tellMember(target, doc)),
    ].includes(true);
  }

  private tellMember(target: Target, doc: Doc): boolean {
    if (target.told.get(doc.path) === doc) return false;
    if (!target.search && !this.mayGet(target, doc)) throw denied();
    target.told.set(doc.path, doc);
    this.sendDocument(doc, { targetIds: [target.id] });
    return true;
  }

  private tellLeft(target: Target, path: string): boolean {
    if (!target.told.delete(path)) return false;
    const doc = this.session.documents.get(path);
    // Without its new content the client would have to ask for the document once more.
    if (doc && this.mayGet(target, doc)) this.sendDocument(doc, { removedTargetIds: [target.id] });
    else this.sendGone(target, path);
    return true;
  }

  private mayGet({ access }: Target, doc: Doc): boolean {
    return access.mayGet(this.session.caller, doc.path, doc.fields);
  }

  private sendDocument(doc: Doc, targets: { targetIds?: number[]; removedTargetIds?: number[] }) {
    this.send({ documentChange: { document: encodeDoc(doc, this.session.project), ...targets } });
  }

  private sendGone({ id }: Target, path: string): void {
    const document = rootOf(this.session.project) + path;
    const { readTime } = this.moment();
    this.send({ documentDelete: { document, removedTargetIds: [id], readTime } });
  }

  private sendState(targetChangeType: string, id: number, cause?: object): void {
    const moment = targetChangeType === 'CURRENT' ? this.moment() : {};
    this.send({ targetChange: { targetChangeType, targetIds: [id], cause, ...moment } });
  }

  /** The client shows what it was told once it gets a time that is not about a single target. */
  private sendMoment(): void {
    this.send({ targetChange: this.moment() });
  }

  private moment() {
    const readTime = encodeTime(this.session.documents.readTime);
    return { readTime, resumeToken: Buffer.from(readTime).toString('base64') };
  }
}

/**
 * A limited result after some documents have changed. Undefined when others, which are not known
 * here, may have moved up into it.
 */
function followingResult(
  search: Search,
  before: Doc[],
  changed: { path: string; doc: Doc | undefined }[],
): Doc[] | undefined {
  const compare = (a: Doc, b: Doc) => compareDocs(search.order, a, b);
  const last = before.length === search.limit ? before.at(-1) : undefined;
  const paths = new Set(changed.map(({ path }) => path));
  const joining = changed
    .map(({ doc }) => doc)
    .filter((doc) => doc !== undefined)
    .filter((doc) => matches(search, doc) && (!last || compare(doc, last) <= 0));
  const result = [...before.filter(({ path }) => !paths.has(path)), ...joining].sort(compare);
  return last && result.length < before.length ? undefined : result.slice(0, search.limit);
}
