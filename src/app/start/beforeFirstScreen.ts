import { registerRootComponent } from 'expo';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

import { initializeFirebase } from '#/core/backend/services';
import { signInFromConsole } from '#/features/accounts';
import { followImports } from '#/features/home/landing/importUnderWay';
import { onConsoleMessage } from '#/platform/console/consoleMessages';
import { setSentryInstance } from '#/platform/logger';
import { limitPictureMemory } from '#/platform/media/pictureMemory';
import { preparePage } from '#/platform/screen/page';
import { openedPath } from '#/platform/screen/pageAddress';
import { crashReporter } from '#/platform/services/crashReporter';
import { updateChannel, updateId } from '#/platform/services/updates';
import { settings } from '#/platform/settings';

import { App } from '../App';
import { setSentryStructuredLogTierFromUpdateChannel, startCrashReporter } from './crashReporting';
import { lacksBackEnd, MissingSettings } from './MissingSettings';
import { translateSystemTexts } from './translateSystemTexts';

configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
preparePage();
limitPictureMemory();

setSentryStructuredLogTierFromUpdateChannel(updateChannel);
startCrashReporter();
setSentryInstance(crashReporter);

if (!lacksBackEnd()) initializeFirebase(settings.useEmulators, settings.emulatorHost);
onConsoleMessage('signIn', signInFromConsole);
followImports();
translateSystemTexts();

if (lacksBackEnd()) {
  // An update that fails before it shows anything is taken back, and the app looks for another.
  if (updateId) throw new Error('This update was published without the settings');
  registerRootComponent(MissingSettings);
} else if (settings.profile === 'development' && openedPath() === '/gallery') {
  import('../navigation/together/later').then(({ Gallery }) => registerRootComponent(Gallery));
} else {
  registerRootComponent(crashReporter.wrapRoot(App));
}
