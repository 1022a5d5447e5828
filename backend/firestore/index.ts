import type { RequestListener } from 'node:http';
import type { AccessRule, Caller, DocumentStore } from '../types';

export type DocumentStoreOptions = {
  /** The SQLite file; without one everything is kept in memory. */
  file?: string;
  /** The project whose documents `store` holds. Other project ids get their own data beside it. */
  projectId: string;
  /** The user of an ID token; undefined (or a throw) when the token is not valid. */
  verify: (token: string) => Caller | undefined;
  rules: AccessRule[];
};

export type DocumentStoreServer = {
  store: DocumentStore;
  /** Answers the Firebase SDK: `http.createServer(handle).listen(8080)`. */
  handle: RequestListener;
  close(): void;
};

export function createDocumentStore(_options: DocumentStoreOptions): DocumentStoreServer {
  throw new Error('not built yet');
}
