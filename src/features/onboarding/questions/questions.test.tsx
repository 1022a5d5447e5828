/*
 * Renders three of the question pages with mocked callbacks and finds their parts by role and
 * name, as a screen reader would. The pages keep no selection, so a test passes the chosen options
 * in and checks what is reported back.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { PageTasteProfileTeaser } from './PageTasteProfileTeaser';
import { PageWhatAreYourGoals } from './PageWhatAreYourGoals';
import { PageWhereDoYouSaveRecipes } from './PageWhereDoYouSaveRecipes';

const open = (page: ReactElement) => render(page);
/**
 * Makes new mocks on each call, so no counts carry over between tests.
 */
const steps = () => ({
  pageIndex: 0,
  previousPageIndex: 0,
  onBackPress: jest.fn(),
  onNextPress: jest.fn(),
  onOptionPress: jest.fn(),
  onSelectAllPress: jest.fn(),
});
/**
 * Answers null instead of throwing, which lets a test check that the button is absent.
 */
const goOn = () => screen.queryByRole('button', { name: 'Continue' });

test('one of the places that recipes come from is chosen, and only then it goes on', () => {
  const page = steps();
  const { rerender } = open(<PageWhereDoYouSaveRecipes {...page} selectedOption={undefined} />);
  // Nothing is selected yet, so the button is there but disabled.
  fireEvent.press(goOn() as never);
  expect(page.onNextPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('radio', { name: 'TikTok', checked: false }));
  expect(page.onOptionPress).toHaveBeenCalledWith('Tiktok');

  // Plays the parent's part: the press alone marks nothing until the answer comes back as a prop.
  rerender(<PageWhereDoYouSaveRecipes {...page} selectedOption="Tiktok" />);
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  fireEvent.press(goOn() as never);
  expect(page.onNextPress).toHaveBeenCalledTimes(1);
});

test('where an answer leads on by itself there is no button', () => {
  open(<PageWhereDoYouSaveRecipes {...steps()} selectedOption="Google" hideNextButton />);
  expect(goOn()).toBeNull();
});

test('several goals are chosen, one by one or all at once', () => {
  const page = steps();
  // Two goals are passed in, and the presses below do not change them, because the mocks do
  // nothing.
  open(<PageWhatAreYourGoals {...page} selectedOptions={['SaveTimeAndMoney', 'TrackRecipes']} />);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', { name: 'Select all' }));
  expect(page.onSelectAllPress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Discover new recipes' }));
  expect(page.onOptionPress).toHaveBeenCalledWith('DiscoverRecipes');
});

test('the teaser counts from nothing up to its scores, and needs no way back', () => {
  jest.useFakeTimers();
  try {
    const { pageIndex, previousPageIndex, onNextPress } = steps();
    // Leaves out onBackPress, so the single button found below is the one that goes on.
    const page = { pageIndex, previousPageIndex, onNextPress };
    open(<PageTasteProfileTeaser {...page} />);
    expect(screen.getByRole('img', { name: 'Recipes: 0' })).toBeTruthy();
    // Gets past the 260 ms after which counting starts. The names carry the targets at once, so
    // the 1800 ms of the animation need not pass.
    act(() => jest.advanceTimersByTime(300));
    for (const name of ['Recipes: 52', 'Folders: 13', 'Reviews: 16', 'Umami: 34', 'Acidity: 76']) {
      expect(screen.getByRole('img', { name })).toBeTruthy();
    }
    expect(screen.getAllByRole('button')).toHaveLength(1);
    fireEvent.press(screen.getByRole('button', { name: 'Sounds good' }));
    expect(onNextPress).toHaveBeenCalledTimes(1);
  } finally {
    // Runs after a failed check too, so later tests get real timers.
    jest.useRealTimers();
  }
});
