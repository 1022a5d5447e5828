import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { initializeApp } from 'firebase/app';
import { connectAuthEmulator, getAuth, signInWithEmailAndPassword } from 'firebase/auth';
import {
  connectFirestoreEmulator,
  doc,
  getFirestore,
  setDoc,
  updateDoc,
} from 'firebase/firestore/lite';

import { expect, Person, test } from './person';

type Ports = Record<'firestore' | 'auth' | 'storage' | 'functions' | 'console', number>;

/** The local back end that the person's app talks to. */
const portsOf = ({ page }: Person) =>
  page.evaluate(
    () =>
      (globalThis as unknown as { __TAVO_SETTINGS__: { ports: Ports } }).__TAVO_SETTINGS__.ports,
  );

/** A device of this person's that the journey doesn't show. */
async function deviceOf(person: Person, password: string) {
  const ports = await portsOf(person);
  const app = initializeApp({ projectId: 'demo-tavo', apiKey: 'local' }, person.uid);
  const auth = getAuth(app);
  connectAuthEmulator(auth, `http://127.0.0.1:${ports.auth}`, { disableWarnings: true });
  const { user } = await signInWithEmailAndPassword(auth, person.email, password);
  const documents = getFirestore(app);
  connectFirestoreEmulator(documents, '127.0.0.1', ports.firestore);
  const post = async (path: string, body: object) => {
    const headers = { authorization: `Bearer ${await user.getIdToken()}` };
    const address = `http://127.0.0.1:${ports.functions}/api/${path}`;
    return (await fetch(address, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  };
  return { documents, post };
}

test('what one person writes the other sees at once', async ({ person: anna, meet }) => {
  const bert = await meet();
  const password = 'a-long-secret';
  await Promise.all([anna.arrive({ password }), bert.arrive({ password })]);
  const [annas, berts] = [await deviceOf(anna, password), await deviceOf(bert, password)];
  for (const { page } of [anna, bert]) {
    await expect(page.getByRole('tab')).toHaveCount(4);
  }
  const folder = doc(annas.documents, 'folders', anna.name);

  await setDoc(folder, {
    name: 'New',
    owner_uid: anna.uid,
    collaborators: [anna.uid],
    permissions: { [anna.uid]: 'admin' },
    visibility: 'private',
    recipes: [],
  });
  const { token } = await annas.post('create_share_folder_invite', { folderId: folder.id });
  await berts.post('process_share_folder_invite', { folderId: folder.id, token, action: 'accept' });

  for (const name of ['Soups', 'Soups for winter']) {
    await updateDoc(folder, { name });
    for (const { page } of [anna, bert]) {
      await expect(page.getByText(name, { exact: true })).toBeVisible({ timeout: 3000 });
    }
  }
});

/** A local back end in a process of its own, which can be killed. */
async function startBackend(folder: string, ports: Partial<Ports> = {}) {
  const environment = ['firestore', 'auth', 'storage', 'functions', 'console'].map((name) => [
    `TAVO_${name.toUpperCase()}_PORT`,
    String(ports[name as keyof Ports] ?? 0),
  ]);
  const server = spawn(process.execPath, ['--require', 'tsx/cjs', 'backend/main.ts'], {
    cwd: join(__dirname, '..'),
    env: {
      ...process.env,
      ...Object.fromEntries(environment),
      TAVO_DATA_FOLDER: folder,
      TAVO_DEMO_DATA: 'off',
      TAVO_LOG: 'off',
      TAVO_IMPORT_DELAY_MS: '0',
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [greeting] = await once(server.stdout, 'data');
  return { url: /http:\S+/.exec(String(greeting))?.[0], kill: () => server.kill('SIGKILL') };
}

test.describe('a back end that dies', () => {
  // The open windows learn with a refusal that the new back end doesn't know their connection. And of
  // two phones that write at once, one tries again.
  test.use({ expectedErrors: /net::ERR|Could not reach Cloud Firestore|status of 40[09]/ });

  test('loses nothing that it acknowledged, and open windows go on', async ({ meet }, info) => {
    const folder = info.outputPath('data');
    let backend = await startBackend(folder);
    try {
      const [phone, tablet] = [await meet(backend.url), await meet(backend.url)];
      await Promise.all([phone.arrive(), tablet.open()]);
      await tablet.signInAs(phone.uid);
      const everywhere = async (name: RegExp) => {
        for (const { page } of [phone, tablet]) {
          // The SDK waits up to a quarter of a minute before it tries a lost connection again.
          await expect(page.getByRole('button', { name })).toBeVisible();
        }
      };
      await phone.share({ url: phone.sample('lemon-orzo') });
      await everywhere(/Lemon Orzo/);

      const ports = await portsOf(phone);
      backend.kill();
      backend = await startBackend(folder, ports);
      await tablet.share({ url: tablet.sample('plum-cake') });
      await everywhere(/Zwetschgenkuchen/);
      await phone.page.reload();
      await everywhere(/Lemon Orzo/);
      await everywhere(/Zwetschgenkuchen/);
    } finally {
      backend.kill();
    }
  });
});

test('a phone in the network, to which this machine has another name, sees portraits and the shop', async ({
  browser,
  watch,
}) => {
  const context = await browser.newContext();
  // There it is the phone itself.
  await context.route(/^http:\/\/127\.0\.0\.1/, (route) => route.abort());
  const page = await context.newPage();
  watch(page);
  const person = new Person(page, process.env.TAVO_CONSOLE_URL?.replace('127.0.0.1', 'localhost'));
  await person.arrive({ groceries: 3 });
  await page.getByRole('tab', { name: 'Social' }).click();
  const portrait = page.locator('img[src*="profile_photo"]').first();
  await expect
    .poll(() => portrait.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);

  await page.getByRole('tab', { name: 'Grocery List' }).click();
  const prompt = page.getByRole('dialog', { name: 'Get the house in sync.' });
  await prompt.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: /^Deliver groceries/ }).click();
  const shop = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Basketwren' }).click();
  await expect((await shop).getByRole('listitem')).toHaveCount(3);
});
