/*
 * Renders a framed page and a full-screen page, and checks the progress, the button and the
 * subtitle that a person would meet on them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { PageHowToShareFolders } from './PageHowToShareFolders';
import { PageRecipesAreMeantToBeShared } from './PageRecipesAreMeantToBeShared';

const steps = () => ({ onBackPress: jest.fn(), onNextPress: jest.fn() });

test('an explained page stands in the whole road, between the one before and the one after', () => {
  const page = steps();
  render(<PageHowToShareFolders {...page} pageIndex={7} previousPageIndex={6} />);
  // The index counts from zero, so 7 is the eighth page: 8 / 19 is 0.421, which gives 42. The 19
  // is written out, so a change in the number of pages has to be made here too.
  expect(screen.getByRole('progressbar').props['aria-valuenow']).toBe(Math.round((8 / 19) * 100));
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  expect(page.onNextPress).toHaveBeenCalledTimes(1);
  expect(page.onBackPress).not.toHaveBeenCalled();
});

test.each([
  [undefined, true],
  ['Share it with friends who cook.', false],
  ['', false],
])('with the words %j of its own, the full page says its usual ones: %j', (own, isUsual) => {
  render(<PageRecipesAreMeantToBeShared {...steps()} subtitleOverride={own} />);
  expect(screen.queryByText(/^Food tastes even better/) !== null).toBe(isUsual);
  // An empty override has no text to look for; the check above covers it.
  if (own) expect(screen.getByText(own)).toBeTruthy();
  expect(screen.queryByRole('progressbar')).toBeNull();
});
