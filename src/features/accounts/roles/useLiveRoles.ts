import { subscribeToDocument } from '#/core/backend/live';
import { setDemoMode, setRolesError, setSpecialRoles } from '#/core/store/rolesSlice';
import { store } from '#/core/store/store';
import { createLogger } from '#/platform/logger';
import { useWithAuthGuard } from './useWithAuthGuard';

const logger = createLogger({ hook: 'useLiveRoles' });

/** Keeps the store's roles of the signed-in person as the back end has them. */
export function useLiveRoles(): void {
  useFirestoreSpecialRolesListener();
}

function useFirestoreSpecialRolesListener() {
  useWithAuthGuard(followRoles);
}

const followRoles = (uid: string) =>
  subscribeToDocument<{ roles?: string[]; demo_mode?: unknown }>(
    `users/${uid}/meta/roles`,
    (document) => {
      store.dispatch(setSpecialRoles(document?.roles ?? []));
      const isDemoMode = document?.demo_mode === true;
      store.dispatch(setDemoMode({ isDemoMode, isDemoModeLoaded: true }));
    },
    (error) => {
      logger.error('[Firestore SpecialRoles Listener Error]', { error });
      store.dispatch(setRolesError(error.message));
    },
  );
