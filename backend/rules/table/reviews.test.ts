import { add, list, ME, remove, update } from './actions';
import { readers, whoMay, writers } from './whoMay';

whoMay({ 'reviews/r': { user_id: 'owner', stars: 2 } }, [
  ['list reviews', list('reviews', ['deleted_at', '==', null]), readers],
  ['list those that were taken down too', list('reviews'), 'office'],
  ['change one past the back end', update('reviews/r', { stars: 5 }), ''],
  ['write one past the back end', add('reviews', (me) => ({ user_id: me, stars: 5 })), ''],
  ['delete one', remove('reviews/r'), 'owner'],
  ['like one past the back end', add('reviews/r/likes', (me) => ({ user_id: me })), ''],
  ['report one', add('review_reports', (me) => ({ reporter_id: me, reason: 'spam' })), writers],
  ['list one’s own reports', list('review_reports', ['reporter_id', '==', ME]), readers],
  ['ask who reported', list('review_reports', ['review_id', '==', 'r']), 'office'],
]);
