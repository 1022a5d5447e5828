import type * as phone from './browserBack';

/** Older browsers can't tell back from forward; their button leaves the app. */
const entries = () => ('navigation' in window ? window.navigation : undefined);

/** The navigation gives each screen an entry with an id of its own. */
const shownScreen = () => history.state?.id;

export const addBackStep: typeof phone.addBackStep = () => {
  // The same state again: by it the navigation finds the screens that are open.
  if (entries()) history.pushState(history.state, '');
};

export const onBrowserBack: typeof phone.onBrowserBack = (handler) => {
  let screen = shownScreen();
  const look = ({ navigationType, from }: NavigationCurrentEntryChangeEvent) => {
    const index = entries()?.currentEntry?.index ?? from.index;
    const left = screen;
    screen = shownScreen();
    // A screen that closes goes back too, and undoes no step of the one below it.
    if (navigationType === 'traverse' && index < from.index && screen === left) handler();
  };
  entries()?.addEventListener('currententrychange', look);
  return () => entries()?.removeEventListener('currententrychange', look);
};

const windows: { close: () => void; place: number }[] = [];

function onPopState(event: PopStateEvent) {
  const newest = windows.at(-1);
  const steps = (newest?.place ?? 0) - (entries()?.currentEntry?.index ?? Infinity);
  if (!newest || steps <= 0) return;
  // The navigation hears neither of the step back nor of its undoing.
  event.stopImmediatePropagation();
  const keepQuiet = (undoing: PopStateEvent) => undoing.stopImmediatePropagation();
  addEventListener('popstate', keepQuiet, { capture: true, once: true });
  history.go(steps);
  newest.close();
}

export const closeOnBrowserBack: typeof phone.closeOnBrowserBack = (close) => {
  const opened = { close, place: entries()?.currentEntry?.index ?? 0 };
  if (!windows.length) addEventListener('popstate', onPopState, true);
  windows.push(opened);
  return () => {
    windows.splice(windows.indexOf(opened), 1);
    if (!windows.length) removeEventListener('popstate', onPopState, true);
  };
};
