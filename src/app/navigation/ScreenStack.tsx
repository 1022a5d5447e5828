import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type NavigationState,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type PropsWithChildren, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { setupScreenTracking } from '#/analytics/screens';
import { getLinkingOptions } from '#/app/links/linking';
import { navigationRef } from '#/app/navigationRef';
import { useIsLoadingScreenUp } from '#/app/overlays/useIsLoadingScreenUp';
import type { RouteName, RouteParams } from '#/app/routes';
import { selectIsSheetOpen } from '#/core/store/bottomSheetSlice';
import { useAppSelector } from '#/core/store/store';
import { addBackStep } from '#/platform/screen/browserBack';
import { covered } from '#/platform/screen/outOfReach';
import { onPageChange } from '#/platform/screen/pageChange';
import { mainTheme } from '#/ui/theme';

import { cards } from './cards';
import { LazyScreen } from './LazyScreen';
import type { ScreenGroup } from './screenGroups';

const Stack = createStackNavigator<RouteParams>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, ...mainTheme.colors } };
const trackScreen = setupScreenTracking(navigationRef);
const changeScreen = () => {
  trackScreen();
  onPageChange();
};

type Props = {
  groups: ScreenGroup[];
  initialState?: InitialState;
  /** Whether the address bar of a browser follows what shows. */
  hasAddresses: boolean;
};

/** The screens that the person may see, in one stack. */
export function ScreenStack({ groups, initialState, hasAddresses }: Props) {
  const depth = useRef(1);
  const follow = (state?: NavigationState) => {
    changeScreen();
    const before = depth.current;
    depth.current = state?.routes.length ?? 1;
    // The browser's back button would lead from here out of the app.
    if (!hasAddresses && depth.current > before) addBackStep();
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={initialState}
      linking={getLinkingOptions(hasAddresses)}
      documentTitle={{ enabled: false }}
      onReady={changeScreen}
      onStateChange={follow}
    >
      <BottomSheetModalProvider>
        <Page>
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
        </Page>
      </BottomSheetModalProvider>
    </NavigationContainer>
  );
}

/** All that sheets and the loading screen lie over. */
function Page({ children }: PropsWithChildren) {
  const isSheetOpen = useAppSelector(selectIsSheetOpen);
  const isCovered = useIsLoadingScreenUp() || isSheetOpen;
  return (
    <View role="main" {...covered(isCovered)} style={styles.screens}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1, backgroundColor: mainTheme.colors.background },
});
