import { act, renderHook } from '@testing-library/react-native';

import { subscribeToDocument } from '#/core/backend/live';

import { PreferencesProvider, usePreferences } from './PreferencesProvider';
import { UserPreferencesApiBridge } from './preferencesCodec';

jest.mock('../auth/useAuth', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
jest.mock('#/core/backend/live', () => ({
  ...jest.requireActual('#/core/backend/live'),
  subscribeToDocument: jest.fn(() => () => {}),
}));

test('the preferences outlast a value that the app does not know, but not a failed listener', () => {
  const { result } = renderHook(usePreferences, { wrapper: PreferencesProvider });
  const [, deliver, fail] = jest.mocked(subscribeToDocument).mock.lastCall ?? [];
  const stored = UserPreferencesApiBridge.toJson({ preferredUnits: 'Metric' });

  act(() => deliver?.(stored));
  act(() => deliver?.({ ...stored, age_range: 'ageless' }));
  expect(result.current.userPreferences.preferredUnits).toBe('Metric');

  act(() => fail?.(new Error('Missing or insufficient permissions')));
  expect(result.current.userPreferences.preferredUnits).toBe('Original');
});
