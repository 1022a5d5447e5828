// Only browsers have such a button: the phone's own is in `backButton`.

/** Gives the button a step to undo, on screens whose pages have no address of their own. */
export function addBackStep(): void {}

/**
 * For the steps that `addBackStep` has given. The newest handler is asked first; true says that it is
 * done. When none has anything to undo, the button goes on to what lies before the step.
 */
export function onBrowserBack(_handler: () => boolean): () => void {
  return () => {};
}

/** Lets the button close a window, and not the screen below it. The newest window goes first. */
export function closeOnBrowserBack(_close: () => void): () => void {
  return () => {};
}

/** Whether the button was pressed and no screen has followed yet, as while one is asked before it closes. */
export const isBrowserAhead = (): boolean => false;

/** For whoever stays after all: the address names their screen again. */
export function undoBrowserBack(): void {}
