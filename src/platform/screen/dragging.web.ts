import type * as phone from './dragging';

/** Nobody waits with a mouse. */
export const HANDLE_HOLD_MS: typeof phone.HANDLE_HOLD_MS = 0;
