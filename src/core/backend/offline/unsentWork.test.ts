import { createRecipeMediaUploadError } from '#/core/media/recipeMedia';
import { getAllKeys, setItem } from '#/platform/device/largeValues';

import { FirebaseServices } from '../services';
import { deviceOwner } from './index';
import { samePerson, sendUnsent } from './unsentWork';

jest.mock('./index', () => ({ deviceOwner: jest.fn(), UNSENT_WORK: 'unsent_work/' }));
jest.mock('../reachServer', () => ({ reachServer: async () => {} }));
jest.mock('../services', () => ({ FirebaseServices: { auth: { currentUser: {} } } }));

/** The device's things may still be the last person's for a moment. */
function signIn(uid: string, owner = uid) {
  Object.assign(Object(FirebaseServices.auth.currentUser), { uid });
  jest.mocked(deviceOwner).mockReturnValue(owner);
}
beforeEach(() => signIn('anna'));

const failure = (fields: object) => Object.assign(new Error('Recipe creation failed'), fields);
const photoFailure = (status: number) =>
  createRecipeMediaUploadError('Please check your connection', failure({ status }));

test.each([
  ['a busy server', failure({ status: 503 }), ['Soup', 'Soup']],
  ['an answer that got lost', failure({ code: 'unavailable' }), ['Soup', 'Soup']],
  ['a photo that got lost', photoFailure(502), ['Soup', 'Soup']],
  ['a refusal', failure({ status: 400 }), ['Soup']],
  ['a refused photo', photoFailure(403), ['Soup']],
])('what an earlier start has left gets another try after %s, or none', async (...row) => {
  const [kind, error, tries] = row;
  await setItem(`unsent_work/anna/${kind}/1`, '"Soup"');
  const sent: unknown[] = [];
  const send = async (work: unknown) => {
    sent.push(work);
    if (sent.length === 1) throw error;
  };
  await sendUnsent(kind, send);
  await sendUnsent(kind, send);
  expect(sent).toEqual(tries);
  expect(await getAllKeys()).toEqual([]);
});

test.each([['anna'], ['ben']])(
  'what one person has left waits for them while another is signed in, on a device of %s',
  async (owner) => {
    const kind = `while-${owner}`;
    for (const name of ['1', '2', '3']) await setItem(`unsent_work/anna/${kind}/${name}`, name);
    const sent: unknown[] = [];
    await sendUnsent(kind, async (soup) => {
      if (soup === 2) {
        const mustBeAnna = samePerson();
        signIn('ben', owner);
        mustBeAnna();
      }
      sent.push(soup);
    });
    await sendUnsent(kind, async (soup) => sent.push(soup));
    expect(sent).toEqual([1]);

    signIn('anna');
    await sendUnsent(kind, async (soup) => sent.push(soup));
    expect(sent).toEqual([1, 2, 3]);
  },
);
