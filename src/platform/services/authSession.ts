import AsyncStorage from '@react-native-async-storage/async-storage';
import type { FirebaseApp } from 'firebase/app';
import {
  type Auth,
  getReactNativePersistence,
  initializeAuth,
  type Persistence,
} from 'firebase/auth';
import { keepsSession, lenient } from './authAtStart';

declare module 'firebase/auth' {
  // The phone's build of the SDK has it, the types of the package leave it out.
  export function getReactNativePersistence(storage: typeof AsyncStorage): Persistence;
}

/** Authentication that stays signed in when the app starts again. */
export const openAuth = (app: FirebaseApp): Auth =>
  keepsSession(
    initializeAuth(app, { persistence: lenient(getReactNativePersistence(AsyncStorage)) }),
  );
