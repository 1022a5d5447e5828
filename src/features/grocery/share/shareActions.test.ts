/*
 * Checks which alert follows from marking all items as completed, and that an empty list is
 * answered without any write.
 */
import { eventBus } from '#/app/events';

import { checkAllItems } from '../items/itemActions';
import { markAllAsCompleted } from './shareActions';

// Resolves to true, which isn't a refusal, so the filled list must end with the success text.
jest.mock('../items/itemActions', () => ({ checkAllItems: jest.fn(async () => true) }));

test.each([
  [[{ uid: 'leek', name: 'leek' }], 'All items completed successfully', 1],
  [[], 'The list is empty', 0],
])('marking all of %j as completed says: %s', async (items, message, writes) => {
  const publish = jest.spyOn(eventBus, 'publish').mockClear();
  jest.mocked(checkAllItems).mockClear();
  await markAllAsCompleted({ uid: 'week', listName: 'Week' } as never, items as never);
  expect(publish).toHaveBeenLastCalledWith('SHOW_ALERT', expect.objectContaining({ message }));
  expect(checkAllItems).toHaveBeenCalledTimes(writes);
});
