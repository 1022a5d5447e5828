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
    // A screen that closes goes back too, and undoes no step of the one below it. Steps from before
    // the sign-in have no id: the navigation names screens only from then on.
    const isOwnStep = screen === left || screen === undefined;
    if (navigationType === 'traverse' && index < from.index && isOwnStep) handler();
  };
  entries()?.addEventListener('currententrychange', look);
  return () => entries()?.removeEventListener('currententrychange', look);
};

const windows: { close: () => void; place: number }[] = [];
let isUndoing = false;
/** Taken by the navigation itself, after a button of the app has led back. */
let ownSteps = 0;

/** Listens before the navigation does: what it has heard can't be kept from it any more. */
export function keepBackStepsForWindows(): void {
  const go = history.go.bind(history);
  history.go = (steps) => {
    ownSteps++;
    go(steps);
  };
  addEventListener('popstate', (event) => {
    const place = entries()?.currentEntry?.index ?? 0;
    const newest = windows.at(-1);
    if (ownSteps) {
      ownSteps--;
      for (const window of windows) window.place = place;
      return;
    }
    const steps = newest ? newest.place - place : 0;
    if (!isUndoing && steps <= 0) return;
    event.stopImmediatePropagation();
    isUndoing = !isUndoing;
    if (!isUndoing) return;
    go(steps);
    newest?.close();
  });
}

export const closeOnBrowserBack: typeof phone.closeOnBrowserBack = (close) => {
  const opened = { close, place: entries()?.currentEntry?.index ?? 0 };
  windows.push(opened);
  return () => void windows.splice(windows.indexOf(opened), 1);
};
