const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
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

/** What a keyboard or mouse changes that comes or goes, and a phone that is unfolded. */
const KEPT_CHANGES = ['navigation', 'touchscreen', 'colorMode'];

/**
 * Android would begin the app's window anew then, and what was being typed would be lost. It still does for
 * another size of text or of everything: with the next thing that changes on the screen, React Native before
 * 0.87 would put texts back into their old place, cut off.
 * https://github.com/react/react-native/pull/57246, https://github.com/react/react-native/pull/57295
 */
const keepWindow = (config) =>
  withAndroidManifest(config, (project) => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    const changes = activity.$['android:configChanges'].split('|');
    activity.$['android:configChanges'] = [...new Set([...changes, ...KEPT_CHANGES])].join('|');
    return project;
  });

/**
 * What asking for the camera means to Google's store, which would offer the app to no Chromebook. Without
 * `replace`, one package that needs them speaks for the app.
 */
const CAMERAS = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

const needNoCamera = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const others = (manifest['uses-feature'] ?? []).filter(
      ({ $ }) => !CAMERAS.includes($['android:name']),
    );
    const cameras = CAMERAS.map((name) => ({
      $: {
        'android:name': name,
        'android:required': 'false',
        'tools:replace': 'android:required',
      },
    }));
    manifest['uses-feature'] = [...others, ...cameras];
    return project;
  });

/**
 * From Android 15 on, a text breaks its lines by what the letters draw, but React Native has measured them
 * by their widths: the last word or letter of a label falls onto a line that nobody sees.
 * https://github.com/react/react-native/pull/58280
 */
const breakTextAsMeasured = (config) =>
  withAndroidStyles(config, (project) => {
    AndroidConfig.Styles.assignStylesValue(project.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return project;
  });

const setForPods = (name) => (config) =>
  withPodfile(config, (project) => {
    const line = `$${name} = true\n`;
    const { contents } = project.modResults;
    if (!contents.includes(line)) project.modResults.contents = line + contents;
    return project;
  });

/** Firebase's Swift packages need pods that are linked dynamically; ours are static frameworks. */
const firebaseFromPods = setForPods('RNFirebaseDisableSPM');

/** The usual attribution library tells Apple that the app tracks people, which it never asks them for. */
const trackNobody = setForPods('RNAppsFlyerStrictMode');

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

const CREATED = /(onApplicationCreate\(this\)\n)( {4}runCatching .*\n)?/;

/**
 * Android opens the chat before the app's script runs: from a push, and where somebody left it before the
 * system ended the app. The chat would end the app then, unless both start together.
 */
const startChatWithApp = (config) =>
  withFinalizedMod(config, [
    'android',
    async (project) => {
      const { intercomAndroidApiKey: key, intercomAppId: id } = project.extra;
      const start = `    runCatching { IntercomModule.initialize(this, "${key}", "${id}") }\n`;
      const { path, contents } = await AndroidConfig.Paths.getMainApplicationAsync(
        project.modRequest.projectRoot,
      );
      if (!CREATED.test(contents)) throw new Error('The main application is created otherwise.');
      const hasChat = id && key?.startsWith('android_sdk-');
      writeFileSync(
        path,
        contents.replace(CREATED, (_, created) => created + (hasChat ? start : '')),
      );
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
    keepWindow,
    needNoCamera,
    breakTextAsMeasured,
    firebaseFromPods,
    takeEachIntentOnce,
    keepSharesDuringUpdates,
    noticeDeadConnections,
    showMarketingPushes,
    startChatWithApp,
    openCampaignLinks,
    trackNobody,
  ].reduce((changed, change) => change(changed), config);
