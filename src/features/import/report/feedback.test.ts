/*
 * Checks how issue codes turn into labels, and who may read the stored reports and deletions and
 * in what order. The second test goes through a test backend with two people, one of whom is an
 * administrator.
 */
import { startWithPeople } from '#/testing/people';

import {
  addFeedback,
  getAllDeletions,
  getAllFeedback,
  getFeedbackByType,
  getFeedbackIssueLabel,
} from './feedback';

// Spaces and capitals don't matter. 'constructor' is a name that every plain object inherits; it
// must come back as it is and not find something that isn't a label.
test.each([
  [' Both ', 'Missing ingredients & directions'],
  ['constructor', 'constructor'],
  ['', null],
])('the label of the code "%s"', (code, label) => {
  expect(getFeedbackIssueLabel(code)).toBe(label);
});

test('only administrators read all reports and deletions, newest first', async () => {
  const { backend, uidOf, signIn } = await startWithPeople('anna', 'boss');
  const { store, accounts } = backend.services;
  // The claim is set before boss signs in further down.
  accounts.setClaims(uidOf('boss'), { adminRole: 'super_admin' });
  for (const day of [1, 2, 3])
    store.set(`deletions/d${day}`, { created_at: new Date(2026, 0, day) });
  // Dated at the epoch, so it comes last when the newest are first.
  store.set('feedback/old', { reason: 'old', user_id: 'ben', created_at: new Date(0) });
  await signIn('anna');
  // The bug report is stored first, so the general one is the newer of the two and leads the list
  // below.
  for (const type of ['bug', 'general'] as const) {
    await addFeedback({ reason: type, detail: '', feedback_type: type, user_id: uidOf('anna') });
  }
  // Anna could add reports just now, but reading them is refused.
  await expect(getAllFeedback()).rejects.toMatchObject({ code: 'permission-denied' });

  await signIn('boss');
  expect(await getAllFeedback()).toMatchObject([
    { reason: 'general' },
    { reason: 'bug' },
    { reason: 'old' },
  ]);
  expect(await getFeedbackByType('bug')).toMatchObject([{ reason: 'bug' }]);
  // Of three deletions the first page takes the two newest, d3 and d2. Starting after its last
  // document leaves d1.
  const { lastDoc } = await getAllDeletions(2);
  expect((await getAllDeletions(2, lastDoc)).docs).toMatchObject([{ uid: 'd1' }]);
  await backend.close();
});
