/*
 * Checks who may see plates and their likes, and who may change them. Two things decide together:
 * the visibility of the plate and that of its author's profile. The owner's profile is private and
 * the editor's isn't set up as such, so equal plates below both get different readers.
 */
import { increment } from 'firebase/firestore';
import { find, list, ME, read, update } from './actions';
import { readers, whoMay } from './whoMay';

/**
 * Shared by both authors, so that a difference between their rows comes from the profile alone.
 */
const shown = { status: 'approved', visibility: 'public' };

// The trending entry carries just a user_id, and still it is expected to follow the owner's
// private profile. Likes follow their plate: those of 'hidden' are for the editor.
whoMay(
  {
    'public/owner': { profile_visibility: 'private' },
    'users/owner/plates/shown': shown,
    'users/editor/plates/shown': shown,
    'trending_plates/1': { user_id: 'owner' },
    'users/editor/plates/hidden': { ...shown, visibility: 'private' },
  },
  [
    ['list an open profile’s', find('users/editor/plates'), readers],
    ['list a private profile’s', list('users/owner/plates'), 'owner friend support'],
    ['read a private one', read('users/editor/plates/hidden'), 'editor'],
    ['find private ones', find('users/editor/plates', ['visibility', '==', 'private']), 'editor'],
    [
      'find a private profile’s among the trending ones',
      find('trending_plates'),
      'owner friend support',
    ],
    ['see who likes one', list('users/editor/plates/shown/likes'), readers],
    ['see who likes a private one', list('users/editor/plates/hidden/likes'), 'editor'],
    [
      'see who likes one of a private profile',
      list('users/owner/plates/shown/likes'),
      'owner friend support',
    ],
    ['list everybody’s', list('**/plates'), ''],
    ['list one’s own likes', list('**/likes', ['user_id', '==', ME]), readers],
    ['list another’s likes', list('**/likes', ['user_id', '==', 'friend']), 'friend'],
    ['hide one', update('users/owner/plates/shown', { visibility: 'private' }), 'owner'],
    ['count its likes', update('users/owner/plates/shown', { like_count: increment(1) }), ''],
    ['put another’s name to it', update('users/owner/plates/shown', { user_id: 'friend' }), ''],
  ],
);
