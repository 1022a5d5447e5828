import {
  type DocumentData,
  DocumentReference,
  type DocumentSnapshot,
  loadBundle,
  Timestamp,
} from 'firebase/firestore';
import { FirebaseServices } from '../services';
import { bytesIn } from './copies';

// The document store's bundles are the one way to put documents into its memory without a server.
// Copies are kept in their form, so that a start has little to do.

const rootOf = (projectId = FirebaseServices.app.options.projectId) =>
  `projects/${projectId}/databases/(default)/documents/`;

function encode(value: unknown): object {
  if (value === null || value === undefined) return { nullValue: null };
  if (typeof value === 'boolean') return { booleanValue: value };
  if (typeof value === 'string') return { stringValue: value };
  if (typeof value === 'number') {
    return Number.isSafeInteger(value) && !Object.is(value, -0)
      ? { integerValue: String(value) }
      : { doubleValue: Number.isFinite(value) ? value : String(value) };
  }
  if (Array.isArray(value)) return { arrayValue: { values: value.map(encode) } };
  if (value instanceof Timestamp) {
    return { timestampValue: { seconds: value.seconds, nanos: value.nanoseconds } };
  }
  if (value instanceof DocumentReference) return { referenceValue: rootOf() + value.path };
  if (Object.getPrototypeOf(value) === Object.prototype) {
    return { mapValue: { fields: fieldsOf(value) } };
  }
  // The store has other kinds of value too, which no screen shows.
  return { nullValue: null };
}

const fieldsOf = (fields: object) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, encode(value)]));

/** A document's fields as text without line breaks. */
export const textOf = (snapshot: DocumentSnapshot<DocumentData>): string =>
  JSON.stringify(fieldsOf(snapshot.data() ?? {}));

/** Older than anything that a server says, so that its answer always wins. */
const LONG_AGO = '1970-01-01T00:00:01Z';

const element = (json: string) => bytesIn(json) + json;

/** Puts the documents, each a path with its text, into the document store's memory. */
export async function loadDocuments(documents: readonly (readonly [path: string, text: string])[]) {
  if (!documents.length) return;
  const root = rootOf();
  const body = documents
    .map(([path, text]) => {
      const name = JSON.stringify(root + path);
      const about = `{"documentMetadata":{"name":${name},"readTime":"${LONG_AGO}","exists":true}}`;
      const times = `"createTime":"${LONG_AGO}","updateTime":"${LONG_AGO}"`;
      return element(about) + element(`{"document":{"name":${name},"fields":${text},${times}}}`);
    })
    .join('');
  const metadata = {
    // A bundle of a known name would be taken for loaded.
    id: `kept-${++bundles}`,
    createTime: LONG_AGO,
    version: 1,
    totalDocuments: documents.length,
    totalBytes: bytesIn(body),
  };
  await loadBundle(FirebaseServices.firestore, element(JSON.stringify({ metadata })) + body);
}

let bundles = 0;
