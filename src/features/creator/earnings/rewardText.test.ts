/*
 * Covers grouping, cents, and 11.999, which rounds to "12.00" and then loses its zeros.
 */
import { rewardText } from './rewardText';

test.each([
  [0, '$0'],
  [7, '$7'],
  [1234, '$1,234'],
  [12.5, '$12.50'],
  [11.999, '$12'],
])('%d reads %s', (amount, text) => expect(rewardText(amount, 'en')).toBe(text));
