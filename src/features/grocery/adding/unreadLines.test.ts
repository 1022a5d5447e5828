import { unreachable } from '#/core/backend/errors';
import { eraseDevice, openDevice } from '#/core/backend/offline';
import * as groceries from '#/core/grocery/items';
import { createGroceryList } from '#/core/grocery/lists';
import { until } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';

import { itemsForLines, readUnreadLines, storeLines } from './typedLines';

jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));

test('what is typed without a connection gets its aisle when there is one again', async () => {
  const { backend, uidOf, signIn } = await startWithPeople('anna');
  const anna = uidOf('anna');
  await signIn('anna');
  await openDevice(anna);
  const { newListId } = await createGroceryList({ listName: 'Week', userId: anna });
  const stored = () =>
    backend.services.store
      .query({ from: `groceryList/${newListId}/items` })
      .map((item) => item.fields);

  const reading = jest
    .spyOn(groceries, 'addIngredientGroceryList')
    .mockRejectedValue(unreachable());
  const lines = ['200 g butter', '2 onions'];
  const items = await itemsForLines(newListId, lines, anna);
  expect(await storeLines(newListId, lines, items)).toEqual([]);
  expect(stored()).toMatchObject([{ name: '200 g butter' }, { name: '2 onions' }]);
  // Somebody has changed this one meanwhile.
  const leeks = { uid: items[1]?.uid ?? '', name: 'leeks', user_input: 'leeks' };
  await groceries.rewriteGroceryItem(newListId, { ...leeks, checked: false, recipeId: '' });

  await readUnreadLines();
  expect(stored()[0]?.aisle).toBeUndefined();
  reading.mockResolvedValue({ ok: true, data: { name: 'butter', aisle: 'Dairy' } });
  await readUnreadLines();
  await until(() => stored()[0]?.aisle);
  expect(stored()).toMatchObject([{ name: 'butter' }, { name: 'leeks', aisle: null }]);
  await eraseDevice();
  await backend.close();
});
