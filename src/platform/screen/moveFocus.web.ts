import type * as phone from './moveFocus';

export const moveFocus: typeof phone.moveFocus = (control) => {
  const element = control as unknown as HTMLElement | null;
  if (!element) return;
  // A heading isn't made for it.
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
};

export const returnFocusTo: typeof phone.returnFocusTo = () => {};
