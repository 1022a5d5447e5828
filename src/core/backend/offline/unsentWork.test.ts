import { createRecipeMediaUploadError } from '#/core/media/recipeMedia';
import { getAllKeys, setItem } from '#/platform/device/largeValues';

import { sendUnsent } from './unsentWork';

jest.mock('./index', () => ({ deviceOwner: () => 'anna', UNSENT_WORK: 'unsent_work/' }));
jest.mock('../reachServer', () => ({ reachServer: async () => {} }));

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
