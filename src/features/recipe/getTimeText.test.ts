import { t } from '#/i18n';

import { getTimeText } from './getTimeText';

test.each([
  [0, '0 mins'],
  [1, '1 min'],
  [45, '45 mins'],
  [60, '1 hr'],
  [65, '1:05 hrs'],
  [120, '2 hrs'],
  [1439, '23:59 hrs'],
])('%i minutes', (minutes, expected) => expect(getTimeText(minutes, t)).toBe(expected));
