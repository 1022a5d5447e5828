import { startTestBackend, type TestBackend } from '../testing';
import type { Caller } from '../types';
import { shoppingFunctions } from './shopping';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

const anna = { uid: 'anna', claims: {} } as Caller;
const milk = { name: 'milk', quantity: 2, unit: 'l' };
const order = async (changes: object, caller: Caller | null = anna) =>
  shoppingFunctions.generateShoppingUrl?.(
    { platformId: 'basketwren', items: [milk], ...changes },
    { caller: caller ?? undefined, origin: backend.urls.functions, services: backend.services },
  ) as { url: string };

test('the shop’s page lists what it was given, as text', async () => {
  const items = [milk, { name: '<script>', quantity: 1, unit: '<img>' }];
  const { url } = await order({ listName: '<svg onload>', items });
  const page = await (await fetch(url)).text();
  expect(page).toContain('<b>2 l</b> milk');
  expect(page).not.toMatch(/<(script|img|svg)/);
  expect((await fetch(`${url}x`)).status).toBe(404);
});

test.each<[string, object, number]>([
  ['another shop', { platformId: 'other' }, 404],
  ['no items', { items: 'milk' }, 400],
  ['an item without a quantity', { items: [{ name: 'milk' }] }, 400],
  ['an item that is nothing', { items: [null] }, 400],
])('an order with %s is refused', async (_, changes, status) => {
  await expect(order(changes)).rejects.toMatchObject({ status });
});

test('nobody orders without signing in', async () => {
  await expect(order({}, null)).rejects.toMatchObject({ status: 401 });
});
