import type { StackNavigationOptions } from '@react-navigation/stack';

import { cardAnimation } from '#/platform/screen/cardAnimation';

/** What the screens of every stack have in common. */
export const cards: StackNavigationOptions = {
  headerShown: false,
  animation: cardAnimation,
  // In a browser a card would grow with its content, out of the window and beyond reach.
  cardStyle: { flex: 1, overflow: 'hidden' },
};
