/*
 * Types into the name form as a phone's keyboard would and checks which name is submitted. Both
 * tests are about text that the keyboard replaces after it was typed.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { phoneField } from '#/testing/phoneField';

import { NameForm } from './NameForm';

// A fixed id lets the tests expect the second argument of `onSubmit`.
jest.mock('#/core/grocery/lists', () => ({ newGroceryListId: () => 'new' }));
jest.mock('#/ui/text/sheetTextInput', () => ({
  BottomSheetTextInput: jest.requireActual('react-native').TextInput,
}));

const texts = { title: 'New list', label: 'List name', buttonText: 'Create' };

test('on an iPhone return takes the name as it is corrected with it', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const onSubmit = jest.fn(async () => {});
  render(<NameForm {...texts} onSubmit={onSubmit} onClose={() => {}} />);
  const field = phoneField('List name');
  field.type(...'Weekand');
  // Return comes before the correction, within one `act`, and still the corrected name must be
  // sent.
  act(() => {
    field.fire('submitEditing');
    field.correct('Weekend');
  });
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith('Weekend', 'new'));
  // This also gives `Platform.OS` its former value back.
  jest.restoreAllMocks();
});

test('a Chinese name may be long while it is typed in Latin letters, and only then', async () => {
  const onSubmit = jest.fn(async () => {});
  render(<NameForm {...texts} onSubmit={onSubmit} onClose={() => {}} />);
  const field = phoneField('List name');
  const create = () => act(async () => fireEvent.press(screen.getByText('Create')));
  // These are 16 letters, above the limit of 12; the five characters that replace them fit.
  field.type(...'xingqitiancaigou');
  await create();
  expect(onSubmit).not.toHaveBeenCalled();
  field.correct('星期天采购');
  await create();
  expect(onSubmit).toHaveBeenCalledWith('星期天采购', 'new');
});
