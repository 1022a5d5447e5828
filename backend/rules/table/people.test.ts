/*
 * Checks who may see and change what belongs to an account: the user document, its profile,
 * settings, roles, notifications and import keys, and the feedback that somebody gives. The
 * account under test is the owner's, and the others act on it from outside. Much of it is readable
 * by the owner and support, while the owner alone changes preferences and settings. A title that
 * begins with an ellipsis continues the row above it.
 */
import { add, list, merge, read, remove, update } from './actions';
import { readers, whoMay, writers } from './whoMay';

/**
 * Path of the owner's document, whoever is acting, and the prefix of the collections below it. It
 * is not the placeholder for the acting user that other tables import.
 */
const me = 'users/owner';

whoMay(
  {
    [me]: { username: 'ann' },
    'users/friend': { username: 'bob' },
    'public/owner': { username: 'ann' },
    [`${me}/notifications/n`]: { read: false, status: 'accept' },
    [`${me}/import_keys/k`]: { recipe_id: 'soup', text: 0 },
  },
  [
    ['ask whether a name is taken', list('users', ['username', '==', 'ann']), readers],
    ['list all users', list('users'), 'office'],
    ['list users by anything else', list('users', ['username', '>=', 'a']), 'office'],
    ['read the count of shared recipes', read(`${me}/profile/stats`), readers],
    ['read preferences', read(`${me}/profile/preferences`), 'owner support'],
    ['read settings', read(`${me}/settings/user_configured`), 'owner support'],
    ['read referrals', read(`${me}/referrals/stats`), 'owner support'],
    ['list what somebody agreed to', list(`${me}/consent`), 'owner office support'],
    ['list followed creators', list(`${me}/following`), 'owner support'],
    ['list mailed codes', list('email_codes'), ''],
    ['read what has arrived of a form', read(`${me}/import_keys/k`), 'owner support'],
    ['… note its photos', update(`${me}/import_keys/k`, { photos: 0 }), 'owner'],
    ['… turn it to another recipe', update(`${me}/import_keys/k`, { recipe_id: 'cake' }), ''],
    ['list a collection that nobody opened', list('unheard_of'), ''],

    ['change a name', update(me, { name: 'Ann' }), 'owner office'],
    ['change it to a record', update(me, { name: { a: 1 } }), ''],
    ['change it to a book', update(me, { name: 'Ann '.repeat(300) }), ''],
    ['change the photo to one', update(me, { profile_photo: 'a/'.repeat(600) }), ''],
    ['change it to null', update(me, { name: null }), ''],
    ['take a free username', update(me, { username: 'ann.b' }), 'owner office'],
    ['take somebody’s', update(me, { username: 'bob' }), ''],
    ['… in capitals', update(me, { username: 'Bob' }), ''],
    ['… with a sign that doesn’t show', update(me, { username: 'bob\u200b' }), ''],
    ['become a creator', update(me, { is_creator: true }), 'office'],
    ['change the age of an account', update(me, { created_at: new Date(0) }), 'office'],
    ['set roles', merge(`${me}/meta/roles`, { demo_mode: true }), 'office'],
    [
      'set an administrator’s role',
      merge('users/office/meta/roles', { adminRole: 'super_admin' }),
      '',
    ],
    ['change preferences', merge(`${me}/profile/preferences`, { diets: [] }), 'owner'],
    ['change settings', merge(`${me}/settings/user_configured`, { language: 'da' }), 'owner'],
    ['change a public profile', update('public/owner', { username: 'queen' }), ''],
    ['make friends by hand', merge(`${me}/friends/stranger`, { status: 'accepted' }), ''],
    ['follow by hand', merge(`${me}/user_following/friend`, { followee_uid: 'friend' }), ''],
    ['count referrals', merge(`${me}/referrals/stats`, { referrals_completed: 99 }), ''],
    ['leave a signal', add(`${me}/taste_profile_signals`, { type: 'recipe_viewed' }), 'owner'],
    ['… of no type', add(`${me}/taste_profile_signals`, { type: { toString: 1 } }), ''],

    ['list notifications', list(`${me}/notifications`), 'owner support'],
    ['mark one as read', update(`${me}/notifications/n`, { read: true }), 'owner'],
    ['open its invitation again', update(`${me}/notifications/n`, { status: 'pending' }), ''],
    ['delete one', remove(`${me}/notifications/n`), 'owner'],
    ['send one', add(`${me}/notifications`, { message: 'Hello' }), ''],

    ['give feedback', add('feedback', (uid) => ({ user_id: uid })), writers],
    ['… in the owner’s name', add('feedback', { user_id: 'owner' }), 'owner'],
    [
      'list the owner’s feedback',
      list('feedback', ['user_id', '==', 'owner']),
      'owner office support',
    ],
  ],
);
