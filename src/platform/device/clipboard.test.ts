import { Platform } from 'react-native';

import { readClipboard } from './clipboard';

const mockCopied = { url: null as string | null, text: '' };
const mockAsk = jest.fn();

jest.mock('expo-clipboard', () => ({
  hasUrlAsync: async () => mockCopied.url !== null,
  hasStringAsync: async () => mockCopied.text !== '',
  getUrlAsync: async () => mockAsk() ?? mockCopied.url,
  getStringAsync: async () => mockAsk() ?? mockCopied.text,
}));

const link = 'https://cook.example/soup';

test.each([
  // So it is after "Copy" in the share sheet.
  ['a link without a text', { url: link, text: '' }, { link, text: link }],
  ['a link with a text', { url: link, text: 'Look!' }, { link, text: 'Look!' }],
  ['a text', { url: null, text: 'Look!' }, { link: 'Look!', text: 'Look!' }],
])('an iPhone asks once before it hands over %s', async (_, copied, expected) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  Object.assign(mockCopied, copied);
  mockAsk.mockClear();
  expect(await readClipboard('link')).toBe(expected.link);
  expect(mockAsk).toHaveBeenCalledTimes(1);
  expect(await readClipboard()).toBe(expected.text);
  expect(mockAsk).toHaveBeenCalledTimes(2);
});
