import { getUsernameSlurError } from '#/ui/forms/usernameCheck';

const PATTERN = /^(?=.*[a-z])[a-z0-9_-]+$/;

/** What is wrong with the name, if anything. The texts are English in every app language. */
export function usernameProblem(name: string): string | null {
  if (!name) return 'Username is required';
  if (name.length > 20) return 'Username cannot be more than 20 characters';
  if (name.length < 5) return 'Username must be longer than 5 characters';
  if (!PATTERN.test(name)) return 'Invalid format';
  return getUsernameSlurError(name);
}
