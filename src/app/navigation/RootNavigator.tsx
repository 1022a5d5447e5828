import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { DefaultTheme, type InitialState, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { setupScreenTracking } from '#/analytics/screens';
import { AppSplash } from '#/app/AppSplash';
import { getLinkingOptions } from '#/app/links/linking';
import { useDeeplink } from '#/app/links/useDeeplink';
import { useLinks } from '#/app/links/useLinks';
import { navigationRef } from '#/app/navigationRef';
import type { RouteName, RouteParams } from '#/app/routes';
import { useAndroidBackHandler, useAuth, useLiveRoles } from '#/features/accounts';
import { mainTheme } from '#/ui/theme';
import { cards } from './cards';
import { LazyScreen } from './LazyScreen';
import { screenGroupsFor } from './screenGroups';
import { preloadScreen, type ScreenName } from './screens';

const Stack = createStackNavigator<RouteParams>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, ...mainTheme.colors } };
const mainTabs: InitialState = { routes: [{ name: 'MainTabs' }] };
const trackScreen = setupScreenTracking(navigationRef);

/** Stays set when the tree mounts again after a failure: the screen that failed isn't opened again. */
let hasShownScreens = false;

/** The splash, then the screens that the person may see. */
export function RootNavigator() {
  const auth = useAuth();
  const { unhandledLinkingUrl } = useDeeplink();
  const [start, setStart] = useState<{ state?: InitialState }>();
  useLinks();
  useAndroidBackHandler();
  useLiveRoles();

  const groups = screenGroupsFor(auth);
  const first = Object.keys(groups[0]?.screens ?? {})[0] as ScreenName;

  // The splash leaves time to load what follows it.
  useEffect(() => {
    if (auth.isAuthLoading) return;
    preloadScreen(first);
    if (!auth.isAuthenticated) return;
    // The first-run pages lead there too, perhaps after the connection is gone.
    preloadScreen('MainTabs');
    preloadScreen('Home');
  }, [auth.isAuthLoading, auth.isAuthenticated, first]);

  const cookId = first === 'MainTabs' ? auth.user?.uid : undefined;
  useEffect(() => {
    if (!cookId) return;
    // Home asks by itself when this fails.
    const begun = import('./together/home').then(
      (home) => home.followKitchenAhead(cookId),
      () => undefined,
    );
    return () => void begun.then((end) => end?.());
  }, [cookId]);

  const showScreens = () => {
    // A link that waits is opened by the tabs; a page that was loaded again stays where it was.
    setStart({ state: hasShownScreens || unhandledLinkingUrl ? mainTabs : undefined });
    hasShownScreens = true;
  };

  if (!start) return <AppSplash onAppReady={showScreens} />;
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={start.state}
      linking={getLinkingOptions(auth.isAuthenticated)}
      documentTitle={{ enabled: false }}
      onReady={trackScreen}
      onStateChange={trackScreen}
    >
      <BottomSheetModalProvider>
        <View style={styles.screens}>
          <Stack.Navigator screenOptions={cards}>
            {groups.map((group) => (
              <Stack.Group key={group.name} screenOptions={group.options}>
                {Object.entries(group.screens).map(([name, options]) => (
                  <Stack.Screen
                    key={name}
                    name={name as RouteName}
                    component={LazyScreen}
                    options={options}
                  />
                ))}
              </Stack.Group>
            ))}
          </Stack.Navigator>
        </View>
      </BottomSheetModalProvider>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1, backgroundColor: mainTheme.colors.background },
});
