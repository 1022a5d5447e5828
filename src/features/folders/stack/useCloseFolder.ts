import { StackActions, useNavigation } from '@react-navigation/native';

import { resetRoutesToHome } from '#/app/navigationRef';
import { useFolderNavigationContext } from './folderContext';

/** Closes the whole folder stack and nothing else, whatever has been opened in it or over it. */
export function useCloseFolder(): () => void {
  const root = useNavigation().getParent();
  const { routeKey } = useFolderNavigationContext();
  return () => {
    const state = root?.getState();
    const place = state?.routes.findIndex(({ key }) => key === routeKey) ?? -1;
    if (place === 0) resetRoutesToHome();
    if (place > 0) root?.dispatch({ ...StackActions.pop(), source: routeKey, target: state?.key });
  };
}
