import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { phoneField } from '#/testing/phoneField';

import { NameForm } from './NameForm';

jest.mock('#/core/grocery/lists', () => ({ newGroceryListId: () => 'new' }));
jest.mock('#/ui/text/sheetTextInput', () => ({
  BottomSheetTextInput: jest.requireActual('react-native').TextInput,
}));

test('a Chinese name may be long while it is typed in Latin letters, and only then', async () => {
  const onSubmit = jest.fn(async () => {});
  const texts = { title: 'New list', label: 'List name', buttonText: 'Create' };
  render(<NameForm {...texts} onSubmit={onSubmit} onClose={() => {}} />);
  const field = phoneField('List name');
  const create = () => act(async () => fireEvent.press(screen.getByText('Create')));
  field.type(...'xingqitiancaigou');
  await create();
  expect(onSubmit).not.toHaveBeenCalled();
  field.correct('星期天采购');
  await create();
  expect(onSubmit).toHaveBeenCalledWith('星期天采购', 'new');
});
