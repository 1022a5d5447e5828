import { usernameProblem } from './usernameRules';

test.each([
  ['', 'Username is required'],
  ['abcd', 'Username must be longer than 5 characters'],
  ['abcde', null],
  ['a'.repeat(20), null],
  ['a'.repeat(21), 'Username cannot be more than 20 characters'],
  ['12345', 'Invalid format'],
  ['ab cde', 'Invalid format'],
  ['käsekuchen', 'Invalid format'],
  ['soup_chef-7', null],
  ['big-bastard', 'Username contains inappropriate language'],
])('%s: %s', (name, problem) => {
  expect(usernameProblem(name)).toBe(problem);
});
