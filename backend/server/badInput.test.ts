import { readdirSync, readFileSync } from 'node:fs';
import { Agent, request } from 'node:http';
import { join } from 'node:path';
import { apiRoutes } from '../api';
import { callableFunctions } from '../functions';
import { searchRoutes } from '../search';
import { startTestBackend, type TestBackend } from '../testing';
import { MIB } from './bodies';

// Nothing leaves the machine: none of the values is a link or an e-mail address.
jest.setTimeout(300_000);

type Port = keyof TestBackend['ports'];
type Attempt = [route: string, body?: string, headers?: Record<string, string>];

const agent = new Agent({ keepAlive: true });
const auth = '/identitytoolkit.googleapis.com/v1/accounts';
const root = 'projects/demo-tavo/databases/(default)/documents';
let backend: TestBackend;
let idToken: string;
let logged: jest.SpyInstance;

function send(port: Port, [route, body = '', headers]: Attempt) {
  const [method, path] = route.split(' ');
  const length = headers?.['transfer-encoding']
    ? {}
    : { 'content-length': Buffer.byteLength(body) };
  const all = { authorization: `Bearer ${idToken}`, ...length, ...headers };
  return new Promise<{ status: number; text: string }>((resolve, reject) => {
    request({ host: '127.0.0.1', port: backend.ports[port], method, path, headers: all, agent })
      .on('response', async (answer) => {
        const text = Buffer.concat(await answer.toArray()).toString();
        resolve({ status: answer.statusCode ?? 0, text });
      })
      .on('error', reject)
      .end(body);
  });
}

