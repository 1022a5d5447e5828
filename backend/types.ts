/** What the parts of the local back end know of each other. */

/** A stored value. Dates are timestamps; whole numbers and fractions are both `number`. */
export type Value =
  | null
  | boolean
  | number
  | string
  | Date
  | Uint8Array
  | Reference
  | Change
  | Value[]
  | { [key: string]: Value | undefined };

export type Fields = { [key: string]: Value | undefined };

/** Points at another document by its path, for example `recipes/abc`. */
export class Reference {
  constructor(readonly path: string) {}
}

/** A field value that depends on what is stored: use `increment`, `arrayUnion` and their like. */
export class Change {
  constructor(
    readonly kind: 'increment' | 'arrayUnion' | 'arrayRemove' | 'serverTime' | 'delete',
    readonly operand: Value = null,
  ) {}
}
export const increment = (by: number) => new Change('increment', by);
export const arrayUnion = (...items: Value[]) => new Change('arrayUnion', items);
export const arrayRemove = (...items: Value[]) => new Change('arrayRemove', items);
export const serverTime = () => new Change('serverTime');
export const deleteField = () => new Change('delete');

export type Snapshot = {
  id: string;
  path: string;
  fields: Fields;
  createTime: Date;
  updateTime: Date;
};

export type Operator = '==' | '!=' | '<' | '<=' | '>' | '>=' | 'in' | 'array-contains';
export type Query = {
  /** A collection's path; with `group` only its name. */
  from: string;
  group?: boolean;
  where?: [field: string, operator: Operator, value: Value][];
  orderBy?: [field: string, direction: 'asc' | 'desc'][];
  limit?: number;
};

/** A query's conditions as the SDK sends them. */
export type Filter =
  | { field: string[]; operator: OperatorName; operand: Value }
  | { join: 'AND' | 'OR'; filters: Filter[] };
export type OperatorName =
  | 'EQUAL'
  | 'NOT_EQUAL'
  | `${'LESS' | 'GREATER'}_THAN${'' | '_OR_EQUAL'}`
  | 'IN'
  | 'NOT_IN'
  | 'ARRAY_CONTAINS'
  | 'ARRAY_CONTAINS_ANY';

/** The document store as the back end's own code uses it: no access rules, all calls at once. */
export interface DocumentStore {
  get(path: string): Snapshot | undefined;
  query(query: Query): Snapshot[];
  count(query: Query): number;
  /** Adds a document under a new id and gives the id. */
  add(collection: string, fields: Fields): string;
  set(path: string, fields: Fields, options?: { merge?: boolean }): void;
  /** Dotted keys reach into nested records. Throws when the document does not exist. */
  update(path: string, fields: Fields): void;
  delete(path: string): void;
  /** Deletes the document and everything below it. */
  deleteTree(path: string): void;
  /** All writes inside hold or none does; listeners hear of them together. */
  transaction<T>(work: () => T): T;
  /** Calls back after each committed change of a document that fits the pattern, e.g. `users/{uid}/recipes/{id}`. */
  onChange(pattern: string, handler: (change: DocumentChange) => void): () => void;
}

export type DocumentChange = {
  path: string;
  params: Record<string, string>;
  before: Snapshot | undefined;
  after: Snapshot | undefined;
};

/** The signed-in user of a request, as the ID token says. */
export type Caller = {
  uid: string;
  email?: string;
  claims: Record<string, unknown>;
};

export type DocumentReader = Pick<DocumentStore, 'get' | 'query' | 'count'>;

/** Who may do what with the documents that fit `path`. What is not listed is refused. */
export type AccessRule = {
  /** A query of all collections of one name has two stars in the place of their parents. */
  path: string;
  /** One document read by its path. */
  get?: Condition;
  /** A query that finds only what the caller may read, as its path and its filters show. */
  list?: Condition;
  /** Any other query that is answered, as if there were no documents but those that `get` allows. */
  sift?: Condition;
  create?: Condition;
  update?: Condition;
  delete?: Condition;
  /** What must hold between a change of this document and the others of its batch or transaction. */
  commit?: CommitCondition;
};

export type Condition = (request: AccessRequest) => boolean;
export type AccessRequest = {
  caller: Caller | undefined;
  path: string;
  params: Record<string, string>;
  /** The document as it is stored now; undefined when there is none, and for a query. */
  existing?: Fields;
  /** The document as it would be after the write. */
  next?: Fields;
  query?: { filter?: Filter };
  store: DocumentReader;
};

