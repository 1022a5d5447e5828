/*
 * Shows each kind of folder to four viewers and compares the names of those who may see it with
 * the expected ones. The owner is the same throughout, and the undefined uid is somebody who is
 * not signed in.
 */
import type { RecipeFolder } from './records';
import { isFolderViewable } from './viewable';

const people = { owner: 'ann', member: 'bob', friend: 'cleo', 'signed out': undefined };

test.each<[string, unknown, unknown, string]>([
  ['a private one', 'private', ['ann', 'bob', 7], 'owner member'],
  ['one for friends', 'friends', ['ann'], 'owner member friend'],
  ['a public one', 'public', ['ann'], 'owner member friend signed out'],
  ['a free one', 'public-free', undefined, 'owner member friend signed out'],
  ['one without a visibility', undefined, ['ann'], 'owner'],
  ['one of an unknown visibility', 'secret', { ann: true, bob: true }, 'owner member'],
  ['one whose members are a text', 'private', 'bob', 'owner'],
])('%s', (_, visibility, collaborators, expected) => {
  // The cast lets through members that the type forbids, such as a number, a record or a text.
  const folder = { owner_uid: 'ann', visibility, collaborators } as RecipeFolder;
  const viewers = Object.entries(people).filter(([, uid]) => isFolderViewable(folder, uid));
  expect(viewers.map(([name]) => name).join(' ')).toBe(expected);
});
