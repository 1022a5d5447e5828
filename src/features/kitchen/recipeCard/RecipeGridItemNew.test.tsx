/*
 * Checks a kitchen card from the outside: which name it shows for the creator, where its presses
 * lead and when its highlight reports its end. `card` builds a plain card on which a test replaces
 * the props it cares about. The highlight is driven by fake timers and by drawing the same card
 * again with another session number.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { RecipeGridItemNew } from './RecipeGridItemNew';

type Props = ComponentProps<typeof RecipeGridItemNew>;

const card = (props: Partial<Props> = {}) => (
  <RecipeGridItemNew
    recipe={{ uid: 'soup', name: 'Soup' }}
    width={180}
    onPress={() => {}}
    {...props}
  />
);

// The cases go down the order of preference. A name of two spaces counts as none and gives way to
// `Tavo`, and ` Ben ` is shown without its spaces.
test.each<[string, Partial<Props>, string]>([
  [
    'the page of the creator',
    { creator: { uid: 'c', name: 'Anna' }, recipeCreatorName: 'Tavo' },
    'Anna',
  ],
  ['the name given', { creator: { uid: 'c', name: '  ' }, recipeCreatorName: 'Tavo' }, 'Tavo'],
  ['the recipe', { recipe: { uid: 'soup', creator_name: ' Ben ' } }, 'Ben'],
  ['nobody', {}, 'Unknown'],
])('the creator is named by %s', (_, props, expected) => {
  render(card(props));
  expect(screen.getByText(expected)).toBeTruthy();
});

test('the photo of the dish and the card lead to different places', () => {
  const [onPress, onPressPlatePhotoThumbnail] = [jest.fn(), jest.fn()];
  const viewerPlatePhoto = { storage_path: 'plate.jpg' };
  render(card({ onPress, onPressPlatePhotoThumbnail, viewerPlatePhoto }));
  fireEvent.press(screen.getByRole('button', { name: 'Your plates: Soup' }));
  // A press on the photo must not reach the card as well.
  expect(onPress).not.toHaveBeenCalled();
  expect(onPressPlatePhotoThumbnail).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Soup'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a photo of the dish that leads nowhere is no button', () => {
  render(card({ viewerPlatePhoto: { storage_path: 'plate.jpg' } }));
  // The one button that remains is the card itself.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('each run of the highlight ends once; one that a newer run has cut short never ends', () => {
  jest.useFakeTimers();
  const onPostImportHighlightComplete = jest.fn();
  const play = (postImportHighlightSessionId?: number) =>
    card({ postImportHighlightSessionId, onPostImportHighlightComplete });
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  const { rerender } = render(play(1));
  // The first run is cut short here, at 2000 ms, by a new number.
  wait(2000);
  rerender(play(2));
  wait(3000);
  // By now 5000 ms have gone by since the first run began and 3000 since the second. The second
  // ends within 4500, so the first would have reported by now if it had gone on.
  expect(onPostImportHighlightComplete).not.toHaveBeenCalled();
  wait(1500);
  expect(onPostImportHighlightComplete).toHaveBeenCalledTimes(1);
  // Drawing again with the same number starts no new run, so the count stays at 1.
  rerender(play(2));
  wait(5000);
  expect(onPostImportHighlightComplete).toHaveBeenCalledTimes(1);

  // Taking the number away in the middle of a run stops it without a report.
  rerender(play(3));
  wait(1000);
  rerender(play(undefined));
  wait(5000);
  expect(onPostImportHighlightComplete).toHaveBeenCalledTimes(1);
});
