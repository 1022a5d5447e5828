import { eventBus } from '#/app/events';
import { FirebaseServices } from '#/core/backend/services';
import { httpApi } from '#/core/http/httpApi';
import { store } from '#/core/store/store';
import { getAllKeys, setItem } from '#/platform/device/keyValue';

import { sendImport } from './sendImport';
import { sendKept } from './sendKept';

type KeyedRequest = { import_key: string };

jest.mock('#/core/backend/offline', () => ({
  deviceOwner: () => 'anna',
  UNSENT_WORK: 'unsent_work/',
}));
jest.mock('#/core/backend/services', () => ({
  ...jest.requireActual('#/core/backend/services'),
  FirebaseServices: { auth: { currentUser: { uid: 'anna' } } },
}));

const post = jest.spyOn(httpApi, 'post');
const isWaiting = async () => (await getAllKeys()).some((key) => key.startsWith('unsent_work/'));
const imported: unknown[] = [];
eventBus.subscribeToEventRecipeImported(({ userKitchenRecipeDocUid }) => {
  imported.push(userKitchenRecipeDocUid);
});

const keep = (request: object) =>
  setItem(
    `unsent_work/anna/imports/${JSON.stringify(request)}`,
    JSON.stringify({ key: 'of then', request }),
  );

beforeEach(() => {
  post.mockReset();
});

test('what an earlier start has left waits for the connection, and goes out under its key', async () => {
  await keep({ text: 'Soup' });
  await setItem('unsent_work/ben/imports/1', JSON.stringify({ request: { text: 'Cake' } }));
  post.mockResolvedValueOnce({ ok: false, error: 'Failed to fetch' });
  await sendKept();
  expect([await isWaiting(), store.getState().error.visible]).toEqual([true, false]);

  const taken = { ok: true, code: 200, success: true, userKitchenRecipeDocUid: 'entry' };
  post.mockResolvedValueOnce(taken);
  await sendKept();
  expect(imported).toEqual(['entry']);
  expect(post.mock.calls.map(([, body]) => body)).toEqual(
    Array(2).fill({ text: 'Soup', import_key: 'of then' }),
  );
  expect((await getAllKeys()).filter((key) => key.startsWith('unsent_work/'))).toEqual([
    'unsent_work/ben/imports/1',
  ]);
});

test('photos that have arrived without the app hearing of it make one recipe, also when shared again', async () => {
  const photo = { encodedImages: ['data:,'], creatorName: 'anna', processSeparately: false };
  const importSource = 'gallery_upload';
  await keep({ importSource, ...photo });
  const taken = { ok: true, code: 200, success: true, userKitchenRecipeDocUid: 'entry' };
  post.mockResolvedValue(taken);
  await sendKept();
  await sendImport({ ...photo, importSource });
  expect(post.mock.calls.map(([, body]) => (body as KeyedRequest).import_key)).toEqual([
    'of then',
    'of then',
  ]);
});

test('what the back end refuses is told, and not sent again', async () => {
  await keep({ text: 'Stone soup' });
  post.mockResolvedValueOnce({ ok: false, code: 400, error: 'No soup.' });
  await sendKept();
  expect(store.getState().error).toMatchObject({ visible: true, texts: { body: 'No soup.' } });
  await sendKept();
  expect(post).toHaveBeenCalledTimes(1);
});

test('nothing is sent for somebody who came after them', async () => {
  await keep({ url: 'https://a.example' });
  post.mockImplementationOnce(async () => {
    Object.assign(FirebaseServices.auth, { currentUser: { uid: 'ben' } });
    return { ok: false, error: 'Failed to fetch' };
  });
  jest.useFakeTimers();
  void sendKept();
  await jest.runAllTimersAsync();
  expect(post).toHaveBeenCalledTimes(1);
});
