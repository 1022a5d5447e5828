import { selectIsDemoMode, selectIsDemoModeLoaded } from '#/core/store/rolesSlice';
import { useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';

export function useIsDemoMode(): boolean {
  const { claims } = useAuth();
  return useAppSelector(selectIsDemoMode) || claims?.demoMode === true;
}

export function useIsDemoModeResolved(): boolean {
  const { claims, isAuthLoading } = useAuth();
  return useAppSelector(selectIsDemoModeLoaded) || (!isAuthLoading && claims !== null);
}

/** Demo accounts see neither people nor prices; nobody does until it is known who is one. */
export function useShouldHideDemoSurfaces(): boolean {
  const isResolved = useIsDemoModeResolved();
  return useIsDemoMode() || !isResolved;
}
