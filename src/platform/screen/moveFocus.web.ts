import type * as phone from './moveFocus';

export const moveFocus: typeof phone.moveFocus = (control) =>
  (control as unknown as HTMLElement | null)?.focus({ preventScroll: true });

export const returnFocusTo: typeof phone.returnFocusTo = () => {};
