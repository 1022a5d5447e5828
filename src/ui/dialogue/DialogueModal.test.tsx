import { fireEvent, render, screen } from '@testing-library/react-native';

import { DialogueModal } from './DialogueModal';

const goBack = () => fireEvent(screen.getByText('Delete folder?'), 'requestClose');

test('the back action is that of the second button', () => {
  const cancel = jest.fn();
  render(
    <DialogueModal
      title="Delete folder?"
      primaryButtonText="Delete"
      secondaryButtonText="Cancel"
      secondaryButtonAction={cancel}
    />,
  );
  goBack();
  expect(cancel).toHaveBeenCalledTimes(1);
  // A text without an action makes no button.
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});

test('without a second button it stays until its owner closes it', () => {
  const remove = jest.fn();
  const dialogue = (isDisabled: boolean) => (
    <DialogueModal
      title="Delete folder?"
      primaryButtonText="Delete"
      primaryButtonAction={remove}
      primaryButtonIsDisabled={isDisabled}
    />
  );
  render(dialogue(true));
  goBack();
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(remove).not.toHaveBeenCalled();

  screen.rerender(dialogue(false));
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(remove).toHaveBeenCalledTimes(1);
});
