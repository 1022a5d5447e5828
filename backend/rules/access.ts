import { isImpersonated } from '../auth/sessions';
import { denied } from '../firestore/errors';
import { idOf, parentOf, pathPattern } from '../firestore/paths';
import { collectionOf, type Search } from '../firestore/search';
import type {
  AccessRequest,
  AccessRule,
  Caller,
  DocumentReader,
  Fields,
  FieldsChange,
  Query,
} from '../types';

type Action = 'get' | 'list' | 'sift' | 'create' | 'update' | 'delete';
type CompiledRule = AccessRule & { fits: ReturnType<typeof pathPattern> };

/** All of one name are written as in the rules. */
const collectionsOf = ({ from, group }: Query) => (group ? `**/${from}` : from);

/** Whether `grounds`, which `noting` has filled, hold this document. */
export const isGround = (grounds: ReadonlySet<string>, path: string) =>
  [path, parentOf(path), `**/${idOf(parentOf(path))}`].some((ground) => grounds.has(ground));

/** Holds callers against the rules. A path is closed unless a rule for it says yes. */
export class Access {
  constructor(
    private readonly rules: AccessRule[],
    private readonly store: DocumentReader,
    private readonly byCollection = new Map<string, CompiledRule[]>(),
  ) {}

  /** The same rules, which note the documents and collections on which their answers rest. */
  noting(grounds: Set<string>): Access {
    const { store } = this;
    const noted = <T>(path: string, found: T) => {
      grounds.add(path);
      return found;
    };
    const reader: DocumentReader = {
      get: (path) => noted(path, store.get(path)),
      query: (query) => noted(collectionsOf(query), store.query(query)),
      count: (query) => noted(collectionsOf(query), store.count(query)),
    };
    return new Access(this.rules, reader, this.byCollection);
  }

  mayGet(caller: Caller | undefined, path: string, existing: Fields | undefined): boolean {
    return this.allows('get', { path, caller, existing });
  }

  /**
   * Refuses a query or lets it through, before it has found anything. Where its filters don't show
   * that all it finds may be read, it comes back with a sieve.
   */
  checkQuery(caller: Caller | undefined, query: Search): Search {
    const path = `${query.group ? `**/${query.collection}` : collectionOf(query)}/`;
    if (this.allows('list', { path, caller, query })) return query;
    if (!this.allows('sift', { path, caller, query })) throw denied();
    return { ...query, sieve: (doc) => this.mayGet(caller, doc.path, doc.fields) };
  }

  checkWrite(
    caller: Caller | undefined,
    path: string,
    existing: Fields | undefined,
    next: Fields | undefined,
  ): void {
    const action = next ? (existing ? 'update' : 'create') : 'delete';
    // Whoever acts as another user may look, never touch.
    if (isImpersonated(caller) || !this.allows(action, { path, caller, existing, next }))
      throw denied();
  }

  /** After each write has been allowed by itself. */
  checkCommit(caller: Caller | undefined, changes: FieldsChange[]): void {
    for (const change of changes) {
      for (const { commit, fits } of this.rulesFor(change.path)) {
        if (!commit || !fits(change.path)) continue;
        if (!holds(() => commit(change, { caller, changes, store: this.store }))) throw denied();
      }
    }
  }

  private allows(action: Action, request: Omit<AccessRequest, 'params' | 'store'>): boolean {
    return this.rulesFor(request.path).some((rule) => {
      const condition = rule[action];
      const params = condition && rule.fits(request.path);
      return params && holds(() => condition({ ...request, params, store: this.store }));
    });
  }

  /** Only the rules that can concern a collection of this name, so that long results stay cheap. */
  private rulesFor(document: string): CompiledRule[] {
    const collection = idOf(parentOf(document));
    let found = this.byCollection.get(collection);
    if (!found) {
      found = this.rules
        .filter(({ path }) => {
          const name = idOf(parentOf(path));
          return name === collection || name.startsWith('{') || path.endsWith('=**}');
        })
        .map((rule) => ({ ...rule, fits: pathPattern(rule.path) }));
      // Callers can make up names without end.
      if (this.byCollection.size < this.rules.length) this.byCollection.set(collection, found);
    }
    return found;
  }
}

/** A condition that stumbles over what it is given has not said yes. */
function holds(condition: () => boolean): boolean {
  try {
    return condition();
  } catch {
    return false;
  }
}
