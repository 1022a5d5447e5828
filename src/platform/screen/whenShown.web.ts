import type * as phone from './whenShown';

/** A screen that comes back is hidden for some frames yet, and a browser can't scroll what it hides. */
export const whenShown: typeof phone.whenShown = (view, scroll) => {
  const element: HTMLElement | undefined = view?.getScrollableNode();
  let frame = 0;
  function look() {
    if (element?.checkVisibility?.() === false) frame = requestAnimationFrame(look);
    else scroll();
  }
  look();
  return () => cancelAnimationFrame(frame);
};
