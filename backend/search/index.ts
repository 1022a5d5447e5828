import { bestMatches } from '#/core/search/bestMatches';
import { textIn } from '../api/input';
import { ApiError, type ApiRequest, type ApiRoutes } from '../types';
import { folders } from './folders';
import { creators, users } from './people';
import { kitchen, recipes } from './recipes';
import { type Index, searcherOf } from './searcher';

function countIn(body: ApiRequest['body'], name: string, otherwise: number): number {
  const count = body[name] ?? otherwise;
  if (Number.isSafeInteger(count) && Number(count) >= 0) return Number(count);
  throw new ApiError(400, `"${name}" must be a whole number that isn't negative.`);
}

const searchIn = (index: Index) => (request: ApiRequest) => {
  const begin = Date.now();
  const { body } = request;
  const [offset, limit] = [countIn(body, 'offset', 0), countIn(body, 'limit', 20)];
  const hits = bestMatches(index(searcherOf(request)), textIn(body, 'q'));
  return {
    hits: hits.slice(offset, offset + limit),
    nb_hits: hits.length,
    latency_ms: Date.now() - begin,
  };
};

/** There is no index to keep up to date: a search reads the documents that its caller may read. */
export const searchRoutes: ApiRoutes = {
  'POST /search/kitchen': searchIn(kitchen),
  'POST /search/recipes': searchIn(recipes),
  'POST /search/folders': searchIn(folders),
  'POST /search/creators': searchIn(creators),
  'POST /search/users': searchIn(users),
};
