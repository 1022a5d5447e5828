import {
  collection,
  doc,
  getDocsFromServer,
  increment,
  or,
  query,
  where,
  writeBatch,
} from 'firebase/firestore';
import { add, find, list, ME, merge, read, remove, update } from './actions';
import { type Action, readers, whoMay, writers } from './whoMay';

const personsId = 'a'.repeat(20);
const applications = 'creator_applications';

const follow =
  (steps: number[], idOf = (uid: string) => `${uid}_page`): Action =>
  (db, uid) => {
    const batch = writeBatch(db);
    batch.set(doc(db, 'creator_follows', idOf(uid)), { user_id: uid, creator_id: 'page' });
    for (const step of steps)
      batch.update(doc(db, 'creators/page'), { followers: increment(step) });
    return batch.commit();
  };
const unfollow: Action = (db) =>
  writeBatch(db)
    .delete(doc(db, 'creator_follows/friend_page'))
    .update(doc(db, 'creators/page'), { followers: increment(-1) })
    .commit();

const ownOrGuessed: Action = (db, uid) =>
  getDocsFromServer(
    query(collection(db, applications), or(where('user_id', '==', uid), where('email', '==', 'a'))),
  );

whoMay(
  {
    'creators/page': { user_id: 'owner', followers: 3 },
    'creator_follows/friend_page': { user_id: 'friend', creator_id: 'page' },
    'creator_sync_jobs/job': { user_id: 'page', creator_data: { user_id: 'owner' } },
    [`users/${personsId}`]: { username: 'a' },
    [`${applications}/a`]: { user_id: 'owner', email: 'ann@example.com' },
  },
  [
    ['make a page', add('creators', (me) => ({ user_id: me })), writers],
    ['… under a person’s id', merge(`creators/${personsId}`, (me) => ({ user_id: me })), 'office'],
    [
      '… under an imported author’s',
      merge('creators/author_0123456789abc', (me) => ({ user_id: me })),
      'office',
    ],
    [
      '… at the top of the list',
      add('creators', (me) => ({ user_id: me, display_priority: 9 })),
      'office',
    ],
    ['edit a page', update('creators/page', { biography: 'Bakes' }), 'owner office'],
    ['put an e-mail address on it', update('creators/page', { email: 'ann@example.com' }), ''],
    ['put a phone number on it', update('creators/page', { phone: '0123' }), ''],
    ['spoil its links', update('creators/page', { social_links: [{ link: {} }] }), ''],

    ['follow, unless one does', follow([1]), 'owner admin editor viewer stranger office'],
    ['follow and count twice', follow([1, 1]), 'office'],
    ['follow uncounted', follow([]), 'office'],
    ['follow under a second id', follow([1], () => 'again'), ''],
    ['unfollow', unfollow, 'friend'],
    ['unfollow uncounted', remove('creator_follows/friend_page'), ''],
    ['count up', update('creators/page', { followers: increment(1) }), 'office'],
    ['count down', update('creators/page', { followers: increment(-1) }), 'office'],
    ['ask whether somebody follows', read('creator_follows/viewer_page'), 'viewer'],

    ['apply', add(applications, (me) => ({ user_id: me, status: 'pending' })), writers],
    ['… approved already', add(applications, (me) => ({ user_id: me, status: 'approved' })), ''],
    ['read somebody’s application', read(`${applications}/a`), 'owner office support'],
    ['list one’s own applications', list(applications, ['user_id', '==', ME]), readers],
    ['guess an address, rightly', list(applications, ['email', '>=', 'a']), 'office'],
    ['guess an address, wrongly', list(applications, ['email', '>=', 'b']), 'office'],
    ['ask for one’s own or a guess', ownOrGuessed, 'office'],
    [
      'list a page’s wishes',
      list('creators_edit_applications', ['creator_id', '==', 'page']),
      'owner office support',
    ],
    ['list a page’s syncs', list('creator_sync_jobs', ['user_id', '==', 'page']), 'owner support'],
    [
      'find one’s own syncs',
      find('creator_sync_jobs', ['creator_data.user_id', '==', ME]),
      'owner support',
    ],
  ],
);
