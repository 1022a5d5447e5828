import type { FirebaseApp } from 'firebase/app';
import { type Auth, getAuth } from 'firebase/auth';
import { keepsSession } from './authAtStart';

/** The browser's own storage keeps the session. */
export const openAuth = (app: FirebaseApp): Auth => keepsSession(getAuth(app));
