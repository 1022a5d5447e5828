import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

import { PageImportRecipesGuideIntro } from './PageImportRecipesGuideIntro';

const phone = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

test.each([
  ['Tiktok', /such as TikTok and more/],
  ['Google', /such as Google and more/],
  ['Other', /such as Instagram and more/],
  [undefined, /such as Instagram and more/],
])('from %s, it names the place as people write it and leads on', (source, words) => {
  const onNextPress = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <PageImportRecipesGuideIntro
        selectedOption={source as UserPreferenceSaveRecipesFrom | undefined}
        pageIndex={2}
        previousPageIndex={1}
        onBackPress={jest.fn()}
        onNextPress={onNextPress}
      />
    </SafeAreaProvider>,
  );
  expect(screen.getByText(words)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Show me how' }));
  expect(onNextPress).toHaveBeenCalledTimes(1);
});
