import type { Access } from '../rules/access';
import { type Caller, Change, type Fields } from '../types';
import type { Stream } from './channel';
import { type Doc, type Documents, dateOf } from './documents';
import { denied, invalid, StoreError } from './errors';
import { applyChange, changing, fieldAt, parseFieldPath } from './fields';
import { documentPath, MOST_TRANSFORMS, MOST_WRITES } from './limits';
import type { Search } from './search';
import {
  decodeFields,
  decodeTime,
  decodeValue,
  encodeTime,
  encodeValue,
  pathOf,
  rootOf,
  type WireFields,
  type WireValue,
} from './wire';

type Transform = {
  fieldPath: string;
  setToServerValue?: 'REQUEST_TIME';
  increment?: WireValue;
  appendMissingElements?: { values?: WireValue[] };
  removeAllFromArray?: { values?: WireValue[] };
};
export type Write = {
  update?: { name: string; fields?: WireFields };
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: Transform[];
  delete?: string;
  /** A document that a transaction has read and leaves alone. */
  verify?: string;
  currentDocument?: { exists?: boolean; updateTime?: string };
};

type WriteResult = { updateTime?: string; transformResults?: WireValue[] };

/** What a request may touch, and on whose behalf. */
export type Session = {
  project: string;
  documents: Documents;
  access: Access;
  caller: Caller | undefined;
  /** Refuses a query that the hosted store couldn't answer. */
  checkIndexes: (search: Search, totalled?: string[][]) => void;
};

/** Takes batches of writes in turn. After a refusal the client opens a new stream for the rest. */
export class WriteStream implements Stream {
  constructor(
    private readonly session: Session,
    private readonly send: (message: object) => void,
  ) {}

  receive({ writes }: { writes?: Write[] }): void {
    const streamToken = Buffer.from(String(this.session.documents.readTime)).toString('base64');
    // The first message only says hello.
    if (writes) this.send({ streamToken, ...commitWrites(this.session, writes) });
    else this.send({ streamId: '1', streamToken });
  }

  close(): void {}
}

/** Carries out all writes or none of them. */
export function commitWrites(session: Session, writes: Write[] = []) {
  const { documents, access, caller } = session;
  if (writes.length > MOST_WRITES) {
    throw invalid(`At most ${MOST_WRITES} writes are allowed at once.`);
  }
  const transformed = new Map<string, number>();
  for (const write of writes) {
    const path = pathIn(write);
    const transforms = (transformed.get(path) ?? 0) + (write.updateTransforms?.length ?? 0);
    if (transforms > MOST_TRANSFORMS) {
      throw invalid(`At most ${MOST_TRANSFORMS} fields of a document may be transformed at once.`);
    }
    transformed.set(path, transforms);
  }
  return documents.transaction((time) => {
    const before = new Map(writes.map(pathIn).map((path) => [path, documents.get(path)]));
    const writeResults = writes.map((write) => applyWrite(session, write, dateOf(time)));
    const changes = [...before]
      .map(([path, doc]) => ({ path, before: doc?.fields, after: documents.get(path)?.fields }))
      .filter((change) => change.before !== change.after);
    access.checkCommit(caller, changes);
    return { writeResults, commitTime: encodeTime(time) };
  });
}

const pathIn = (write: Write) =>
  documentPath(pathOf(write.update?.name ?? write.delete ?? write.verify ?? ''));

function applyWrite(session: Session, write: Write, now: Date): WriteResult {
  const { documents, access, caller } = session;
  const path = pathIn(write);
  const before = documents.get(path);
  const failure = unmetCondition(write, path, before);
  // Whether a document exists and when it changed is told only to those who may read it.
  const tells = failure || write.verify !== undefined;
  if (tells && !access.mayGet(caller, path, before?.fields)) throw denied();
  if (failure) throw failure;
  if (write.verify !== undefined) return {};
  if (!write.update) {
    access.checkWrite(caller, path, before?.fields, undefined);
    documents.delete(path);
    return {};
  }
  const transformResults: WireValue[] = [];
  const { fields, set } = updatedFields(write, before?.fields ?? {});
  for (const transform of write.updateTransforms ?? []) {
    const field = parseFieldPath(transform.fieldPath);
    const change = changeOf(transform);
    const value = applyChange(fieldAt(fields, field), change, now) ?? null;
    set(field, value);
    transformResults.push(
      encodeValue(Array.isArray(value) ? null : value, rootOf(session.project)),
    );
  }
  access.checkWrite(caller, path, before?.fields, fields);
  const { updated } = documents.put(path, fields);
  return { updateTime: encodeTime(updated), transformResults };
}

function unmetCondition({ currentDocument }: Write, path: string, before: Doc | undefined) {
  const { exists, updateTime } = currentDocument ?? {};
  if (exists === true && !before) {
    return new StoreError('NOT_FOUND', `No document to update: ${path}`);
  }
  if (exists === false && before) {
    return new StoreError('ALREADY_EXISTS', `Document already exists: ${path}`);
  }
  // Also when the document is gone: transactions start anew on this code, not on "not found".
  if (updateTime !== undefined && before?.updated !== decodeTime(updateTime)) {
    return new StoreError('ABORTED', `The document has changed since: ${path}`);
  }
  return undefined;
}

function updatedFields({ update, updateMask }: Write, before: Fields) {
  const given = decodeFields(update?.fields);
  const changed = changing(updateMask ? before : given);
  for (const fieldPath of updateMask?.fieldPaths ?? []) {
    const path = parseFieldPath(fieldPath);
    changed.set(path, fieldAt(given, path));
  }
  return changed;
}

function changeOf(transform: Transform): Change {
  const { increment, appendMissingElements, removeAllFromArray } = transform;
  if (increment) return new Change('increment', decodeValue(increment));
  if (appendMissingElements) return new Change('arrayUnion', listOf(appendMissingElements));
  if (removeAllFromArray) return new Change('arrayRemove', listOf(removeAllFromArray));
  if (transform.setToServerValue) return new Change('serverTime');
  throw new StoreError('INVALID_ARGUMENT', `Unknown change of ${transform.fieldPath}`);
}

const listOf = ({ values = [] }: { values?: WireValue[] }) => values.map(decodeValue);
