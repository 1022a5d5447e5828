import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { signInWithEmailAndPassword, signOut } from 'firebase/auth';
import { callAuth, environmentSelectFirebase, FirebaseServices } from '#/core/backend/services';
import { settings } from '#/platform/settings';
import { startTestBackend, type TestBackend } from '../../../backend/testing';
import { httpApi } from './httpApi';
import { type EventType, type HttpFailureEvent, sharedEventBus } from './sharedEventBus';

type Answer = { status?: number; type?: string; body?: unknown; hangs?: boolean };
type Seen = { method?: string; url?: string; token?: string; type?: string; body: string };

let answers: Answer[];
let seen: Seen[];
let events: string[];
let server: Server;
let origin: string;
let backend: TestBackend;
let account: { email: string; password: string };

const signIn = () =>
  callAuth((auth) => signInWithEmailAndPassword(auth, account.email, account.password));

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = '';
    for await (const chunk of request) body += chunk;
    const { method, url, headers } = request;
    seen.push({ method, url, token: headers.authorization, type: headers['content-type'], body });
    const answer = answers.shift() ?? {};
    if (answer.hangs) return;
    response.writeHead(answer.status ?? 200, { 'content-type': answer.type ?? 'application/json' });
    response.end(typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body ?? {}));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  origin = `http://localhost:${port}`;

  backend = await startTestBackend();
  settings.ports.functions = port;
  environmentSelectFirebase();
  account = backend.createAccount();
  for (const type of ['API_ERROR', 'NETWORK_ERROR', 'UNAUTHORIZED_RESPONSE'] as EventType[]) {
    sharedEventBus.subscribe(type, (payload) => {
      const { url, status, error } = payload as HttpFailureEvent;
      events.push([type, url, status ?? error].join(' '));
    });
  }
});

beforeEach(async () => {
  [answers, seen, events] = [[], [], []];
  await signIn();
});

afterAll(async () => {
  server.closeAllConnections();
  server.close();
  await backend.close();
});

const page = { type: 'text/html', body: '\n  <!DOCTYPE html><html></html>' };

test.each<[string, Answer[], object, string[]]>([
  ['a record', [{ body: { data: 1 } }], { ok: true, code: 200, data: 1 }, []],
  ['a list', [{ body: [1] }], { ok: true, code: 200 }, []],
  [
    'a web page',
    [page],
    {
      ok: false,
      code: 200,
      error:
        'API route returned the web app shell instead of JSON. The backend endpoint is unavailable or misrouted.',
    },
    [],
  ],
  [
    'plain text',
    [{ type: 'text/plain', body: 'fine' }],
    { ok: false, code: 200, error: 'API route did not return JSON.' },
    [],
  ],
  [
    'a refusal with a message',
    [{ status: 400, body: { message: 'No such link', detail: 7 } }],
    { ok: false, code: 400, error: 'No such link', message: 'No such link', detail: 7 },
    [],
  ],
  [
    'a refusal without words',
    [{ status: 404, type: 'text/html', body: '<p>' }],
    { ok: false, code: 404, error: 'HTTP error! Status: 404' },
    [],
  ],
  [
    'a failure of the back end',
    [{ status: 503, body: { message: '', error: 'Busy' } }],
    { ok: false, code: 503, error: 'Busy', message: '' },
    ['API_ERROR /path 503'],
  ],
  [
    'a failure with a record as error',
    [{ status: 500, body: { error: { message: 'Broken' } } }],
    { ok: false, code: 500, error: { message: 'Broken' } },
    ['API_ERROR /path 500'],
  ],
  ['an old token', [{ status: 401 }, { body: { data: 2 } }], { ok: true, code: 200, data: 2 }, []],
  [
    'a token that stays refused',
    [
      { status: 401, body: { message: 'First' } },
      { status: 401, body: { message: 'Second' } },
    ],
    { ok: false, code: 401, error: 'Second', message: 'Second' },
    ['UNAUTHORIZED_RESPONSE /path 401'],
  ],
  [
    'silence',
    [{ hangs: true }],
    { ok: false, error: 'Request timed out' },
    ['NETWORK_ERROR /path Request timed out'],
  ],
])('%s', async (_, given, result, published) => {
  answers = [...given];
  expect(await httpApi.post('/path', {}, {}, 200)).toEqual(result);
  expect(events).toEqual(published);
  expect(seen).toHaveLength(given.length);
});

test.each([200, 400])('an answer of %i whose body never comes ends', async (status) => {
  jest.useFakeTimers();
  const headers = new Headers({ 'content-type': 'application/json' });
  const never = () => new Promise<never>(() => {});
  const head = { status, ok: status === 200, headers, json: never, text: never };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(head as unknown as Response);
  const result = httpApi.post('/path', {});
  await jest.advanceTimersByTimeAsync(45_000);
  jest.useRealTimers();
  expect(await result).toEqual({ ok: false, error: 'Request timed out' });
});

test('a refused token is renewed before the request goes out again', async () => {
  const refresh = jest.spyOn(
    FirebaseServices.auth.currentUser as object as { getIdToken(force?: boolean): Promise<string> },
    'getIdToken',
  );
  answers = [{ status: 401 }, {}];
  await httpApi.post('path', { a: 1 });
  expect(refresh.mock.calls).toEqual([[], [true], []]);
  expect(seen.map(({ url, body }) => [url, body])).toEqual([
    ['/api/path', '{"a":1}'],
    ['/api/path', '{"a":1}'],
  ]);
});

test('a caller may cancel, before and while the request is out', async () => {
  const cancelled = { ok: false, error: 'Request was cancelled' };
  expect(await httpApi.post('/path', {}, {}, 1000, AbortSignal.abort())).toEqual(cancelled);
  expect(seen).toEqual([]);

  answers = [{ hangs: true }];
  const caller = new AbortController();
  const result = httpApi.post('/path', {}, {}, 1000, caller.signal);
  setTimeout(() => caller.abort(), 50);
  expect(await result).toEqual(cancelled);
  expect(events).toEqual(Array(2).fill('NETWORK_ERROR /path Request was cancelled'));
});

test('the query is written from the values that are there', async () => {
  await httpApi.get('/path', { q: 'a b&c', page: 0, all: false, none: null, missing: undefined });
  await httpApi.get('/path?kept=1', { none: null });
  expect(seen.map(({ url }) => url)).toEqual([
    '/api/path?q=a+b%26c&page=0&all=false',
    '/api/path?kept=1',
  ]);
});

test('only our own back end gets the token', async () => {
  const given = { Authorization: 'Bearer given', 'Content-Type': 'text/plain' };
  const elsewhere = `${origin}/api/path`;
  await httpApi.post('/path', {}, given);
  await httpApi.post(elsewhere, {}, given);
  await callAuth(signOut);
  await httpApi.post('/path', {}, given);
  expect(seen.map(({ token, type }) => [token, type])).toEqual([
    [expect.stringMatching(/^Bearer ey/), 'text/plain'],
    ['Bearer given', 'text/plain'],
    ['Bearer given', 'text/plain'],
  ]);
});
