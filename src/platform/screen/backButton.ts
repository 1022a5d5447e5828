import { BackHandler } from 'react-native';

import { dropSecondTap } from './doubleTap';

/** Android's back button. The newest handler is asked first; true says that it is done. */
export function onBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/**
 * For what lies over a page, until it closes: the back button is its own then. In a browser Escape
 * takes that part, and leaves no page.
 */
export function coverPage(goBack: () => boolean): () => void {
  const stop = onBackButton(goBack);
  return () => {
    stop();
    dropSecondTap();
  };
}
