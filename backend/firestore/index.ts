import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import { Access } from '../rules/access';
import { readBody, tooLarge } from '../server/bodies';
import type { AccessRule, Caller, DocumentStore } from '../types';
import { Channels } from './channel';
import { DocumentFile } from './database';
import { Documents } from './documents';
import { describeFailure, invalid, StoreError } from './errors';
import { type IndexFile, missingIndex } from './indexes';
import { ListenStream } from './listen';
import { mostBytes, readMessage } from './messages';
import { requests } from './requests';
import type { Search } from './search';
import { LocalStore } from './store';
import { type Session, WriteStream } from './writes';

export type DocumentStoreOptions = {
  /** The SQLite file; without one everything is kept in memory. */
  file?: string;
  /** The project whose documents `store` holds. Other project ids get their own data beside it. */
  projectId: string;
  /** The user of an ID token; undefined (or a throw) when the token is not valid. */
  verify: (token: string) => Caller | undefined;
  rules: AccessRule[];
  /** Without them every query is answered. */
  indexes?: IndexFile;
};

export type DocumentStoreServer = {
  store: DocumentStore;
  /** Answers the Firebase SDK: `http.createServer(handle).listen(8080)`. */
  handle: RequestListener;
  /** What the indexes lacked for the queries so far. */
  missingIndexes: ReadonlySet<string>;
  close(): void;
};

type Project = Omit<Session, 'caller'> & { store: DocumentStore };

export function createDocumentStore(options: DocumentStoreOptions): DocumentStoreServer {
  const { file, projectId, verify, rules, indexes } = options;
  const database = new DocumentFile(file);
  const projects = new Map<string, Project>();
  const missingIndexes = new Set<string>();

  function checkIndexes(search: Search, totalled?: string[][]): void {
    const missing = indexes && missingIndex(indexes, search, totalled);
    if (!missing) return;
    if (!missingIndexes.has(missing)) console.error(missing);
    missingIndexes.add(missing);
    throw new StoreError('FAILED_PRECONDITION', missing);
  }

  const projectOf = (project: string): Project => {
    const documents = new Documents(database.read(project), (changes) =>
      database.write(project, changes),
    );
    const store = new LocalStore(documents);
    return { project, documents, store, access: new Access(rules, store), checkIndexes };
  };

  const open = (id: string): Project => {
    const project = projects.get(id) ?? projectOf(id);
    projects.set(id, project);
    return project;
  };

  function callerOf(authorization: string | undefined): Caller | undefined {
    if (!authorization) return undefined;
    let caller: Caller | undefined;
    try {
      caller = verify(authorization.replace(/^Bearer\s+/i, ''));
    } catch {
      caller = undefined;
    }
    // On this code the SDK fetches a new token and tries once more.
    if (!caller) throw new StoreError('UNAUTHENTICATED', 'The ID token is not valid.');
    return caller;
  }

  const sessionOf = (project: string, authorization: string | undefined): Session => ({
    ...open(project),
    caller: callerOf(authorization),
  });

  const channels = new Channels((kind, database, authorization, send) => {
    const session = sessionOf(database.split('/')[1] ?? projectId, authorization);
    return kind === 'Listen' ? new ListenStream(session, send) : new WriteStream(session, send);
  }, callerOf);

  async function answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const url = new URL(request.url ?? '/', 'http://localhost');
    const path = decodeURIComponent(url.pathname);
    const kind = path.match(/\.Firestore\/(Listen|Write)\/channel$/)?.[1];
    if (kind) return channels.handle(kind, url.searchParams, request, response);

    const [, parent = '', project = '', name = ''] =
      path.match(/^\/v1\/(projects\/([^/]+)\/databases\/[^/]+\/documents.*):(\w+)$/) ?? [];
    const run = Object.hasOwn(requests, name) ? requests[name] : undefined;
    if (!run) throw new StoreError('NOT_FOUND', 'The document store has no such address.');
    const session = sessionOf(project, request.headers.authorization);
    const limit = mostBytes(session.caller !== undefined);
    const body = await readBody(request, limit);
    if (!body) throw invalid(tooLarge(limit));
    const message = readMessage(name, body.toString());
    const result = run(session, message as never, parent);
    response.end(JSON.stringify(result));
  }

  return {
    store: open(projectId).store,
    missingIndexes,
    handle(request, response) {
      allowOtherOrigins(request, response);
      if (request.method === 'OPTIONS') return void response.writeHead(204).end();
      answer(request, response).catch((error: unknown) => {
        // A client that has hung up is no failure.
        if (response.destroyed) return;
        const { httpStatus, status, message } = describeFailure(error);
        if (response.headersSent) return;
        response.writeHead(httpStatus);
        response.end(JSON.stringify({ error: { code: httpStatus, status, message } }));
      });
    },
    close() {
      channels.close();
      database.close();
    },
  };
}

/** The browser app comes from another port. */
function allowOtherOrigins({ headers }: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', headers.origin ?? '*');
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader(
    'Access-Control-Allow-Headers',
    headers['access-control-request-headers'] ?? '*',
  );
  response.setHeader('Access-Control-Expose-Headers', 'X-HTTP-Session-Id');
  response.setHeader('Access-Control-Max-Age', '3600');
}
