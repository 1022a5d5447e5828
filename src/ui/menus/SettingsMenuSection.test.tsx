import { fireEvent, render, screen } from '@testing-library/react-native';

import { setActiveSheet } from '#/core/store/bottomSheetSlice';

import { type MenuItem, SettingsMenuSection } from './SettingsMenuSection';

const mockNavigate = jest.fn();
const mockDispatch = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('#/core/store/store', () => ({ useAppDispatch: () => mockDispatch }));

beforeEach(() => jest.clearAllMocks());

const url = 'https://tavo.example/help';

test.each<[string, Partial<MenuItem>, unknown[][], unknown[][]]>([
  ['a route', { navigationPath: 'Home', bottomSheetKey: 'BIO' }, [['Home', undefined]], []],
  [
    'a route with a title',
    {
      navigationPath: 'WebView',
      navigationParams: { url, headerTitle: 'Settings.Support.Support.title' },
    },
    [['WebView', { url, headerTitle: 'Support' }]],
    [],
  ],
  ['a sheet', { bottomSheetKey: 'BIO' }, [], [[setActiveSheet({ sheet: 'BIO' })]]],
  ['nothing', {}, [], []],
])('a row opens %s', (_, item, navigated, dispatched) => {
  const row: MenuItem = { title: 'Settings.title', iconName: 'Star', ...item };
  render(<SettingsMenuSection menuSections={[{ items: [row] }]} />);
  fireEvent.press(screen.getByRole('button', { name: 'Settings' }));
  expect(mockNavigate.mock.calls).toEqual(navigated);
  expect(mockDispatch.mock.calls).toEqual(dispatched);
});
