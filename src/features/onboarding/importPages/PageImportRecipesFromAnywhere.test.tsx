/*
 * Presses the button for each kind of source and checks where it leads. Instagram and Tiktok go on
 * to the next page, while Google, Other and no choice open the browser screen with the demo page.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

import { PageImportRecipesFromAnywhere } from './PageImportRecipesFromAnywhere';

// Playing films is the phone's own business.
jest.mock('../kit/IntroVideo', () => ({ IntroVideo: () => null }));

test.each([
  ['Instagram', 'Import recipes from Instagram', false],
  ['Tiktok', 'Import recipes from Tiktok', false],
  ['Google', 'Import recipes from Google', true],
  ['Other', 'Import recipes from Google', true],
  [undefined, 'Import recipes from Google', true],
])('from %s, it is tried in the guide or on a page of the web', (source, title, isOnTheWeb) => {
  const onNextPress = jest.fn();
  const navigate = jest.fn();
  // The context takes this plain object in place of a navigator, so the page can be rendered
  // without one. It has only a few of the methods, hence the cast below.
  const navigation = { navigate, isFocused: () => true, addListener: () => () => {} };
  render(
    <NavigationContext.Provider
      value={navigation as unknown as ComponentProps<typeof NavigationContext.Provider>['value']}
    >
      <PageImportRecipesFromAnywhere
        selectedOption={source as UserPreferenceSaveRecipesFrom | undefined}
        pageIndex={3}
        previousPageIndex={2}
        staticRecipeId="lemon-chicken"
        onBackPress={jest.fn()}
        onNextPress={onNextPress}
      />
    </NavigationContext.Provider>,
  );
  expect(screen.getByText(title)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Try it now' }));
  // Both handlers are checked for each source, so a press that went on and also opened the browser
  // would fail.
  expect(onNextPress).toHaveBeenCalledTimes(isOnTheWeb ? 0 : 1);
  // The address is compared only in part, and further parameters are allowed; the four named here
  // have to match.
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
