import { startTestBackend, type TestBackend } from '../testing';
import { createFeed } from './feed';
import { createRecorder } from './recorder';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

async function send(
  method: string,
  path: string,
  body?: unknown,
  headers?: Record<string, string>,
) {
  const answer = await fetch(backend.urls.console + path, {
    method,
    headers,
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return { status: answer.status, body: await answer.json().catch(() => undefined) };
}

test('a shared link reaches the app that listens', async () => {
  await send('POST', '/share', { url: 'https://soup.test/', to: 'anna' });
  const stop = new AbortController();
  const { body } = await fetch(`${backend.urls.console}/shares?app=anna`, { signal: stop.signal });
  const reader = body?.getReader();
  let received = '';
  while (!received.includes('data:')) {
    received += new TextDecoder().decode((await reader?.read())?.value);
  }
  stop.abort();
  const message = { type: 'share', share: { url: 'https://soup.test/' } };
  expect(JSON.parse(/data: (.*)/.exec(received)?.[1] ?? '')).toEqual(message);
});

test.each([
  { url: 'soup' },
  { text: ' ' },
  { images: [] },
  { images: ['https://a.test/b.png'] },
  {},
])('refuses to share %j', async (share) => {
  expect(await send('POST', '/share', share)).toMatchObject({ status: 400 });
});

test('the samples show inside the app, also where that has a port of its own', async () => {
  const samples = encodeURIComponent(`${backend.urls.console}/samples/`);
  const { body } = await send('GET', `/framing?url=${samples}`);
  expect(body).toEqual({ mayBeFramed: true });
});

test('recorded events come back in order, also one service alone', async () => {
  await send('POST', '/events', [
    { service: 'analytics', call: 'capture', name: 'user_login' },
    { service: 'marketing', call: 'identify' },
  ]);
  await send('POST', '/events', { service: 'analytics', call: 'capture', name: 'user_logout' });
  const names = async (path: string) =>
    (await send('GET', path)).body.map((event: { name?: string }) => event.name);
  expect(await names('/events')).toEqual(['user_login', undefined, 'user_logout']);
  expect(await names('/events?service=analytics')).toEqual(['user_login', 'user_logout']);
});

test('makes accounts that are ready to use', async () => {
  const account = {
    email: 'Ida@example.com',
    username: 'Ida',
    onboarded: true,
    claims: { demoMode: true },
  };
  const { body } = await send('POST', '/accounts', account);
  const { accounts, store } = backend.services;
  expect(accounts.get(body.uid)).toMatchObject({
    email: 'ida@example.com',
    claims: { demoMode: true },
  });
  expect(store.get(`users/${body.uid}`)?.fields).toMatchObject({
    username: 'ida',
    onboarding_complete: true,
  });
  expect(await send('POST', '/accounts', account)).toMatchObject({ status: 409 });
  expect(accounts.list()).toHaveLength(1);
});

test('a changed configuration reaches the app until its default is back', async () => {
  const variant = async () => {
    const answer = await fetch(`${backend.urls.functions}/config`);
    return ((await answer.json()) as Record<string, string>).onboarding_variant;
  };
  await fetch(`${backend.urls.console}/config/onboarding_variant`, { method: 'PUT', body: 'B' });
  expect(await variant()).toBe('B');
  await send('DELETE', '/config/onboarding_variant');
  expect(await variant()).toBe('A');
});

test('whoever calls this machine by another name is led on by that name', async () => {
  const called = (port: 'console' | 'functions', path: string) =>
    fetch(`http://localhost:${backend.ports[port]}${path}`, { redirect: 'manual' });
  const { onboarding_demo_recipe: demo } = await (await called('functions', '/config')).json();
  expect(demo).toContain(`"http://localhost:${backend.ports.console}/demo/`);

  backend.services.settings.appPort = 8081;
  const link = await called('console', '/s/soup?a=b');
  backend.services.settings.appPort = undefined;
  expect(link.headers.get('location')).toBe('http://localhost:8081/s/soup?a=b');
});

test.each([
  ['GET', '/mail'],
  ['POST', '/share'],
  ['POST', '/reset'],
])('a foreign page gets nothing from %s %s', async (method, path) => {
  const answer = await send(method, path, undefined, { origin: 'https://evil.example' });
  expect(answer).toEqual({ status: 403, body: { message: 'Only for pages on this machine.' } });
});

test.each(['/..%2fserver.ts', '/nothing'])('has no page %s', async (path) => {
  expect((await send('GET', path)).status).toBe(404);
});

test('serves no file outside the built app', async () => {
  const answer = await fetch(`${backend.urls.console}/app/..%2f..%2f..%2fpackage.json`);
  expect(await answer.text()).not.toContain('"dependencies"');
});

test('of large reports only the newest are kept', () => {
  const { add, list } = createRecorder(createFeed(), () => new Date());
  for (let n = 1; n <= 60; n++) add({ call: 'capture', n, text: 'x'.repeat(1_000_000) });
  expect(list()).toHaveLength(49);
  expect(list().at(-1)).toMatchObject({ n: 60 });
});
