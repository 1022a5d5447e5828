import { createAction } from '@reduxjs/toolkit';

/** Sent after a completed log-out: empties the recipe cache and the assistant. */
export const RESET_APP_STATE = 'app/reset';
export const resetAppState = createAction(RESET_APP_STATE);

/** Another person uses the app from now on, or nobody: forget what was the last one's. */
export const signedInUserChanged = createAction<string | null>('app/signedInUserChanged');

export type RequestStatus = 'idle' | 'loading' | 'succeeded' | 'failed';
