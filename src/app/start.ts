import { registerRootComponent } from 'expo';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

import { initializeFirebase } from '#/core/backend/services';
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
onConsoleMessage('signIn', signInFromConsole);
followImports();

if (settings.profile === 'development' && openedPath() === '/gallery') {
  import('#/ui/gallery/Gallery').then(({ Gallery }) => registerRootComponent(Gallery));
} else {
  registerRootComponent(crashReporter.wrapRoot(App));
}
