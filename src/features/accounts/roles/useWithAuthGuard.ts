import { useEffect } from 'react';
import { useAuth } from '../auth/useAuth';

/** Runs a subscription for whoever is signed in, and stops it when that changes. */
export function useWithAuthGuard(subscribe: (uid: string) => (() => void) | undefined): void {
  const uid = useAuth().user?.uid;
  useEffect(() => (uid ? subscribe(uid) : undefined), [uid, subscribe]);
}
