import { isImpersonated } from '../auth/sessions';
import { denied } from '../firestore/errors';
import { idOf, parentOf, pathPattern } from '../firestore/paths';
import { collectionOf, type Filter, type Search } from '../firestore/search';
import type { AccessRequest, AccessRule, Caller, DocumentStore, Fields } from '../types';

type Action = 'get' | 'list' | 'create' | 'update' | 'delete';
type Stored = { path: string; fields?: Fields };
type CompiledRule = AccessRule & { fits: ReturnType<typeof pathPattern> };

/**
 * Holds callers against the table of rules. A path is closed unless a rule for it says yes.
 *
 * A query is allowed when every document of its result is. An empty result tells no more than that
 * it is empty, so its rule is asked without a document: conditions on the caller and the path still
 * count, conditions on fields have nothing to refuse.
 */
export class Access {
  private readonly rules: CompiledRule[];
  private readonly byCollection = new Map<string, CompiledRule[]>();

  constructor(
    rules: AccessRule[],
    private readonly store: DocumentStore,
  ) {
    this.rules = rules.map((rule) => ({ ...rule, fits: pathPattern(rule.path) }));
  }

  mayGet(caller: Caller | undefined, path: string, existing: Fields | undefined): boolean {
    return this.allows('get', path, { caller, existing });
  }

  mayList(caller: Caller | undefined, search: Search, { path, fields }: Stored): boolean {
    const asksFor = (field: string) => fixes(search.filter, field);
    return this.allows('list', path, { caller, existing: fields, asksFor });
  }

  checkQuery(caller: Caller | undefined, search: Search, result: readonly Stored[]): void {
    const places = search.group
      ? this.rulesFor(search.collection).map(({ path }) => path.replace(/\{[^}]*\}/g, ''))
      : [`${collectionOf(search)}/`];
    const allowed = result.length
      ? result.every((document) => this.mayList(caller, search, document))
      : places.some((path) => this.mayList(caller, search, { path }));
    if (!allowed) throw denied();
  }

  checkWrite(
    caller: Caller | undefined,
    path: string,
    existing: Fields | undefined,
    next: Fields | undefined,
  ): void {
    // Whoever acts as another user may look, never touch.
    const action = next ? (existing ? 'update' : 'create') : 'delete';
    if (isImpersonated(caller) || !this.allows(action, path, { caller, existing, next }))
      throw denied();
  }

  private allows(
    action: Action,
    path: string,
    request: Pick<AccessRequest, 'caller' | 'existing' | 'asksFor'> & { next?: Fields },
  ): boolean {
    return this.rulesFor(idOf(parentOf(path))).some((rule) => {
      const condition = rule[action];
      const params = condition && rule.fits(path);
      return params && condition({ next: undefined, ...request, params, store: this.store });
    });
  }

  /** Only the rules that can concern a collection of this name, so that long results stay cheap. */
  private rulesFor(collection: string): CompiledRule[] {
    let found = this.byCollection.get(collection);
    if (!found) {
      found = this.rules.filter(({ path }) => {
        const name = idOf(parentOf(path));
        return name === collection || name.startsWith('{') || path.endsWith('=**}');
      });
      this.byCollection.set(collection, found);
    }
    return found;
  }
}

/** Whether only documents with one given value of the field pass the filter. */
function fixes(filter: Filter | undefined, field: string): boolean {
  if (!filter) return false;
  if ('join' in filter)
    return filter.join === 'AND' && filter.filters.some((part) => fixes(part, field));
  return filter.operator === 'EQUAL' && filter.field.join('.') === field;
}
