import { eraseDevice, openDevice } from '#/core/backend/offline';
import { httpApi } from '#/core/http/httpApi';
import { setItem } from '#/platform/device/largeValues';
import { until } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';

import { sendKeptImports, whileImportKept } from './importKey';
import { processRecipeNote, type TextImportRequest } from './processing';

jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));

const soup = 'Leek soup\n\nIngredients\n2 leeks\n1 onion\n\nDirections\nBoil them.';
const letter = 'Dear Anna, see you on Friday!';
const send = async ({ text }: TextImportRequest) => void (await processRecipeNote(text));

const ways = {
  'the next start': () => sendKeptImports<TextImportRequest>(send, () => true),
  'the person, once more': (text: string) => whileImportKept({ text }, () => send({ text })),
};

type Meanwhile = { text?: string; arrived?: boolean; deleted?: boolean; left?: boolean };

const cases: [string, Meanwhile, number, number][] = [
  ['had not arrived', {}, 1, 1],
  ['had arrived', { arrived: true }, 1, 1],
  ['had arrived, and its recipe was deleted', { arrived: true, deleted: true }, 0, 1],
  ['had arrived, and has failed', { text: letter, arrived: true }, 1, 2],
  ['was somebody else’s', { left: true }, 0, 1],
];
const rows = cases.flatMap(([name, meanwhile, byStart, byPerson], index) => [
  [name, 'the next start', meanwhile, byStart, `start${index}`] as const,
  [name, 'the person, once more', meanwhile, byPerson, `person${index}`] as const,
]);

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<string>>>;
beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople<string>(...rows.map(([, , , , who]) => who)));
});
afterAll(() => backend.close());

// The app was closed before it heard of an answer. Each row has an account of its own, as a start has.
test.each(rows)('an import that %s is sent by %s', async (_, way, meanwhile, expected, who) => {
  const { text = soup, arrived, deleted, left } = meanwhile;
  const uid = uidOf(who);
  const { store } = backend.services;
  const entries = () => store.query({ from: `users/${uid}/recipes` });
  await signIn(who);
  if (arrived) {
    await httpApi.post('/process_recipe_text_async', { text, import_key: 'of-then' });
    await until(() => entries()[0]?.fields.processing_status !== 'processing');
  }
  if (deleted) for (const { path } of entries()) store.delete(path);
  const kept = JSON.stringify({ key: 'of-then', request: { text } });
  await setItem(`unsent_work/${left ? 'somebody' : uid}/imports/1`, kept);

  await openDevice(uid);
  await ways[way](text);
  expect(entries()).toHaveLength(expected);
  await eraseDevice();
});
