import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { isPublicAddress } from './addresses';
import { fetchPublic } from './fetchPublic';

const answers: Record<string, RequestListener> = {
  '/page': (_, response) => response.end('hello'),
  '/samples/page': (_, response) => response.end('sample'),
  '/packed': (_, response) =>
    response.setHeader('content-encoding', 'gzip').end(gzipSync(Buffer.alloc(3_000_000))),
  '/badly-packed': (_, response) => response.setHeader('content-encoding', 'gzip').end('plain'),
  '/slow': (_, response) => void response.write('one moment'),
  '/breaks': (_, response) => {
    response.setHeader('content-length', 100);
    response.write('only a', () => response.destroy());
  },
  '/circle': (_, response) => response.writeHead(302, { location: '/circle' }).end(),
  '/post': (_, response) => response.end('a post'),
  '/to-post': (_, response) => response.writeHead(302, { location: '/post' }).end(),
  '/headers': ({ headers }, response) => {
    const { cookie, 'user-agent': agent, 'sec-fetch-mode': mode } = headers;
    response.end(JSON.stringify({ cookie, 'user-agent': agent, 'sec-fetch-mode': mode }));
  },
  '/to-cook': (_, response) =>
    response.writeHead(302, { location: `http://cook.example:${port}/headers` }).end(),
  '/to-localhost': (_, response) =>
    response.writeHead(302, { location: `http://localhost:${port}/page` }).end(),
  '/to-metadata': (_, response) =>
    response.writeHead(302, { location: 'http://169.254.169.254/latest/meta-data' }).end(),
  '/to-file': (_, response) => response.writeHead(302, { location: 'file:///etc/passwd' }).end(),
};

let server: Server;
let port = 0;
const ports = { firestore: 1, auth: 2, storage: 3, functions: 4, console: 5 };

beforeAll(async () => {
  server = createServer((request, response) => answers[request.url ?? '']?.(request, response));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  port = (server.address() as AddressInfo).port;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const get = (path: string, limits = {}) =>
  fetchPublic(`http://127.0.0.1:${port}${path}`, {
    settings: { ports, importAllow: [`127.0.0.1:${port}`] },
    limits: { timeMs: 60_000, bytes: 1_000_000, ...limits },
  });

test.each([
  'http://127.0.0.1/',
  'http://127.1/',
  'http://2130706433/',
  'http://0x7f.1/',
  'http://localhost/',
  'http://[::1]/',
  'http://[::ffff:127.0.0.1]/',
  'http://[::ffff:a9fe:a9fe]/',
  'http://[64:ff9b::7f00:1]/',
  'http://[fd00::1]/',
  'http://0.0.0.0/',
  'http://10.1.2.3/',
  'http://172.20.0.1/',
  'http://192.168.1.1/',
  'http://100.64.0.1/',
  'http://169.254.169.254/latest/meta-data',
  'ftp://example.com/',
  'file:///etc/passwd',
  'javascript:alert(1)',
  'no address',
])('never opens %s', async (url) => {
  const settings = { ports, importAllow: [] };
  await expect(fetchPublic(url, { settings })).rejects.toMatchObject({ problem: 'refused' });
});

test('public addresses are public', () => {
  const addresses = ['93.184.216.34', '172.32.0.1', '2606:2800:220:1::1'];
  expect(addresses.filter(isPublicAddress)).toEqual(addresses);
});

test('a name is asked once, and a name that leads inside is refused', async () => {
  const resolve = jest
    .fn()
    .mockResolvedValueOnce([{ address: '127.0.0.1', family: 4 }])
    .mockResolvedValue([{ address: '93.184.216.34', family: 4 }]);
  const url = `http://recipes.example:${port}/page`;
  const settings = { ports, importAllow: [] };
  await expect(fetchPublic(url, { settings, resolve })).rejects.toMatchObject({
    problem: 'refused',
  });
  expect(resolve).toHaveBeenCalledTimes(1);
});

test('the connection goes to the address that was checked', async () => {
  const resolve = async () => [{ address: '127.0.0.1', family: 4 }];
  const settings = { ports, importAllow: [`recipes.example:${port}`] };
  const page = await fetchPublic(`http://recipes.example:${port}/page`, { settings, resolve });
  expect(String(page.bytes)).toBe('hello');
});

test('one address on the way is opened elsewhere, and what follows stays', async () => {
  const instead = jest.fn(({ origin }: URL) => `${origin}/to-post`);
  const settings = { ports, importAllow: [`127.0.0.1:${port}`] };
  const { url } = await fetchPublic(`http://127.0.0.1:${port}/post`, { settings, instead });
  expect(new URL(url).pathname).toBe('/post');
  expect(instead).toHaveBeenCalledTimes(1);
  for (const other of ['http://[::1]/', 'http://169.254.169.254/', 'file:///etc/passwd'])
    await expect(
      fetchPublic(`http://127.0.0.1:${port}/post`, { settings, instead: () => other }),
    ).rejects.toMatchObject({ problem: 'refused' });
});

test.each([
  ['www.youtube.com', { cookie: 'SOCS=CAE=' }],
  ['vm.tiktok.com', { 'user-agent': expect.stringContaining('iPhone') }],
  ['www.instagram.com', { 'sec-fetch-mode': 'navigate' }],
  ['youtube.com.cook.example', {}],
])('what only %s needs goes to nobody else', async (host, own) => {
  const options = {
    settings: { ports, importAllow: [`${host}:${port}`, `cook.example:${port}`] },
    resolve: async () => [{ address: '127.0.0.1', family: 4 }],
  };
  const { bytes } = await fetchPublic(`http://${host}:${port}/headers`, options);
  const redirected = await fetchPublic(`http://${host}:${port}/to-cook`, options);
  const common = { 'user-agent': 'Mozilla/5.0 (compatible; TavoImport/1.0)' };
  expect(JSON.parse(String(bytes))).toEqual({ ...common, ...own });
  expect(JSON.parse(String(redirected.bytes))).toEqual(common);
});

test('only the samples of the own console are open without being allowed', async () => {
  const settings = { ports: { ...ports, console: port }, importAllow: [] };
  const sample = await fetchPublic(`http://localhost:${port}/samples/page`, { settings });
  expect(String(sample.bytes)).toBe('sample');
  const other = fetchPublic(`http://localhost:${port}/samples/../page`, { settings });
  await expect(other).rejects.toMatchObject({ problem: 'refused' });
});

test.each([
  ['a redirect into the machine', '/to-localhost', 'refused'],
  ['a redirect into the network', '/to-metadata', 'refused'],
  ['a redirect to a file', '/to-file', 'refused'],
  ['redirects without end', '/circle', 'tooManyRedirects'],
  ['a small file that unpacks to a huge one', '/packed', 'tooLarge'],
  ['a file that is not packed as it says', '/badly-packed', 'unreachable'],
  ['a connection that breaks off', '/breaks', 'unreachable'],
])('stops at %s', async (_, path, problem) => {
  await expect(get(path)).rejects.toMatchObject({ problem });
});

test('stops when the time is up', async () => {
  const start = Date.now();
  await expect(get('/slow', { timeMs: 200 })).rejects.toMatchObject({ problem: 'timeout' });
  expect(Date.now() - start).toBeLessThan(10_000);
});
