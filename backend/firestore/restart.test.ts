import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { collection, doc, setDoc } from 'firebase/firestore';
import type { DocumentStore } from '../types';
import { createDocumentStore } from './index';
import { connect, disconnectAll, eventually, follow } from './testClients';
import { verify } from './testRules';

const folder = mkdtempSync(join(tmpdir(), 'documents-'));
const file = join(folder, 'documents.db');
let child: ChildProcess;
let port: number;

const start = () =>
  new Promise<void>((resolve) => {
    const script = join(__dirname, 'testProcess.ts');
    child = spawn(process.execPath, ['--import', 'tsx', script, file, String(port)]);
    child.stderr?.pipe(process.stderr);
    child.stdout?.once('data', () => resolve());
  });

const kill = () =>
  new Promise((resolve) => {
    child.once('exit', resolve);
    child.kill('SIGKILL');
  });

/** Works on the file while no process serves it. */
function meanwhile(work: (store: DocumentStore) => void): void {
  const { store, close } = createDocumentStore({ file, projectId: 'test', rules: [], verify });
  work(store);
  close();
}

beforeAll(async () => {
  const free = createServer().listen(0, '127.0.0.1');
  await new Promise((resolve) => free.once('listening', resolve));
  port = (free.address() as AddressInfo).port;
  await new Promise((resolve) => free.close(resolve));
  await start();
});
afterAll(async () => {
  await disconnectAll();
  await kill();
  rmSync(folder, { recursive: true });
});

test('after a kill nothing acknowledged is missing, and clients go on by themselves', async () => {
  const db = connect(port);
  const acknowledged: string[] = [];
  for (const [i, id] of ['a', 'b', 'c', 'e'].entries()) await setDoc(doc(db, 'list', id), { n: i });
  const list = follow(collection(db, 'list'));
  const gone = follow(doc(db, 'list/a'));
  await eventually(() => expect([list.at(-1), gone.at(-1)]).toEqual(['a0 b1 c2 e3', 'a0']));

  for (let i = 0; i < 200; i++) {
    const id = String(i);
    setDoc(doc(db, 'many', id), { n: i }).then(() => acknowledged.push(id));
  }
  await eventually(() => expect(acknowledged.length).toBeGreaterThan(20));
  await kill();
  const surely = [...acknowledged];
  meanwhile((store) => {
    const kept = new Set(store.query({ from: 'many' }).map(({ id }) => id));
    expect(surely.filter((id) => !kept.has(id))).toEqual([]);
    store.delete('list/a');
    store.delete('list/e');
    store.update('list/b', { n: 5 });
  });
  setDoc(doc(db, 'list/d'), { n: 4 });

  await start();
  await eventually(() => {
    expect([list.at(-1), gone.at(-1)]).toEqual(['b5 c2 d4', 'a-']);
    expect(acknowledged).toHaveLength(200);
  });
});
