import type { Entry } from '#/core/search/bestMatches';
import { idIn } from '../api/input';
import { Access } from '../rules/access';
import { accessRules } from '../rules/rules';
import { ApiError, type ApiRequest, type Snapshot } from '../types';

/** All that one route can find for this caller, in the order in which equal matches are shown. */
export type Index = (searcher: ReturnType<typeof searcherOf>) => Entry<Record<string, unknown>>[];

/** Who searches, with which filters, and what they may see. */
export function searcherOf({ caller, body, services }: ApiRequest) {
  const access = new Access(accessRules, services.store);
  const filters: Record<string, unknown> = Object(body.filters);
  return {
    ...services,
    caller,
    mayRead: (document: Snapshot | undefined): document is Snapshot =>
      document !== undefined && access.mayGet(caller, document.path, document.fields),
    filter: (name: string) => (filters[name] === undefined ? undefined : idIn(filters, name)),
    listFilter(name: string): string[] | undefined {
      const ids = filters[name];
      if (ids === undefined) return undefined;
      if (!Array.isArray(ids)) throw new ApiError(400, `"${name}" must be a list of ids.`);
      return [...new Set(ids.map((id) => idIn({ [name]: id }, name)))];
    },
  };
}
