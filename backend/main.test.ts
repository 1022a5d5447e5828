import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Database from 'better-sqlite3';
import { portOf } from './server/listen';
import { startTestBackend } from './testing';

test('a restart keeps accounts, documents and files, and tokens stay valid', async () => {
  const dataFolder = mkdtempSync(join(tmpdir(), 'tavo-'));
  const first = await startTestBackend({ dataFolder });
  const { uid } = first.createAccount({ username: 'anna' });
  first.services.files.write('users/x/photo', new Uint8Array([1, 2]), 'image/png');
  const token = first.services.accounts.customToken(uid);
  await first.close();

  const second = await startTestBackend({ dataFolder });
  const { accounts, files, store } = second.services;
  expect(accounts.get(uid)).toBeDefined();
  expect(store.get(`public/${uid}`)?.fields.username).toBe('anna');
  expect([...(files.read('users/x/photo')?.bytes ?? [])]).toEqual([1, 2]);
  const path = 'identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
  const signIn = await fetch(`${second.urls.auth}/${path}`, {
    method: 'POST',
    body: JSON.stringify({ token }),
  });
  expect(signIn.status).toBe(200);

  await second.reset();
  expect([accounts.list(), files.list(''), store.query({ from: 'users' })]).toEqual([[], [], []]);
  await second.close();
  rmSync(dataFolder, { recursive: true });
});

test('a port in use is named in one sentence, and the other ports are let go', async () => {
  const other = createServer().listen(0, '127.0.0.1');
  await new Promise((resolve) => other.once('listening', resolve));
  const port = portOf(other);
  const ports = { firestore: 0, auth: 0, storage: 0, functions: 0, console: port };
  await expect(startTestBackend({ ports })).rejects.toThrow(
    `Port ${port}, for the console, is in use. Free it, or set TAVO_CONSOLE_PORT to another one.`,
  );
  other.close();
});

test.each(['documents.db', 'services.db'])(
  'damage to %s is told, and costs nothing more',
  async (name) => {
    const dataFolder = mkdtempSync(join(tmpdir(), 'tavo-'));
    const first = await startTestBackend({ dataFolder });
    first.services.store.set('recipes/soup', { name: 'Soup' });
    await first.close();
    // The part that is lost says that the demo data is there.
    const services = new Database(join(dataFolder, 'services.db'));
    services.exec("DELETE FROM installation WHERE name = 'filled'");
    services.close();
    const file = join(dataFolder, name);
    const contents = readFileSync(file);
    writeFileSync(file, contents.fill(255, contents.length - 4096));
    const documents = readFileSync(join(dataFolder, 'documents.db'));

    await expect(startTestBackend({ dataFolder })).rejects.toThrow(
      `The data in ${dataFolder} is damaged. Move that folder away`,
    );
    expect(readFileSync(join(dataFolder, 'documents.db')).equals(documents)).toBe(true);
    rmSync(dataFolder, { recursive: true });
  },
);

test.each([
  ['services.db', (file: string) => writeFileSync(file, '')],
  ['documents.db', (file: string) => writeFileSync(file, '')],
  ['documents.db', (file: string) => rmSync(file)],
])('without %s the rest is never replaced by the demo data', async (lost, lose) => {
  const dataFolder = mkdtempSync(join(tmpdir(), 'tavo-'));
  await (await startTestBackend({ dataFolder })).close();
  lose(join(dataFolder, lost));
  const rest = join(dataFolder, lost === 'services.db' ? 'documents.db' : 'services.db');
  const before = readFileSync(rest);
  for (let start = 0; start < 2; start++) {
    await expect(startTestBackend({ dataFolder })).rejects.toThrow('is damaged');
  }
  expect(readFileSync(rest).equals(before)).toBe(true);
  rmSync(dataFolder, { recursive: true });
});
