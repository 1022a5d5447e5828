import type * as phone from './browserBack';

/** What the history notes of an entry, beside the id by which the navigation knows its screen. */
type Entry = {
  /** How many entries of the app lie before it: not every browser tells back from forward. */
  place: number;
  /** The navigation knows of no way back from it, and our handlers go it. */
  isStep?: boolean;
};

const entry = (): Entry => ({ place: 0, ...history.state });

let shown = entry();
const handlers: (() => boolean)[] = [];
const windows: { close: () => void; place: number }[] = [];
/** Where the navigation itself is going, after a button of the app has led back. */
let ownGoal: { place: number; isStepMoving: boolean } | undefined;
/** Where a press that has closed a window is undone. */
let undoneAt: number | undefined;
/** The last change of the history was a step of the navigation. */
let hasLedBack = false;
/** What the browser has left, until the navigation follows or goes back there. */
let leftAt: number | undefined;

const go = history.go.bind(history);

function settle() {
  shown = entry();
  leftAt = undefined;
}

export const addBackStep: typeof phone.addBackStep = () => {
  // The same state again: by it the navigation finds the screens that are open.
  history.pushState({ ...history.state, isStep: true }, '');
};

export const onBrowserBack: typeof phone.onBrowserBack = (handler) => {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
};

export const closeOnBrowserBack: typeof phone.closeOnBrowserBack = (close) => {
  // Before the first entry there is nothing that the page would hear of: the button leaves the app.
  if (!entry().place) addBackStep();
  const opened = { close, place: entry().place };
  windows.push(opened);
  return () => void windows.splice(windows.indexOf(opened), 1);
};

export const isBrowserAhead: typeof phone.isBrowserAhead = () => leftAt !== undefined;

/** The navigation does so itself, but not for entries from before the page was loaded again. */
export const undoBrowserBack: typeof phone.undoBrowserBack = () => {
  const steps = (leftAt ?? shown.place) - shown.place;
  leftAt = undefined;
  // None would load the page again.
  if (!steps) return;
  undoneAt = shown.place + steps;
  go(steps);
};

/** Listens before the navigation does: what it has heard can't be kept from it any more. */
export function keepBackSteps(): void {
  const push = history.pushState.bind(history);
  const replace = history.replaceState.bind(history);

  history.go = (steps = 0) => {
    // A step that was added while its screen was closing belongs to the one that comes back.
    const isStepMoving = steps < 0 && !!shown.isStep;
    const all = isStepMoving ? steps - 1 : steps;
    ownGoal = { place: shown.place + all, isStepMoving };
    leftAt = undefined;
    go(all);
  };
  history.pushState = (state, title, address) => {
    push({ ...state, place: entry().place + 1 }, title, address);
    settle();
  };
  history.replaceState = (state, title, address) => {
    // A button that leads from a screen to another tab closes the screen. The tab would take the
    // place of the first one, to which the way back leads.
    const isOtherTab = hasLedBack && !entry().place && address !== location.pathname;
    hasLedBack = false;
    if (isOtherTab) return history.pushState({ ...state, isStep: true }, title, address);
    const { place, isStep } = entry();
    replace({ ...state, place, isStep }, title, address);
    settle();
  };

  addEventListener('popstate', (event) => {
    const left = shown;
    shown = entry();
    // Who presses again meanwhile arrives elsewhere.
    const own = ownGoal?.place === shown.place ? ownGoal : undefined;
    const isUndone = undoneAt === shown.place;
    ownGoal = undefined;
    undoneAt = undefined;
    hasLedBack = !!own;
    if (own) {
      if (own.isStepMoving) addBackStep();
      for (const window of windows) window.place = shown.place;
      return;
    }
    const newest = windows.at(-1);
    const steps = newest ? newest.place - shown.place : 0;
    const isBackStep = left.isStep && shown.place < left.place;
    if (!isUndone && steps <= 0 && !isBackStep) {
      leftAt ??= left.place;
      return;
    }
    event.stopImmediatePropagation();
    if (isUndone) return;
    if (steps > 0) {
      undoneAt = newest?.place;
      go(steps);
      newest?.close();
    } else if (![...handlers].reverse().some((handler) => handler())) go(-1);
  });
}
