const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withFinalizedMod,
  withMainActivity,
  withMainApplication,
  withPodfile,
} = require('expo/config-plugins');

/**
 * The attribution library brings backup rules too, and Android's build takes one set only. The app's
 * own keep the sign-in out of backups.
 */
const keepBackupRules = (config) =>
  withAndroidManifest(config, (project) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules';
    return project;
  });

/** Firebase's Swift packages need pods that are linked dynamically; ours are static frameworks. */
const firebaseFromPods = (config) =>
  withPodfile(config, (project) => {
    const line = '$RNFirebaseDisableSPM = true\n';
    const { contents } = project.modResults;
    if (!contents.includes(line)) project.modResults.contents = line + contents;
    return project;
  });

const SHARES = 'import expo.modules.shareintent.ExpoShareIntentSingleton';
const ON_CREATE = 'override fun onCreate(savedInstanceState: Bundle?) {';
const TAKE_EACH_INTENT_ONCE = `override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    if (intent.type != null && ExpoShareIntentSingleton.isPending) ExpoShareIntentSingleton.intent = intent
    else super.onNewIntent(intent)
  }

  ${ON_CREATE}
    ExpoShareIntentSingleton.isPending = true
    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      setIntent(Intent(Intent.ACTION_MAIN))
    }`;

/**
 * Android ends apps in the background. When the person comes back, it hands over the link or the share
 * of long ago once more. A new one may come before the app's script has asked for the first, and would
 * be heard by nobody: it is kept until then.
 */
const takeEachIntentOnce = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    if (contents.includes(TAKE_EACH_INTENT_ONCE)) return project;
    if (!contents.includes(ON_CREATE))
      throw new Error('The main activity has another onCreate now.');
    project.modResults.contents = contents
      .replace('import android.os.Bundle', `import android.content.Intent\n$&\n${SHARES}`)
      .replace(ON_CREATE, TAKE_EACH_INTENT_ONCE);
    return project;
  });

const REACT_HOST = /getDefaultReactHost\(.*?\n {4}\)/s;
const KEEP_NEXT_SHARE =
  '.apply { addBeforeDestroyListener { ExpoShareIntentSingleton.isPending = true } }';

/** So it is, too, while an update restarts the app: the script that listened has ended. */
const keepSharesDuringUpdates = (config) =>
  withMainApplication(config, (project) => {
    const { contents } = project.modResults;
    if (contents.includes(KEEP_NEXT_SHARE)) return project;
    if (!REACT_HOST.test(contents)) throw new Error('The main application has another host now.');
    project.modResults.contents = contents
      .replace('import android.app.Application', `$&\n${SHARES}`)
      .replace(REACT_HOST, `$&${KEEP_NEXT_SHARE}`);
    return project;
  });

const CLIENT = 'import com.facebook.react.modules.network.OkHttpClientProvider';
const LOAD = 'loadReactNative(this)';
const NOTICE_DEAD_CONNECTIONS = `OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().pingInterval(30, TimeUnit.SECONDS).build()
    }
    ${LOAD}`;

/**
 * A network may drop a connection without a word, mostly while the phone sleeps. Every later request
 * to that host would wait on it for a quarter of an hour. A shorter time breaks off slow uploads.
 * Requests and pictures each make such a client, so none gets the cache: they would share its files.
 */
const noticeDeadConnections = (config) =>
  withMainApplication(config, (project) => {
    const { contents } = project.modResults;
    if (contents.includes(NOTICE_DEAD_CONNECTIONS)) return project;
    if (!contents.includes(LOAD)) throw new Error('The main application starts otherwise now.');
    project.modResults.contents = contents
      .replace(
        'import com.facebook.react.ReactHost\n',
        `$&${CLIENT}\nimport java.util.concurrent.TimeUnit\n`,
      )
      .replace(LOAD, NOTICE_DEAD_CONNECTIONS);
    return project;
  });

const NOT_FOR_CHAT = `} else {
            super.onMessageReceived(remoteMessage)`;
const TRY_MARKETING = `} else if (!io.customer.messagingpush.CustomerIOFirebaseMessagingService.onMessageReceived(this, remoteMessage, true)) {
            super.onMessageReceived(remoteMessage)`;

/**
 * Android hands each push to one service only, the support chat's. Those of marketing with a picture or a
 * link are drawn by its own package, also while the app is closed.
 */
const showMarketingPushes = (config) =>
  withFinalizedMod(config, [
    'android',
    (project) => {
      const folder = AndroidConfig.Package.getPackage(project).replaceAll('.', '/');
      const file = join(
        project.modRequest.platformProjectRoot,
        'app/src/main/java',
        folder,
        'IntercomFirebaseMessagingService.kt',
      );
      const service = readFileSync(file, 'utf8');
      if (!service.includes(NOT_FOR_CHAT)) throw new Error("The chat's push service has changed.");
      writeFileSync(file, service.replace(NOT_FOR_CHAT, TRY_MARKETING));
      return project;
    },
  ]);

const OPEN = 'return super.application(app, open: url, options: options)';
const TELL_ATTRIBUTION = `if url.absoluteString.contains("deep_link_value") {
      AppsFlyerAttribution.shared().handleOpen(url, options: options)
    }
    ${OPEN}`;
const ATTRIBUTION = '#import <RNAppsFlyer.h>\n';

/**
 * On an iPhone the attribution service hears only from here of the link that a campaign opens the app
 * with. Other links are none of its business: some let whoever has them accept an invitation.
 */
const openCampaignLinks = (config) =>
  withFinalizedMod(
    withAppDelegate(config, (project) => {
      const { contents } = project.modResults;
      if (contents.includes(TELL_ATTRIBUTION)) return project;
      if (!contents.includes(OPEN)) throw new Error('The app delegate opens links otherwise now.');
      project.modResults.contents = contents.replace(OPEN, TELL_ATTRIBUTION);
      return project;
    }),
    [
      'ios',
      (project) => {
        const { platformProjectRoot, projectName } = project.modRequest;
        const file = join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
        const header = readFileSync(file, 'utf8');
        if (!header.includes(ATTRIBUTION)) writeFileSync(file, header + ATTRIBUTION);
        return project;
      },
    ],
  );

/** What the generated projects of Android and iPhone need beyond the packages' own plugins. */
module.exports = (config) =>
  [
    keepBackupRules,
    firebaseFromPods,
    takeEachIntentOnce,
    keepSharesDuringUpdates,
    noticeDeadConnections,
    showMarketingPushes,
    openCampaignLinks,
  ].reduce((changed, change) => change(changed), config);
