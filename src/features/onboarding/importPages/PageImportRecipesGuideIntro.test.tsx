/*
 * Renders the introduction to the guide for several choices and checks which place it names and
 * that its button leads on once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

import { PageImportRecipesGuideIntro } from './PageImportRecipesGuideIntro';

// The key 'Tiktok' is shown as 'TikTok'. Other and no choice fall back to Instagram here, whereas
// the page that offers the import falls back to Google.
test.each([
  ['Tiktok', /such as TikTok and more/],
  ['Google', /such as Google and more/],
  ['Other', /such as Instagram and more/],
  [undefined, /such as Instagram and more/],
])('from %s, it names the place as people write it and leads on', (source, words) => {
  const onNextPress = jest.fn();
  render(
    <PageImportRecipesGuideIntro
      selectedOption={source as UserPreferenceSaveRecipesFrom | undefined}
      pageIndex={2}
      previousPageIndex={1}
      onBackPress={jest.fn()}
      onNextPress={onNextPress}
    />,
  );
  expect(screen.getByText(words)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Show me how' }));
  expect(onNextPress).toHaveBeenCalledTimes(1);
});