export type FieldsChange = { path: string; before: Fields | undefined; after: Fields | undefined };
/** The store holds what it will after the commit. */
export type CommitCondition = (
  change: FieldsChange,
  commit: { caller: Caller | undefined; changes: FieldsChange[]; store: DocumentReader },
) => boolean;

export type UserRecord = {
  uid: string;
  email?: string;
  displayName?: string;
  photoUrl?: string;
  disabled?: boolean;
  providers: string[];
  claims: Record<string, unknown>;
  createdAt: Date;
};

export interface Accounts {
  get(uid: string): UserRecord | undefined;
  byEmail(email: string): UserRecord | undefined;
  create(account: {
    uid?: string;
    email?: string;
    password?: string;
    displayName?: string;
    photoUrl?: string;
    claims?: Record<string, unknown>;
  }): UserRecord;
  /** Oldest first. */
  list(): UserRecord[];
  delete(uid: string): void;
  /** They are in the user's ID tokens from the next refresh on. */
  setClaims(uid: string, claims: Record<string, unknown>): void;
  setDisabled(uid: string, disabled: boolean): void;
  /** The person has shown that the e-mail address is theirs. Ends what others began with it. */
  confirmEmail(uid: string): void;
  /** A token with which the app signs in as this user; `claims` hold for that session. */
  customToken(uid: string, claims?: Record<string, unknown>): string;
  /** Throws when the token is missing, broken, expired or its user is gone or disabled. */
  verify(idToken: string): Caller;
  onCreate(handler: (user: UserRecord) => void): void;
  onDelete(handler: (user: UserRecord) => void): void;
}

export interface Files {
  read(path: string): { bytes: Uint8Array; contentType: string } | undefined;
  write(path: string, bytes: Uint8Array, contentType: string): void;
  list(prefix: string): string[];
  delete(path: string): void;
}

export interface Mailbox {
  send(mail: { to: string; subject: string; text: string; code?: string }): void;
}

/** Everything that an HTTP path, a callable function, a trigger or a seed may use. */
export type Services = {
  store: DocumentStore;
  accounts: Accounts;
  files: Files;
  mail: Mailbox;
  /** Settings of the local back end by name, with their defaults in `backend/settings.ts`. */
  settings: BackendSettings;
  now: () => Date;
};

export type BackendSettings = {
  host: string;
  /** Whether other machines may use the console and sign in with made-up Google and Apple tokens. */
  openConsole: boolean;
  ports: { firestore: number; auth: number; storage: number; functions: number; console: number };
  /** Where documents, accounts and files are kept; undefined keeps them in memory. */
  dataFolder: string | undefined;
  projectId: string;
  /** How long an import takes at least, so that its states can be seen. */
  importDelayMs: number;
  /** How long reading one page, text or picture may take before it counts as unreadable. */
  importLimitMs: number;
  /** host:port pairs that an import may fetch although they lie inside the machine or its network. */
  importAllow: string[];
  /** The development server from which the console shows the app; undefined is the built app at `/app/`. */
  appPort: number | undefined;
  /** Whether an empty back end starts with the demo data. */
  demoData: boolean;
  /** Whether each request to the HTTP back end and the functions gets a line in the output. */
  logRequests: boolean;
};

/** A refusal with an HTTP status; `fields` go into the answer beside `message`. */
export class ApiError extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly fields: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

export type ApiRequest = {
  /** Present unless the path is open to everybody. */
  caller: Caller;
  body: Record<string, unknown>;
  query: Record<string, string>;
  params: Record<string, string>;
  services: Services;
};

/** One module per domain lists its paths; keys read like `POST /follow_user`. */
export type ApiRoutes = Record<
  string,
  (request: ApiRequest) => Record<string, unknown> | Promise<Record<string, unknown>>
>;

/** Callable functions by name. `caller` is undefined when nobody is signed in. */
export type CallableFunctions = Record<
  string,
  (
    data: Record<string, unknown>,
    context: {
      caller: Caller | undefined;
      /** Where the caller has found the functions, for addresses in the answer. */
      origin: string;
      services: Services;
    },
  ) => unknown | Promise<unknown>
>;

/** What the hosted back end does by itself when something changes. */
export type Trigger = (services: Services) => void;
