import { startTestBackend, type TestBackend } from '../testing';
import { signedIn, type TestCaller } from './testCalls';

let backend: TestBackend;
let anna: TestCaller;
beforeAll(async () => {
  backend = await startTestBackend();
  anna = await signedIn(backend, backend.createAccount({ username: 'anna' }).uid);
});
afterAll(() => backend.close());

const read = (ingredient: unknown) => anna('POST process_ingredient_ai', { ingredient });

test.each<[string, object]>([
  [
    '1,5 kg flour',
    {
      name: 'flour',
      aisle: 'Baking',
      amount: [{ quantity: 1.5, unit: 'kg' }],
    },
  ],
  ['500 g sugar (2 1/2 cups)', { measures: { us: { amount: 2.5 } } }],
  ['dozen eggs', { name: 'dozen eggs', aisle: 'Dairy' }],
  ['milk', { name: 'milk', aisle: 'Dairy', amount: [] }],
  ['6 eggs (free range)', { name: 'eggs (free range)', english_name: 'eggs' }],
  ['birthday card for Tom', { name: 'birthday card for Tom', aisle: 'Other' }],
  ['42', { name: '42', amount: [] }],
])('%j becomes an item that hides nothing', async (line, item) => {
  expect((await read(line)).body.data).toMatchObject({ ...item, user_input: line });
});

test.each([[' '], [7], [undefined]])('%j is no line', async (line) => {
  expect((await read(line)).status).toBe(400);
});
