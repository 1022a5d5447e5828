import type * as phone from './browserBack';

/** Older browsers can't tell back from forward; their button leaves the app. */
const entries = () => ('navigation' in window ? window.navigation : undefined);

export const addBackStep: typeof phone.addBackStep = () => {
  // The same state again: by it the navigation finds the screens that are open.
  if (entries()) history.pushState(history.state, '');
};

export const onBrowserBack: typeof phone.onBrowserBack = (handler) => {
  const look = ({ navigationType, from }: NavigationCurrentEntryChangeEvent) => {
    const index = entries()?.currentEntry?.index ?? from.index;
    if (navigationType === 'traverse' && index < from.index) handler();
  };
  entries()?.addEventListener('currententrychange', look);
  return () => entries()?.removeEventListener('currententrychange', look);
};
