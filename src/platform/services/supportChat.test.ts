import { Platform } from 'react-native';

import { loadSupportChat } from './supportChat';

jest.mock('@intercom/intercom-react-native', () => ({ default: {}, Space: {} }));
jest.mock('../settings', () => ({ settings: { intercomAndroidApiKey: 'android_sdk-1' } }));

test('an iPhone offers no chat where there is only the key of Android, as it would not open', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(loadSupportChat()).toBeDefined();
  jest.replaceProperty(Platform, 'OS', 'ios');
  expect(loadSupportChat()).toBeUndefined();
});
