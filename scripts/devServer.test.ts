import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

const secret = `.data/asked-for-${process.pid}`;
const kinds = ['db', 'json'];

test('the development server gives what the app is made of, and nothing of the back end', async () => {
  mkdirSync('.data', { recursive: true });
  for (const kind of kinds) writeFileSync(`${secret}.${kind}`, '{}');
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address() as AddressInfo;
  await new Promise((resolve) => probe.close(resolve));

  const options = ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', `${port}`];
  const server = spawn(process.execPath, options, {
    // With CI it doesn't watch the files.
    env: { ...process.env, NODE_ENV: 'development', CI: '1', EXPO_OFFLINE: '1' },
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  try {
    await new Promise<void>((resolve) => {
      server.once('exit', () => resolve());
      server.stdout.on('data', (text) => /Waiting on/.test(String(text)) && resolve());
    });
    const answers = {
      '/assets/src/assets/images/3_favorites.webp': 200,
      '/[metro-project]/src/app/routes.ts': 200,
      [`/assets/${secret}.db`]: 404,
      [`/assets/?unstable_path=.%2F${secret}.db`]: 404,
      [`/assets/?unstable_path=./src/../${secret}.db`]: 404,
      [`/[metro-project]/${secret}.db`]: 404,
      [`/[metro-project]/src%2F..%2F${secret}.json`]: 404,
      [`/${secret}.bundle?platform=web`]: 404,
      '/assets/docs/screens.webp': 404,
      '/[metro-project]/backend/main.ts': 404,
    };
    const asked = Object.keys(answers).map(async (path) => {
      const { status } = await fetch(`http://127.0.0.1:${port}${path}`);
      return [path, status];
    });
    expect(Object.fromEntries(await Promise.all(asked))).toEqual(answers);
  } finally {
    server.kill();
    for (const kind of kinds) rmSync(`${secret}.${kind}`);
  }
});
