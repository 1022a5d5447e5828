/*
 * Builds the root of the app: providers on the outside, then overlays, and the navigator at the
 * core. Nesting decides who can use what, since a component reads only the contexts of the
 * providers above it. Sharing, theme, keyboard, safe area and the gesture root stand outside the
 * error boundary and so stay mounted when its fallback shows. The store, the sign-in state and
 * everything that depends on them stand inside and are lost with the tree that failed.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '#/core/store/store';
import {
  AuthProvider,
  ImpersonationBanner,
  MetricsProvider,
  PreferencesProvider,
} from '#/features/accounts';
import { GroceryListProvider } from '#/features/grocery';
import { RecipeIngredientScanLoadingScreen } from '#/features/import/overlay/RecipeIngredientScanLoadingScreen';
import { ShareIntentHandler } from '#/features/import/share/ShareIntentHandler';
import { ShareReceiver } from '#/platform/device/shareReceiver';
import { KeyboardProvider } from '#/platform/screen/keyboardViews';
import { tapFilter } from '#/platform/screen/tapFilter';
import { SnackBarProvider } from '#/ui/snackbar/SnackBarProvider';
import { ThemeProvider } from '#/ui/theme';

import { CampaignLinks } from './links/CampaignLinks';
import { DeeplinkProvider } from './links/DeeplinkProvider';
import { RootNavigator } from './navigation/RootNavigator';
import { ErrorBoundary } from './overlays/ErrorBoundary';
import { ForceUpdateGate } from './overlays/ForceUpdateGate';
import { GlobalErrorModal } from './overlays/GlobalErrorModal';
import { GlobalLoadingFull } from './overlays/GlobalLoadingFull';
import { GlobalLoadingMiniCard } from './overlays/GlobalLoadingMiniCard';
import { RemoteConfigInitializer } from './overlays/RemoteConfigInitializer';
import { SentryDefaultFallback } from './overlays/SentryDefaultFallback';
import { SessionTracker } from './SessionTracker';
import { startBehindSplash } from './start/behindSplash';

/** Everything inside the boundary is replaced when a screen fails to draw. */
export function App() {
  // Runs once after the first draw, not on later ones. The function is handed over as it is, so
  // whatever it returns is what React treats as the cleanup. React runs the effects of children
  // first, so those mounted in the same pass come before it.
  useEffect(startBehindSplash, []);

  // SessionTracker must stay below AuthProvider, as it asks for the user, but it stands beside the
  // other providers because it draws nothing and needs none of them. In the gesture root the
  // spread comes before style, so the style given here wins over one from the filter.
  return (
    <ShareReceiver>
      <ThemeProvider>
        <KeyboardProvider>
          <SafeAreaProvider>
            {/* The fallback's button needs the gesture root too. */}
            <GestureHandlerRootView {...tapFilter} style={styles.root}>
              <ErrorBoundary fallback={SentryDefaultFallback}>
                <Provider store={store}>
                  <StatusBar style="dark" />
                  <GlobalLoadingFull />
                  <GlobalLoadingMiniCard />
                  <RecipeIngredientScanLoadingScreen />
                  <RemoteConfigInitializer />
                  <ForceUpdateGate>
                    <AuthProvider>
                      <SessionTracker />
                      <PreferencesProvider>
                        <MetricsProvider>
                          <DeeplinkProvider>
                            <CampaignLinks>
                              <GroceryListProvider>
                                <ShareIntentHandler />
                                <RootNavigator />
                                <ImpersonationBanner />
                                <SnackBarProvider />
                              </GroceryListProvider>
                            </CampaignLinks>
                          </DeeplinkProvider>
                        </MetricsProvider>
                      </PreferencesProvider>
                    </AuthProvider>
                    <GlobalErrorModal />
                  </ForceUpdateGate>
                </Provider>
              </ErrorBoundary>
            </GestureHandlerRootView>
          </SafeAreaProvider>
        </KeyboardProvider>
      </ThemeProvider>
    </ShareReceiver>
  );
}

/**
 * Lets the gesture root fill the space it is given; without flex a view is only as tall as its
 * content.
 */
const styles = StyleSheet.create({ root: { flex: 1 } });
