import { selectIsDemoMode, selectIsDemoModeLoaded } from '#/core/store/rolesSlice';
import { useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';

/** Demo accounts see neither people nor prices; nobody does until it is known who is one. */
export function useShouldHideDemoSurfaces(): boolean {
  const isDemo = useAppSelector(selectIsDemoMode);
  const isLoaded = useAppSelector(selectIsDemoModeLoaded);
  const { claims, isAuthLoading } = useAuth();
  const isResolved = isLoaded || (!isAuthLoading && claims !== null);
  return isDemo || claims?.demoMode === true || !isResolved;
}
