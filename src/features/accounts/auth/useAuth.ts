/*
 * Hands the auth state and operations down the tree, and throws where no provider stands above.
 */
import { createContext, useContext } from 'react';
import type { AuthContextValue } from './authTypes';

export const AuthContext = createContext<AuthContextValue | null>(null);

export function useAuth(): AuthContextValue {
  const auth = useContext(AuthContext);
  if (!auth) throw new Error('useAuth must be within an AuthProvider');
  return auth;
}
