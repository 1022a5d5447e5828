/*
 * Checks what pasting leaves in a text that already holds something, with the clipboard's content
 * set by each case.
 */
import { pasteClipboardInto } from './pasteClipboardInto';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables whose names start
 * with `mock`.
 */
let mockClipboard = '';
jest.mock('#/platform/device/clipboard', () => ({ readClipboard: async () => mockClipboard }));

test.each([
  ['a recipe', 'a recipe'],
  ['', 'typed for half an hour'],
])('pasting "%s" leaves "%s"', async (copied, expected) => {
  mockClipboard = copied;
  let text = 'typed for half an hour';
  await pasteClipboardInto((pasted) => {
    text = pasted;
  });
  expect(text).toBe(expected);
});
