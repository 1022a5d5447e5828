import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { heldAnswers } from '#/testing/answers';

import { Privacy } from './Privacy';

const mockRead = heldAnswers<string>();
const mockWrite = heldAnswers<string>();
const mockAlert = jest.fn();
jest.mock('#/platform/screen/alert', () => ({ showAlert: (alert: object) => mockAlert(alert) }));
jest.mock('#/features/accounts', () => ({
  PROFILE_VISIBILITY_PUBLIC: 'public',
  PROFILE_VISIBILITY_PRIVATE: 'private',
  useAuth: () => ({ user: { uid: 'ann' } }),
  getUserProfileVisibility: () => mockRead.ask(),
  setUserProfileVisibility: (wanted: string) => mockWrite.ask(wanted),
}));

const shown = () => {
  const { on, enabled } = screen.getByLabelText('Private account').props;
  return { on, enabled };
};
const turn = (isOn: boolean) =>
  act(async () => void fireEvent(screen.getByLabelText('Private account'), 'valueChange', isOn));

test('the switch says what the back end keeps', async () => {
  render(<Privacy />);
  expect(shown()).toEqual({ on: false, enabled: false });
  await mockRead.answer(0, 'private');
  expect(shown()).toEqual({ on: true, enabled: true });

  await turn(false);
  expect(shown()).toEqual({ on: false, enabled: false });
  await mockWrite.refuse(0);
  await mockRead.refuse(1);
  expect(shown()).toEqual({ on: true, enabled: true });
  expect(mockAlert).toHaveBeenCalledWith({
    title: 'Privacy update failed',
    message: "We couldn't update your privacy setting. Please try again.",
  });

  // The change was made, and only its answer was lost.
  await turn(false);
  await mockWrite.refuse(1);
  await mockRead.answer(2, 'public');
  expect(shown()).toEqual({ on: false, enabled: true });
  await turn(true);
  await mockWrite.answer(2, 'private');

  // The back end may decide otherwise.
  await turn(false);
  await mockWrite.answer(3, 'private');
  expect(shown()).toEqual({ on: true, enabled: true });
  const written = mockWrite.ask.mock.calls.flat();
  expect(written).toEqual(['public', 'public', 'private', 'public']);
});
