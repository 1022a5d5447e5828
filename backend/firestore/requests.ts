import { denied, invalid, StoreError } from './errors';
import { fieldAt, parseFieldPath } from './fields';
import { MOST_TOTALS } from './limits';
import { runSearch } from './search';
import { parseQuery, type StructuredQuery } from './structured';
import { encodeDoc, encodeTime, encodeValue, pathOf } from './wire';
import { commitWrites, type Session, type Write } from './writes';

type Aggregation = {
  alias: string;
  count?: object;
  sum?: { field: { fieldPath: string } };
  avg?: { field: { fieldPath: string } };
};

/** The requests that need no channel, by the name at the end of their address. */
export const requests: Record<string, (session: Session, body: never, parent: string) => unknown> =
  {
    commit: (session, { writes }: { writes?: Write[] }) => commitWrites(session, writes),
    batchGet,
    runQuery,
    runAggregationQuery,
  };

function batchGet(session: Session, { documents: names = [] }: { documents?: string[] }) {
  const { documents, access, caller, project } = session;
  const readTime = encodeTime(documents.readTime);
  // A full document that is named ten thousand times would come to gigabytes.
  return [...new Set(names)].map((name) => {
    const doc = documents.get(pathOf(name));
    if (!access.mayGet(caller, pathOf(name), doc?.fields)) throw denied();
    return doc ? { found: encodeDoc(doc, project), readTime } : { missing: name, readTime };
  });
}

function checkedSearch(
  { documents, access, caller, checkIndexes }: Session,
  query: StructuredQuery,
  parent: string,
  totalled?: string[][],
) {
  const search = access.checkQuery(caller, parseQuery(parent, query));
  checkIndexes(search, totalled);
  return runSearch(documents, search);
}

function runQuery(
  session: Session,
  { structuredQuery }: { structuredQuery: StructuredQuery },
  parent: string,
) {
  const readTime = encodeTime(session.documents.readTime);
  const result = checkedSearch(session, structuredQuery, parent);
  if (!result.length) return [{ readTime }];
  return result.map((doc) => ({ document: encodeDoc(doc, session.project), readTime }));
}

function runAggregationQuery(
  session: Session,
  {
    structuredAggregationQuery: { structuredQuery, aggregations },
  }: {
    structuredAggregationQuery: { structuredQuery: StructuredQuery; aggregations: Aggregation[] };
  },
  parent: string,
) {
  if (aggregations.length > MOST_TOTALS) {
    throw invalid(`A query may ask for ${MOST_TOTALS} totals at most.`);
  }
  const totalled = aggregations.flatMap(({ sum, avg }) => {
    const field = (sum ?? avg)?.field;
    return field ? [parseFieldPath(field.fieldPath)] : [];
  });
  const result = checkedSearch(session, structuredQuery, parent, totalled);
  const aggregateFields = Object.fromEntries(
    aggregations.map((aggregation) => {
      const { alias, count, sum, avg } = aggregation;
      if (count) return [alias, encodeValue(result.length, '')];
      const path = (sum ?? avg)?.field.fieldPath;
      if (!path) throw new StoreError('INVALID_ARGUMENT', `Unknown aggregation: ${alias}`);
      const numbers = result
        .map(({ fields }) => fieldAt(fields, parseFieldPath(path)))
        .filter((value) => typeof value === 'number');
      const total = numbers.reduce((all, number) => all + number, 0);
      const average = numbers.length ? total / numbers.length : null;
      return [alias, encodeValue(sum ? total : average, '')];
    }),
  );
  return [{ result: { aggregateFields }, readTime: encodeTime(session.documents.readTime) }];
}
