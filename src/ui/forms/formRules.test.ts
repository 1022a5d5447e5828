import { renderHook } from '@testing-library/react-native';
import { type RegisterOptions, useForm } from 'react-hook-form';

import { t } from '#/i18n';

import { EDIT_FOLDER_FIELDS, LOGIN_FORM, SIGN_UP_FORM, SIGN_UP_NAME_FORM } from './formRules';

/** What the form library makes of the rules, worded as the screens show it. */
async function messageFor(rules: RegisterOptions, value: string) {
  const { result } = renderHook(() => useForm({ values: { field: value } }));
  const { control } = result.current;
  control.register('field', rules as RegisterOptions<{ field: string }, 'field'>);
  await control.handleSubmit(() => {})();
  const message = control.getFieldState('field').error?.message;
  return message && t(message as Parameters<typeof t>[0]);
}

const email = 'Please enter a valid email address.';
const characters =
  'Username must contain at least one letter, and can only contain letters, numbers, - and _';

test.each([
  ['shortest address', SIGN_UP_FORM.email, 'a@b.c', undefined],
  ['no address', SIGN_UP_FORM.email, '', 'Email is required'],
  ['trailing space', SIGN_UP_FORM.email, 'a@b.c ', email],
  ['second at sign', SIGN_UP_FORM.email, 'a@b@c.d', email],
  ['dot only at the end', SIGN_UP_FORM.email, 'a@bc.', email],
  [
    '7 characters on sign-up',
    SIGN_UP_FORM.password,
    'sevench',
    'Password must be at least 8 characters.',
  ],
  ['1 character on sign-in', LOGIN_FORM.password, 's', undefined],
  ['username of 5', SIGN_UP_NAME_FORM.name, 'marie', undefined],
  ['username of 4', SIGN_UP_NAME_FORM.name, 'mari', 'Username must be longer than 5 characters'],
  [
    'username of 21',
    SIGN_UP_NAME_FORM.name,
    'm'.repeat(21),
    'Username must be at most 20 characters',
  ],
  ['username of digits', SIGN_UP_NAME_FORM.name, '12345', characters],
  ['username with a dot', SIGN_UP_NAME_FORM.name, 'marie.c', characters],
  [
    'offensive username',
    SIGN_UP_NAME_FORM.name,
    'shitchef',
    'Username contains inappropriate language',
  ],
  [
    'folder name of 31',
    EDIT_FOLDER_FIELDS.name.rules,
    'f'.repeat(31),
    'Folder name cannot exceed 30 characters',
  ],
  ['empty description', EDIT_FOLDER_FIELDS.description.rules, '', undefined],
])('%s', async (_, rules, value, expected) => {
  expect(await messageFor(rules, value)).toBe(expected);
});
