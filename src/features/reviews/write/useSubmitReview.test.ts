/*
 * Runs the hook that submits a review, with the server's reading and writing, the plates, the
 * dialogue and the alert mocked. `open` renders it and hands out `submit` and the callback for the
 * ending. Each test decides what the lookups answer, submits, and checks what was sent and which
 * ending was reported. Laying the draft over a newer review isn't mocked, so the merged values
 * show in the calls.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import type { WriteReviewParams } from '#/app/routes';
import { unreachable } from '#/core/backend/errors';
import { askInErrorModal } from '#/core/errorModal';
import { fetchUserPlateForRecipe } from '#/core/plates/plates';
import { fetchUserReviewCount, fetchUserReviewForRecipe } from '#/core/reviews/reading';
import { createReview, updateReview } from '#/core/reviews/writing';
import { store } from '#/core/store/store';
import { showAlert } from '#/platform/screen/alert';
import { heldAnswers } from '#/testing/answers';

import { draftOf } from './draft';
import { useSubmitReview } from './useSubmitReview';

jest.mock('#/core/errorModal');
jest.mock('#/core/plates/plates');
jest.mock('#/core/reviews/reading');
jest.mock('#/core/reviews/writing');
jest.mock('#/platform/screen/alert');
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));

const create = jest.mocked(createReview);
const photoUri = 'file:///soup.jpg';
/**
 * Three and a half stars end in the thanks, not in sharing. The blanks are there to be trimmed.
 */
const draft = { stars: 3.5, text: ' Good ' };

function open(params: Partial<WriteReviewParams> = {}) {
  const onSaved = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(Provider, { store, children });
  const { result } = renderHook(() => useSubmitReview({ recipeId: 'soup', ...params }, onSaved), {
    wrapper,
  });
  // Takes `submit` from the latest render at each call, so a second press after a failure doesn't
  // use an outdated one. What a test enters is laid over the draft above.
  return { onSaved, submit: (entered: object) => result.current.submit({ ...draft, ...entered }) };
}

beforeEach(() => {
  // This removes the implementations as well as the calls, so the defaults have to be set after
  // it: no plate, no earlier review, and a creation that succeeds.
  jest.resetAllMocks();
  create.mockResolvedValue('r');
  jest.mocked(fetchUserPlateForRecipe).mockResolvedValue(null);
  jest.mocked(fetchUserReviewForRecipe).mockResolvedValue(null);
});

test('Done pressed twice saves once, and a failure leaves everything as it was', async () => {
  // Holds each request open until the test refuses or answers it by its number, counted from 0.
  const server = heldAnswers<string>();
  create.mockImplementation(server.ask);
  const { submit, onSaved } = open();
  // Both presses come before the first has an answer, which is when a second request could slip
  // out.
  await act(async () => {
    void submit({});
    void submit({});
  });
  expect(server.ask).toHaveBeenCalledTimes(1);
  await server.refuse(0);
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message: expect.anything() }));
  expect(onSaved).not.toHaveBeenCalled();

  // The failure must have let go of the lock, or this press would send nothing and there would be
  // no request 1 to answer.
  await act(async () => void submit({}));
  await server.answer(1, 'r');
  expect(onSaved).toHaveBeenCalledWith({ view: 'thanks' });
});

test('without a connection nothing is sent, and the person hears why', async () => {
  // The lookup of an earlier review comes before any writing, so its failure is enough to keep
  // `createReview` from being called.
  jest.mocked(fetchUserReviewForRecipe).mockRejectedValue(unreachable());
  const { submit, onSaved } = open();
  await act(() => submit({}));
  expect([create, onSaved].flatMap(({ mock }) => mock.calls)).toEqual([]);
  const message = expect.stringContaining('check your internet connection');
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message }));
});

test('four stars are worth sharing, whether or not the reviews can be counted', async () => {
  // If the count fails, the review just saved still counts, hence the 1.
  jest.mocked(fetchUserReviewCount).mockRejectedValue(new Error('Offline'));
  const { submit, onSaved } = open();
  await act(() => submit({ stars: 4 }));
  expect(onSaved).toHaveBeenCalledWith({ view: 'share', reviewCount: 1 });
});

