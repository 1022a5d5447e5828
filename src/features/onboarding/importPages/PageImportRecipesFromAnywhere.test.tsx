import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

import { PageImportRecipesFromAnywhere } from './PageImportRecipesFromAnywhere';

// Playing films is the phone's own business.
jest.mock('../kit/IntroVideo', () => ({ IntroVideo: () => null }));

const phone = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

test.each([
  ['Instagram', 'Import recipes from Instagram', false],
  ['Tiktok', 'Import recipes from Tiktok', false],
  ['Google', 'Import recipes from Google', true],
  ['Other', 'Import recipes from Google', true],
  [undefined, 'Import recipes from Google', true],
])('from %s, it is tried in the guide or on a page of the web', (source, title, isOnTheWeb) => {
  const onNextPress = jest.fn();
  const navigate = jest.fn();
  const navigation = { navigate, isFocused: () => true, addListener: () => () => {} };
  render(
    <NavigationContext.Provider
      value={navigation as unknown as ComponentProps<typeof NavigationContext.Provider>['value']}
    >
      <SafeAreaProvider initialMetrics={phone}>
        <PageImportRecipesFromAnywhere
          selectedOption={source as UserPreferenceSaveRecipesFrom | undefined}
          pageIndex={3}
          previousPageIndex={2}
          staticRecipeId="lemon-chicken"
          onBackPress={jest.fn()}
          onNextPress={onNextPress}
        />
      </SafeAreaProvider>
    </NavigationContext.Provider>,
  );
  expect(screen.getByText(title)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Try it now' }));
  expect(onNextPress).toHaveBeenCalledTimes(isOnTheWeb ? 0 : 1);
  expect(navigate.mock.calls).toEqual(
    isOnTheWeb
      ? [
          [
            'BrowserViewer',
            expect.objectContaining({
              url: expect.stringContaining('/demo/lemon-chicken'),
              isReadOnly: true,
              shouldAutoValidateFirstUrl: true,
              staticRecipeId: 'lemon-chicken',
            }),
          ],
        ]
      : [],
  );
});
