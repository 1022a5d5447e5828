import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { useImpersonationSession } from '../impersonation/claims';
import { AuthSession } from './authSession';
import { Role } from './authTypes';
import { AuthContext } from './useAuth';

export function AuthProvider({ children }: { children: ReactNode }) {
  const [session] = useState(() => new AuthSession());
  useEffect(() => session.start(), [session]);
  const state = useSyncExternalStore(session.subscribe, session.getState, session.getState);
  const { isImpersonating, impersonationSessionId } = useImpersonationSession(state.claims);
  const auth = {
    ...state,
    ...session.operations,
    isSuperAdmin: state.claims?.adminRole === Role.SUPER_ADMIN,
    isImpersonating,
    impersonationSessionId,
  };
  return <AuthContext value={auth}>{children}</AuthContext>;
}
