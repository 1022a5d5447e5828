/*
 * Puts imports into the device's storage as an earlier start would have left them and lets
 * `sendKept` deliver them. The spy sits on `httpApi.post`, below the senders, so the tests see the
 * request body with its `import_key` and `is_resent`. `mockOwner` names whose stored work is
 * looked at, `currentUser` who is signed in; `signIn` changes both together.
 */
import { eventBus } from '#/app/events';
import { FirebaseServices } from '#/core/backend/services';
import { httpApi } from '#/core/http/httpApi';
import { store } from '#/core/store/store';
import { getAllKeys, setItem } from '#/platform/device/keyValue';

import { sendKept } from './sendKept';
import { untilTaken } from './untilTaken';

type KeyedRequest = { import_key: string; is_resent?: true };

/**
 * Jest moves `jest.mock` calls above this line and lets a factory use an outer variable whose name
 * begins with `mock`. It is read on each call, so `signIn` can change it.
 */
let mockOwner = 'anna';

jest.mock('#/core/backend/reachServer', () => ({ reachServer: async () => {} }));
jest.mock('#/core/backend/offline', () => ({
  deviceOwner: () => mockOwner,
  UNSENT_WORK: 'unsent_work/',
}));
jest.mock('#/core/backend/services', () => ({
  ...jest.requireActual('#/core/backend/services'),
  FirebaseServices: { auth: { currentUser: { uid: 'anna' } } },
}));

const post = jest.spyOn(httpApi, 'post');
const taken = { ok: true, code: 200, success: true, userKitchenRecipeDocUid: 'entry' };
const isWaiting = async () => (await getAllKeys()).some((key) => key.startsWith('unsent_work/'));
const imported: unknown[] = [];
eventBus.subscribeToEventRecipeImported(({ userKitchenRecipeDocUid }) => {
  imported.push(userKitchenRecipeDocUid);
});

/**
 * `of then` stands for the key given at the earlier start; finding it in a request body shows that
 * the stored key was used and not a new one.
 */
const keep = (request: object) =>
  setItem(
    `unsent_work/${mockOwner}/imports/${JSON.stringify(request)}`,
    JSON.stringify({ key: 'of then', request }),
  );

function signIn(uid: string) {
  mockOwner = uid;
  Object.assign(FirebaseServices.auth, { currentUser: { uid } });
}

beforeEach(() => {
  signIn('anna');
  post.mockReset();
});

test('what an earlier start has left waits for the connection, and goes out under its key', async () => {
  await keep({ text: 'Soup' });
  // Ben's import must be neither sent nor removed while anna is the owner.
  await setItem('unsent_work/ben/imports/1', JSON.stringify({ request: { text: 'Cake' } }));
  post.mockResolvedValueOnce({ ok: false, error: 'Failed to fetch' });
  await sendKept();
  expect([await isWaiting(), store.getState().error.visible]).toEqual([true, false]);

  post.mockResolvedValueOnce(taken);
  await sendKept();
  expect(imported).toEqual(['entry']);
  expect(post.mock.calls.map(([, body]) => body)).toEqual(
    Array(2).fill({ text: 'Soup', import_key: 'of then', is_resent: true }),
  );
  expect((await getAllKeys()).filter((key) => key.startsWith('unsent_work/'))).toEqual([
    'unsent_work/ben/imports/1',
  ]);
});

test.each(['before', 'after'])(
  '%s it is sent once more, a phone may share it again: one recipe',
  async (order) => {
    const photo = {
      encodedImages: [`data:,${order}`],
      creatorName: 'anna',
      processSeparately: false,
    };
    // `importSource` stands first here and last in `share`: the order of the properties must not
    // make it another import.
    const request = { importSource: 'gallery_upload' as const, ...photo };
    // Each start of the app reads the keys once.
    signIn(`anna, ${order}`);
    await keep(request);
    post.mockResolvedValue(taken);
    const share = () => untilTaken({ ...photo, importSource: 'gallery_upload' });
    for (const send of order === 'before' ? [share, sendKept] : [sendKept, share]) await send();
    // Only the person brings back what was removed meanwhile.
    const sent = post.mock.calls.map(([, body]) => body as KeyedRequest);
    expect(sent.map(({ import_key }) => import_key)).toEqual(['of then', 'of then']);
    expect(sent.map(({ is_resent }) => is_resent)).toEqual(
      order === 'before' ? [undefined, true] : [true, undefined],
    );
  },
);

test('what the back end refuses is told, and not sent again', async () => {
  await keep({ text: 'Stone soup' });
  post.mockResolvedValueOnce({ ok: false, code: 400, error: 'No soup.' });
  await sendKept();
  expect(store.getState().error).toMatchObject({ visible: true, texts: { body: 'No soup.' } });
  // The second round finds nothing to send, because a refusal is forgotten like a delivery.
  await sendKept();
  expect(post).toHaveBeenCalledTimes(1);
});

test('nothing is sent for somebody who came after them', async () => {
  await keep({ url: 'https://a.example' });
  // `Failed to fetch` would earn a second attempt after the pause, but by then ben is signed in,
  // while `mockOwner` is left as it was.
  post.mockImplementationOnce(async () => {
    Object.assign(FirebaseServices.auth, { currentUser: { uid: 'ben' } });
    return { ok: false, error: 'Failed to fetch' };
  });
  jest.useFakeTimers();
  void sendKept();
  await jest.runAllTimersAsync();
  expect(post).toHaveBeenCalledTimes(1);
});
