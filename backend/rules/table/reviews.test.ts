import { add, list, ME, remove, update } from './actions';
import { readers, whoMay, writers } from './whoMay';

whoMay({ 'reviews/r': { user_id: 'owner', stars: 2 } }, [
  ['list reviews', list('reviews'), readers],
  ['change one past the back end', update('reviews/r', { stars: 5 }), ''],
  ['delete one', remove('reviews/r'), 'owner'],
  ['report one', add('review_reports', (me) => ({ reporter_id: me, reason: 'spam' })), writers],
  ['list one’s own reports', list('review_reports', ['reporter_id', '==', ME]), readers],
  ['ask who reported', list('review_reports', ['review_id', '==', 'r']), 'office'],
]);
