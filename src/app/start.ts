import { registerRootComponent } from 'expo';
import { onAuthStateChanged } from 'firebase/auth';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

import { FirebaseServices, initializeFirebase } from '#/core/backend/services';
import { signedInUserChanged } from '#/core/store/actions';
import { store } from '#/core/store/store';
import { signInFromConsole } from '#/features/accounts';
import { followImports } from '#/features/home/landing/importUnderWay';
import { onConsoleMessage } from '#/platform/consoleMessages';
import { crashReporter } from '#/platform/crashReporter';
import { setSentryInstance } from '#/platform/logger';
import { preparePage } from '#/platform/page';
import { openedPath } from '#/platform/pageAddress';
import { settings } from '#/platform/settings';
import { updateChannel } from '#/platform/updates';

import { App } from './App';
import { setSentryStructuredLogTierFromUpdateChannel, startCrashReporter } from './crashReporting';

configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
preparePage();

setSentryStructuredLogTierFromUpdateChannel(updateChannel);
startCrashReporter();
setSentryInstance(crashReporter);

initializeFirebase(settings.useEmulators, settings.emulatorHost);
// Before any screen hears of it: what the store holds of one person is never shown to the next.
onAuthStateChanged(FirebaseServices.auth, (user) => {
  store.dispatch(signedInUserChanged(user?.uid ?? null));
});
onConsoleMessage('signIn', signInFromConsole);
followImports();

if (settings.profile === 'development' && openedPath() === '/gallery') {
  import('#/ui/gallery/Gallery').then(({ Gallery }) => registerRootComponent(Gallery));
} else {
  registerRootComponent(crashReporter.wrapRoot(App));
}
