import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { resetRoutesToHome } from '#/app/navigationRef';
import { showGeneralErrorModal } from '#/core/errorModal';
import { setErrorModalVisible } from '#/core/store/errorModalSlice';
import { store } from '#/core/store/store';
import { isOnErrand } from '#/platform/device/appState';
import type { ReceivedShare } from '#/platform/device/shareReceiver';

import { ShareIntentHandler } from './ShareIntentHandler';
import { shareIntentManager } from './shareIntentManager';

const mockImport = jest.fn();
let mockChange: (change: Partial<MockWorld>) => void;
type MockWorld = { share: Partial<ReceivedShare> | null; user: { uid: string } | null };
let mockWorld: MockWorld;

jest.mock('#/app/navigationRef');
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: mockWorld.user }) }));
jest.mock('../handOver/useRecipeImport', () => ({
  useRecipeImport: () => ({ importRecipe: mockImport }),
}));
jest.mock('#/platform/device/shareReceiver', () => ({
  useReceivedShare() {
    const [world, setWorld] = require('react').useState(mockWorld);
    mockChange = (change) => {
      mockWorld = { ...mockWorld, ...change };
      setWorld(mockWorld);
    };
    return { share: world.share, clearShare: () => mockChange({ share: null }) };
  },
}));

const change = (next: Partial<MockWorld>) => act(async () => mockChange(next));
const imported = () => mockImport.mock.calls.map(([{ url }]) => url);

beforeEach(() => {
  jest.useFakeTimers();
  mockImport.mockClear();
  shareIntentManager.reset();
  mockWorld = { share: null, user: null };
  render(
    <Provider store={store}>
      <ShareIntentHandler />
    </Provider>,
  );
});

test('a link waits for the sign-in, whatever is shared after it', async () => {
  await change({ share: { text: 'https://a.example' } });
  // An update must not restart the app now.
  expect(isOnErrand()).toBe(true);
  await change({ share: { text: 'Hi' } });
  await change({ user: { uid: 'anna' } });
  expect(imported()).toEqual(['https://a.example']);
});

test('the next share waits until the failure before it has been read', async () => {
  await change({ user: { uid: 'anna' }, share: { text: 'https://a.example' } });
  await change({ share: { text: 'https://b.example' } });
  await act(async () => {
    showGeneralErrorModal();
    mockImport.mock.lastCall[0].onError();
  });
  expect(imported()).toEqual(['https://a.example']);
  await act(async () => store.dispatch(setErrorModalVisible(false)));
  expect(imported()).toEqual(['https://a.example', 'https://b.example']);
});

test('what somebody has shared is not imported for the next person', async () => {
  await change({ user: { uid: 'anna' }, share: { text: 'https://hangs.example' } });
  const { onError } = mockImport.mock.lastCall[0];
  await change({ share: { text: 'https://b.example' } });
  await change({ user: null });
  await change({ share: { text: 'https://c.example' } });
  await change({ user: { uid: 'ben' } });
  expect(imported()).toEqual(['https://hangs.example', 'https://c.example']);

  await change({ share: { text: 'https://d.example' } });
  jest.mocked(resetRoutesToHome).mockClear();
  await act(async () => onError());
  expect(resetRoutesToHome).not.toHaveBeenCalled();
  expect(imported()).toHaveLength(2);
  await act(async () => mockImport.mock.lastCall[0].onError());
  expect(imported().at(-1)).toBe('https://d.example');
});
