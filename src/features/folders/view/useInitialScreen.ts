import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useFolderContext, useFolderNavigationContext } from '../stack/folderContext';

/** Each folder begins at its first screen; the one that the route asks for opens once it has loaded. */
export function useInitialScreen() {
  const navigation = useNavigation();
  const { folderId, initialScreen } = useFolderNavigationContext();
  const isLoaded = useFolderContext().folder !== null;
  const hasOpened = useRef(false);

  const begin = useEffectEvent(() => {
    hasOpened.current = false;
    if (navigation.getState()?.index) navigation.dispatch(StackActions.popToTop());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another folder begins anew
  useEffect(() => begin(), [folderId]);

  useEffect(() => {
    if (!initialScreen || !isLoaded || hasOpened.current) return;
    hasOpened.current = true;
    navigation.dispatch(StackActions.push(initialScreen));
  }, [initialScreen, isLoaded, navigation]);
}
