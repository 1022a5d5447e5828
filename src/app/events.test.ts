/*
 * Pins down what publishers and subscribers of the event bus may rely on: the order of delivery,
 * changes to the list during it, errors, and the payloads that typed operations send. Each test
 * makes its own bus, so no handlers leak between them.
 */
import { EventBus } from './events';

test('handlers are called in the order of subscribing, also while the list changes', () => {
  const bus = new EventBus();
  const calls: string[] = [];
  bus.subscribe('FOLDER_UPDATED', () => calls.push('a'));
  // Removes itself and adds another handler in the middle of a delivery. The new one waits for the
  // next event, and c, which comes after b, is still called.
  const b = bus.subscribe('FOLDER_UPDATED', () => {
    calls.push('b');
    b.unsubscribe();
    bus.subscribe('FOLDER_UPDATED', () => calls.push('late'));
  });
  bus.subscribe('FOLDER_UPDATED', () => calls.push('c'));
  bus.subscribe('FOLDER_DELETED', () => calls.push('other event'));

  bus.publishEventFolderUpdated({ folderId: 'f' });
  expect(calls).toEqual(['a', 'b', 'c']);

  calls.length = 0;
  bus.publish('FOLDER_UPDATED', { folderId: 'f' });
  expect(calls).toEqual(['a', 'c', 'late']);
});

test('a failing handler reaches the publisher and ends the delivery', () => {
  const bus = new EventBus();
  const first = jest.fn();
  const third = jest.fn();
  bus.subscribeToEventRecipeDeleted(first);
  bus.subscribeToEventRecipeDeleted(() => {
    throw new Error('no such recipe');
  });
  bus.subscribeToEventRecipeDeleted(third);

  // The throw stops the loop: the first handler has run, the third never does.
  expect(() => bus.publishEventRecipeDeleted({ recipeId: 'r' })).toThrow('no such recipe');
  expect(first).toHaveBeenCalledTimes(1);
  expect(third).not.toHaveBeenCalled();
});

test('typed operations shape what they send', () => {
  const bus = new EventBus();
  const received: unknown[] = [];
  const stop = bus.subscribeToEventLoadingScreenShown((payload) => received.push(payload));
  bus.subscribeToEventGroceryListsUpdated((payload) => received.push(payload));
  bus.subscribeToEventGroceryAddIngredientInputVisibilityChanged((payload) =>
    received.push(payload),
  );

  // A variable, because the compiler would reject the unknown colour in a literal written in the
  // call. The typed operation must leave it out.
  const loading = { title: 'Deleting', colour: 'red' };
  bus.publishEventLoadingScreenShown(loading);
  bus.publishEventGroceryListsUpdated();
  bus.publishEventGroceryAddIngredientInputVisibilityChanged(true);
  expect(received).toEqual([{ title: 'Deleting' }, {}, { isVisible: true }]);

  // The same event sent by its raw name finds no handler any more, so the count stays at three.
  stop();
  bus.publish('SHOW_LOADING', loading);
  expect(received).toHaveLength(3);
});