beforeAll(async () => {
  backend = await startTestBackend();
  logged = jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterAll(() => {
  agent.destroy();
  return backend.close();
});

/** A super administrator whose id, and that of a thing of each kind, is "x": no check stops them early. */
beforeEach(async () => {
  await backend.reset();
  logged.mockClear();
  const { accounts, store, files } = backend.services;
  accounts.create({ uid: 'x', email: 'x@example.com', claims: { adminRole: 'super_admin' } });
  const own = { name: 'X', owner_uid: 'x', creator_id: 'x', user_id: 'x', collaborators: ['x'] };
  for (const things of ['recipes', 'folders', 'groceryList', 'mealplan', 'creators']) {
    store.set(`${things}/x`, own);
  }
  files.write('users/x/photo', new Uint8Array(9), 'image/png');
  const token = JSON.stringify({ token: accounts.customToken('x') });
  ({ idToken } = JSON.parse(
    (await send('auth', [`POST ${auth}:signInWithCustomToken`, token])).text,
  ));
});

const deep = `${'{"a":'.repeat(5000)}1${'}'.repeat(5000)}`;
const broken = ['', '{', 'null', '7', '[null]', '"x"', deep];
const odd: unknown[] = [
  null,
  7,
  -1.5,
  true,
  '',
  'a/b',
  '`',
  [],
  [null],
  [{}],
  {},
  { toString: 1 },
  { a: [7] },
];

/** The message with each of its parts in turn left out, or replaced by each odd value. */
function spoiled(message: unknown): unknown[] {
  if (typeof message !== 'object' || message === null) return [];
  return Object.entries(message).flatMap(([key, part]) =>
    [undefined, ...odd, ...spoiled(part)].map((other) =>
      Object.assign(Array.isArray(message) ? [...message] : { ...message }, { [key]: other }),
    ),
  );
}

/** Every word of the code in these folders that may name a field, so that new paths are tried too. */
const namesIn = (...folders: string[]) => [
  ...new Set(
    folders
      .map((folder) => join(__dirname, '..', folder))
      .flatMap((folder) =>
        readdirSync(folder, { recursive: true }).map((file) => join(folder, String(file))),
      )
      .filter((file) => /(?<!test)\.ts$/.test(file))
      .flatMap((file) => readFileSync(file, 'utf8').match(/\b[a-z]\w+/g) ?? []),
  ),
];

/** All fields odd; and all but the ids, which lead further in. */
function oddBodies(names: string[], known: Record<string, unknown> = {}) {
  const ids = names.filter((name) => /(id|token)$/i.test(name)).map((name) => [name, 'x']);
  return odd.flatMap((value) => {
    const body = Object.fromEntries(names.map((name) => [name, value]));
    return [body, { ...body, ...Object.fromEntries(ids), ...known }];
  });
}

const attemptsAt = (routes: string[], bodies: unknown[]) =>
  routes.flatMap((route) =>
    [...broken, ...bodies.map((body) => JSON.stringify(body))].map(
      (body): Attempt => [route, body],
    ),
  );

const addresses = [
  '/%',
  '/%00',
  '/%25',
  '//',
  '//[',
  '*',
  '/a/%E0%A4',
  '/a/%25/b',
  `/${'a'.repeat(5000)}`,
  '/console.css/a',
  '/app/%25',
  '/?a=%',
];
const oddAddresses = ['GET', 'POST', 'DELETE'].flatMap((method) =>
  addresses.map((path): Attempt => [`${method} ${path}`]),
);

const [name, field, one] = [
  `${root}/users/x/settings/a`,
  { fieldPath: 'a' },
  { integerValue: '1' },
];
const time = '2026-01-01T00:00:00Z';
const values = [{ timestampValue: time }, { referenceValue: name }, { bytesValue: 'AA==' }];
const commit = {
  writes: [
    {
      update: { name, fields: { a: { mapValue: { fields: { b: { arrayValue: { values } } } } } } },
      updateMask: { fieldPaths: ['a'] },
      updateTransforms: [
        { ...field, increment: one },
        { ...field, appendMissingElements: { values: [one] } },
      ],
    },
  ],
};
const structuredQuery = {
  from: [{ collectionId: 'recipes' }],
  where: {
    compositeFilter: {
      op: 'OR',
      filters: [
        { fieldFilter: { field, op: 'IN', value: one } },
        { unaryFilter: { field, op: 'IS_NULL' } },
      ],
    },
  },
  orderBy: [{ field }],
  startAt: { values: [one] },
  limit: 1,
};
const storeRequests = {
  commit: [commit, { writes: [{ verify: name, currentDocument: { updateTime: time } }] }],
  batchGet: [{ documents: [name] }],
  runQuery: [{ structuredQuery }],
  runAggregationQuery: [
    {
      structuredAggregationQuery: {
        structuredQuery: { from: structuredQuery.from },
        aggregations: [{ alias: 'a', sum: { field } }],
      },
    },
  ],
  constructor: [],
};
const onChannel = (kind: string, message: unknown, count = '1'): Attempt => [
  `POST /google.firestore.v1.Firestore/${kind}/channel?database=${root}`,
  String(
    new URLSearchParams({
      headers: `Authorization:Bearer ${idToken}`,
      count,
      ofs: '0',
      req0___data__: JSON.stringify(message),
    }),
  ),
];

const files = '/v0/b/b/o';
const details = {
  contentType: 'image/png',
  cacheControl: 'no-cache',
  contentDisposition: 'inline',
  metadata: { a: 'b' },
};
const authCalls =
  'signUp signInWithPassword signInWithCustomToken signInWithIdp lookup update createAuthUri sendOobCode resetPassword';
/** Last, since the others need what these end. */
const ending = (route: string) => Number(/delete|remove/.test(route));

const attempts: Record<Port, () => Attempt[]> = {
  firestore: () => [
    ...Object.entries(storeRequests).flatMap(([call, messages]) =>
      attemptsAt([`POST /v1/${root}:${call}`], messages.flatMap(spoiled)),
    ),
    ...[
      ...odd,
      ...spoiled({
        addTarget: {
          targetId: 2,
          query: { parent: root, structuredQuery: { from: structuredQuery.from } },
        },
      }),
    ].map((message) => onChannel('Listen', message)),
    ...[...odd, ...spoiled({ writes: [{ delete: name }] })].map((message) =>
      onChannel('Write', message),
    ),
    onChannel('Write', {}, '1e15'),
  ],
  auth: () =>
    attemptsAt(
      [
        ...authCalls.split(' ').map((call) => `POST ${auth}:${call}`),
        'POST /securetoken.googleapis.com/v1/token',
        `POST ${auth}:delete`,
      ],
      oddBodies(namesIn('auth'), { idToken }),
    ),
  storage: () => [
    ...attemptsAt(
      [`PATCH ${files}/users%2Fx%2Fphoto`],
      [...spoiled(details), { contentType: 'a\nb' }, { cacheControl: '€' }],
    ).flatMap((change): Attempt[] => [
      change,
      ['GET /b/users/x/photo', '', { range: 'bytes=99999999999999999999-' }],
      ['GET /b/users/x/photo'],
    ]),
    ...['multipart', 'resumable', 'other'].flatMap((protocol) =>
      attemptsAt(
        [`POST ${files}?name=users/x/a`, `POST ${files}`, `POST ${files}?upload_id=a`],
        [],
      ).map(
        ([route, body]): Attempt => [
          route,
          body,
          { 'x-goog-upload-protocol': protocol, 'content-type': 'a; boundary=1' },
        ],
      ),
    ),
    [`GET ${files}?prefix=users/x/&maxResults=-1&pageToken=%&delimiter=%00`],
  ],
  functions: () => {
    const bodies = oddBodies(namesIn('api', 'search', 'functions'));
    const routes = [
      ...Object.keys(searchRoutes),
      ...Object.keys(apiRoutes).map((route) => route.replace(' ', ' /api')),
    ];
    const calls = Object.keys(callableFunctions).map((call) => `POST /p/r/${call}`);
    return [
      ...attemptsAt(
        calls,
        [...odd, ...bodies].map((data) => ({ data })),
      ),
      ...attemptsAt(['POST /streams/x', 'POST /streams/a%2Fb'], []),
      ...attemptsAt(
        routes.map((route) => route.replace(/:\w+/g, 'x')).sort((a, b) => ending(a) - ending(b)),
        bodies,
      ),
    ];
  },
  console: () => [
    ...attemptsAt(
      [
        'POST /events',
        'POST /share',
        'POST /open',
        'POST /accounts/x/sign-in',
        'PATCH /accounts/y',
        'PUT /config/a',
        'DELETE /config/a',
        'POST /recipes/a%2Fb/take-down',
      ],
      oddBodies(namesIn('console')),
    ),
    ...attemptsAt(
      ['POST /accounts'],
      spoiled({
        email: undefined,
        username: undefined,
        password: undefined,
        claims: {},
        recipes: 0,
        onboarded: true,
      }),
    ),
    ['GET /events?a=b'],
    ['GET /accounts'],
  ],
};

test.each(Object.keys(attempts) as Port[])(
  '%s refuses malformed requests with a sentence',
  async (port) => {
    const faults = new Map<string, string>();
    for (const attempt of [...oddAddresses, ...attempts[port]()]) {
      const { status, text } = await send(port, attempt);
      const isSilent = status >= 400 && status !== 416 && !/[a-z]{3}/i.test(text);
      const crash = logged.mock.calls.flat().find((part) => part instanceof Error);
      if (status >= 500 || isSilent || crash) {
        faults.set(
          attempt[0].slice(0, 99),
          `${status} for ${attempt[1]?.slice(0, 99)}: ${crash?.stack?.slice(0, 300)}`,
        );
      }
      logged.mockClear();
    }
    expect(Object.fromEntries(faults)).toEqual({});
  },
);

test.each<[Port, string, number, number]>([
  ['firestore', `POST /v1/${root}:commit`, 17, 400],
  ['auth', `POST ${auth}:signUp`, 1, 413],
  ['storage', `PATCH ${files}/users%2Fx%2Fphoto`, 2, 413],
  ['functions', 'POST /api/process_manual_recipe', 3, 413],
  ['console', 'POST /events', 2, 413],
])('%s refuses %s of %d MiB, with or without a length', async (port, route, size, status) => {
  for (const headers of [undefined, { 'transfer-encoding': 'chunked' }]) {
    const answer = await send(port, [route, `{${' '.repeat(size * MIB)}}`, headers]);
    expect(answer).toEqual({ status, text: expect.stringContaining('is larger than') });
  }
});

test.each<[Port, string]>([
  ['storage', `POST ${files}?name=users/x/film`],
  ['functions', 'POST /streams/x'],
  ['functions', 'POST /api/process_recipe_image_async'],
  ['firestore', `POST /v1/${root}:commit`],
])('%s keeps little of what comes without a sign-in: %s', async (port, route) => {
  const headers = { authorization: '', 'transfer-encoding': 'chunked' };
  const { text } = await send(port, [route, `{${' '.repeat(2 * MIB)}}`, headers]);
  expect(text).toContain('is larger than 1 MiB');
});

test('a body without a length that fits is read', async () => {
  const chunked = { 'transfer-encoding': 'chunked' };
  const { text } = await send('auth', [
    `POST ${auth}:lookup`,
    JSON.stringify({ idToken }),
    chunked,
  ]);
  expect(text).toContain('x@example.com');
});

const prototype = '{"__proto__":{"mapValue":{"fields":{"a":{"booleanValue":true}}}}}';
const YEAR_20000 = '+020000-01-01T00:00:00Z';

test.each([
  ['a field that would become the prototype', 'users/x/recipes/a', prototype],
  ['a reference to no document', 'users/x/recipes/a', '{"a":{"referenceValue":"recipes"}}'],
  [
    'a time that the SDK cannot read',
    'users/x/recipes/a',
    `{"a":{"timestampValue":"${YEAR_20000}"}}`,
  ],
  [
    'a text that would become such a time',
    'users/x',
    `{"created_at":{"stringValue":"${YEAR_20000}"}}`,
  ],
])('%s is not stored', async (_, path, fields) => {
  const body = `{"writes":[{"update":{"name":"${root}/${path}","fields":${fields}}}]}`;
  expect((await send('firestore', [`POST /v1/${root}:commit`, body])).status).toBe(400);
});

const setting = { update: { name } };

test.each([
  ['a change of', { updateMask: { fieldPaths: ['__proto__.a'] } }],
  ['a sum in', { updateTransforms: [{ fieldPath: '__proto__.a', increment: one }] }],
])('%s what would become the prototype is refused', async (_, change) => {
  const body = JSON.stringify({ writes: [{ ...setting, ...change }] });
  expect((await send('firestore', [`POST /v1/${root}:commit`, body])).status).toBe(400);
});

const numbers = Array.from({ length: 30_000 }, (_, i) => ({ integerValue: `${i}` }));
const records = numbers.slice(0, 18_000).map((i) => ({ mapValue: { fields: { i } } }));
const fieldPaths = Array.from({ length: 8000 }, (_, i) => `field${i}`);
const fields = Object.fromEntries(fieldPaths.map((path) => [path, one]));

// Each took minutes, or more memory than there is.
test.each<[string, string, object]>([
  [
    'changes thousands of fields',
    'commit',
    { writes: [{ update: { name, fields }, updateMask: { fieldPaths } }] },
  ],
  [
    'adds thousands of values to a list',
    'commit',
    {
      writes: [
        {
          ...setting,
          updateTransforms: [
            { fieldPath: 'a', appendMissingElements: { values: numbers } },
            { fieldPath: 'a', removeAllFromArray: { values: numbers } },
          ],
        },
      ],
    },
  ],
  [
    'adds to a long list hundreds of times',
    'commit',
    {
      writes: [
        {
          update: { name, fields: { a: { arrayValue: { values: records } } } },
          updateTransforms: numbers
            .slice(0, 500)
            .map((i) => ({ fieldPath: 'a', appendMissingElements: { values: [i] } })),
        },
      ],
    },
  ],
  ['names a document thousands of times', 'batchGet', { documents: fieldPaths.map(() => name) }],
  [
    'asks for a record of thousands of fields',
    'runQuery',
    {
      structuredQuery: {
        from: structuredQuery.from,
        where: { fieldFilter: { field, op: 'EQUAL', value: { mapValue: { fields } } } },
      },
    },
  ],
])('who %s holds up nobody', async (_, call, body) => {
  const { store } = backend.services;
  store.set('users/x/settings/a', { text: 'x'.repeat(10_000) });
  for (let i = 0; i < 3000; i++) store.set(`recipes/${i}`, { a: { b: i } });
  const before = process.cpuUsage().user;
  const { status, text } = await send('firestore', [
    `POST /v1/${root}:${call}`,
    JSON.stringify(body),
  ]);
  expect(status).toBe(200);
  expect(text.length).toBeLessThan(MIB);
  expect(process.cpuUsage().user - before).toBeLessThan(15e6);
});