// `look` is what the search for a plate gives, then comes whether the photo is attached, then the
// button pressed in the dialogue. Rows without a button expect no question: with no plate there is
// nothing to replace, and if the search fails, the photo is not attached.
test.each([
  ['there is none', () => Promise.resolve(null), true],
  ['it may be replaced', () => Promise.resolve({}), true, 'primary'],
  ['it shall stay', () => Promise.resolve({}), false, 'secondary'],
  ['nobody can tell', () => Promise.reject(new Error('Offline')), false],
] as const)('the photo becomes the plate or not: %s', async (...[, look, isAttached, answer]) => {
  jest.mocked(fetchUserPlateForRecipe).mockImplementation(look as never);
  if (answer) jest.mocked(askInErrorModal).mockResolvedValue(answer);
  const { submit } = open();
  await act(() => submit({ photoUri }));
  expect(askInErrorModal).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(create.mock.calls[0]?.[0]).toMatchObject({ photoUri, attachToPlate: isAttached });
});

test('a lost photo is told of', async () => {
  const told = jest.fn();
  // This message travels over the event bus, so the mocked `showAlert` wouldn't notice it.
  const { unsubscribe } = eventBus.subscribe('SHOW_ALERT', told);
  // The photo is lost but the creation succeeds, so the ending has to be reported all the same.
  create.mockImplementation(async ({ onPhotoLost }) => {
    onPhotoLost?.();
    return 'r';
  });
  const { submit, onSaved } = open();
  await act(() => submit({ photoUri }));
  expect(told).toHaveBeenCalledTimes(1);
  expect(onSaved).toHaveBeenCalled();
  unsubscribe();
});

test('an edit sends what has changed, and nothing when nothing has', async () => {
  const existingReview = { uid: 'r', recipe_id: 'soup', stars: 3, text: 'Good', photo_url: 'x' };
  jest.mocked(fetchUserReviewForRecipe).mockResolvedValue(existingReview);
  const { submit, onSaved } = open({ existingReview });
  // The draft equals the review, so nothing is sent, yet the person still gets an ending.
  await act(() => submit(draftOf(existingReview)));
  expect(updateReview).not.toHaveBeenCalled();
  expect(onSaved).toHaveBeenCalledTimes(1);

  // A text of blanks is trimmed to nothing and sent as null. The missing photo differs from the
  // stored one without being new, so `removePhoto` is true. The stars go along unchanged.
  await act(() => submit({ ...draftOf(existingReview), text: ' ', photoUri: undefined }));
  expect(updateReview).toHaveBeenCalledWith(
    'r',
    { stars: 3, text: null, removePhoto: true },
    expect.objectContaining({ userId: 'anna', recipeId: 'soup' }),
  );
});

test('a review that was deleted meanwhile is written anew without the photo that went with it', async () => {
  const existingReview = { uid: 'r', recipe_id: 'soup', stars: 3, text: 'Good', photo_url: 'x' };
  const { submit } = open({ existingReview });
  // The lookup finds no review, so one is created. The draft still carries the old photo, but
  // compared with the review it began with that photo isn't new and is left out.
  await act(() => submit({ ...draftOf(existingReview), stars: 4 }));
  expect(create).toHaveBeenCalledWith(expect.objectContaining({ stars: 4, text: 'Good' }));
  expect(create.mock.calls[0]?.[0].photoUri).toBeUndefined();
});

const older = { uid: 'r', recipe_id: 'soup', stars: 3, text: 'Good' };

test.each([
  ['the stars of an older version', older, { ...older, stars: 4 }, { stars: 4, text: 'Great' }],
  ['a review of which nobody knew', undefined, { stars: 4, text: '' }, { stars: 4, text: 'Great' }],
])('changing %s leaves the newer text alone', async (_, existingReview, entered, expected) => {
  // In the first row the draft went from 3 to 4 stars and kept "Good", so it gives 4 stars with
  // the newer "Great". In the second it began empty: the 4 stars are a change, the empty text is
  // not, and "Great" stays again. As a review exists, it is updated and not created.
  const newest = { ...older, stars: 2, text: 'Great' };
  jest.mocked(fetchUserReviewForRecipe).mockResolvedValue(newest);
  const { submit } = open({ existingReview });
  await act(() => submit({ ...draftOf(existingReview), ...entered }));
  expect(create).not.toHaveBeenCalled();
  expect(updateReview).toHaveBeenCalledWith(
    'r',
    expect.objectContaining(expected),
    expect.anything(),
  );
});

// The text is refused before anything is created, and the person is told once.
test('a swear word is sent nowhere', async () => {
  const { submit } = open();
  await act(() => submit({ text: 'What a shit oven' }));
  expect(create).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
});
