const profiles = require('./src/core/profiles.json');
const fonts = require('./src/ui/embeddedFonts.json');

const env = process.env;
const profile = env.TAVO_PROFILE ?? 'production';
const { name, scheme, host, packageName } = profiles[profile];
const portOf = (part) => Number(env[`TAVO_${part}_PORT`]) || undefined;
const cameraPermission = 'Photograph your dishes and scan printed recipes.';

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name,
  slug: 'tavo',
  scheme,
  // Versions below 1.2.0 are asked to update before they may be used.
  version: '1.2.0',
  runtimeVersion: { policy: 'appVersion' },
  // The app looks for updates by itself, on the channel of its profile.
  updates: env.TAVO_UPDATES_URL
    ? {
        url: env.TAVO_UPDATES_URL,
        checkAutomatically: 'ON_ERROR_RECOVERY',
        requestHeaders: { 'expo-channel-name': profile },
      }
    : { enabled: false },
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/images/appIcon.png',
  experiments: { reactCompiler: true, baseUrl: env.TAVO_BASE_URL },
  android: {
    package: packageName,
    versionCode: Number(env.TAVO_BUILD ?? 1),
    adaptiveIcon: {
      foregroundImage: './src/assets/images/appIconForeground.png',
      backgroundColor: '#FFFFFF',
    },
    // Packages ask for these on their own account; nothing in the app needs them.
    blockedPermissions: [
      'android.permission.RECEIVE_BOOT_COMPLETED',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['DEFAULT', 'BROWSABLE'],
        data: [{ scheme: 'https', host }],
      },
    ],
    googleServicesFile: env.TAVO_GOOGLE_SERVICES_FILE,
  },
  ios: {
    bundleIdentifier: packageName,
    associatedDomains: [`applinks:${host}`],
    buildNumber: env.TAVO_BUILD ?? '1',
    usesAppleSignIn: true,
    infoPlist: {
      // A web page's menu offers to keep its pictures: an iPhone ends an app that doesn't say why.
      NSPhotoLibraryAddUsageDescription: 'Save the pictures of web pages that you choose.',
    },
    // What the packages use is added to it. Without one, the app gets its share extension's, which lacks
    // that, and Apple refuses the build.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        // Shares come through settings that the app has in common with that extension.
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryUserDefaults',
          NSPrivacyAccessedAPITypeReasons: ['1C8F.1'],
        },
        // The file system's package can ask how much room is left. It comes ready-made, and what such ones
        // use isn't added: https://github.com/expo/expo/pull/50089
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
          NSPrivacyAccessedAPITypeReasons: ['E174.1'],
        },
      ],
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/favicon.png' },
  extra: {
    profile,
    // The back end of this build: the local one, or a Firebase project and an HTTP service.
    USE_FIREBASE_EMULATORS: env.USE_FIREBASE_EMULATORS ?? 'false',
    FIREBASE_EMULATOR_HOST: env.FIREBASE_EMULATOR_HOST,
    // Those that differ from the usual ones.
    localPorts: {
      firestore: portOf('FIRESTORE'),
      auth: portOf('AUTH'),
      storage: portOf('STORAGE'),
      functions: portOf('FUNCTIONS'),
      console: portOf('CONSOLE'),
    },
    firebase: {
      apiKey: env.TAVO_FIREBASE_API_KEY,
      appId: env.TAVO_FIREBASE_APP_ID,
      projectId: env.TAVO_FIREBASE_PROJECT_ID,
      storageBucket: env.TAVO_FIREBASE_BUCKET,
      messagingSenderId: env.TAVO_FIREBASE_SENDER_ID,
    },
    apiBaseUrl: env.TAVO_API_URL,
    functionsApiBaseUrl: env.TAVO_FUNCTIONS_API_URL,
    SEARCH_SERVICE_URL: env.SEARCH_SERVICE_URL,
    SEARCH_SQL_ENABLED: env.SEARCH_SQL_ENABLED,
    SEARCH_SQL_RECIPES_ENABLED: env.SEARCH_SQL_RECIPES_ENABLED,
    SEARCH_SQL_CREATORS_ENABLED: env.SEARCH_SQL_CREATORS_ENABLED,
    SEARCH_DISABLE_FIRESTORE_FALLBACK: env.SEARCH_DISABLE_FIRESTORE_FALLBACK,
    searchEngineHost: env.TAVO_SEARCH_ENGINE_HOST,
    // The web site that has `backend/webPages`.
    webSiteUrl: env.TAVO_WEB_SITE,
    // Whom the legal documents name. Without these they name an example.
    operator: {
      name: env.TAVO_OPERATOR_NAME,
      address: env.TAVO_OPERATOR_ADDRESS,
      mail: env.TAVO_OPERATOR_MAIL,
      law: env.TAVO_OPERATOR_LAW,
      euRepresentative: env.TAVO_EU_REPRESENTATIVE,
      ukRepresentative: env.TAVO_UK_REPRESENTATIVE,
    },
    // Outside services. Each is off while its key is missing.
    SENTRY_DSN: env.SENTRY_DSN,
    googleWebClientIdAndroid: env.TAVO_GOOGLE_WEB_CLIENT_ID,
    // The scheme is the client ID, read from behind.
    googleIosClientId: env.TAVO_GOOGLE_IOS_SCHEME?.split('.').reverse().join('.'),
    posthogProjectKey: env.TAVO_POSTHOG_KEY,
    posthogHost: env.TAVO_POSTHOG_HOST,
    cdpApiKey: env.TAVO_CUSTOMERIO_KEY,
    siteId: env.TAVO_CUSTOMERIO_SITE,
    appsFlyerDevKey: env.TAVO_APPSFLYER_KEY,
    appsFlyerAppId: env.TAVO_APPSFLYER_APP_ID,
    intercomAppId: env.TAVO_INTERCOM_APP_ID,
    intercomAndroidApiKey: env.TAVO_INTERCOM_ANDROID_KEY,
  },
  plugins: [
    ['expo-font', fonts],
    [
      'expo-splash-screen',
      { image: './src/assets/images/logo.png', imageWidth: 106, backgroundColor: '#FFFFFF' },
    ],
    [
      'expo-build-properties',
      {
        // The local back end speaks plain HTTP; hosted services never do.
        android: { usesCleartextTraffic: env.USE_FIREBASE_EMULATORS === 'true' },
        // Without scenes, an app that Xcode 27 has built ends as it starts. With Expo 58 they come by themselves.
        ios: { useFrameworks: 'static', enableSceneSupport: true },
      },
    ],
    [
      'expo-share-intent',
      {
        iosActivationRules: {
          NSExtensionActivationSupportsText: true,
          NSExtensionActivationSupportsWebURLWithMaxCount: 1,
          NSExtensionActivationSupportsWebPageWithMaxCount: 1,
          NSExtensionActivationSupportsImageWithMaxCount: 3,
        },
        androidIntentFilters: ['text/*', 'image/*'],
        androidMultiIntentFilters: ['image/*'],
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Choose photos for your recipes, dishes and profile.',
        cameraPermission,
        // For voice messages in the support chat: an iPhone ends an app that doesn't say why.
        microphonePermission: 'Record voice messages to our support.',
      },
    ],
    ['react-native-document-scanner-plugin', { cameraPermission }],
    [
      'expo-contacts',
      {
        // Apple refuses apps that send something of the contacts and don't say so here.
        contactsPermission:
          'Find the friends in your contacts. For this, scrambled e-mail addresses are sent to us, and not kept.',
      },
    ],
    'expo-apple-authentication',
    ['expo-localization', { supportsRTL: false }],
    ['expo-notifications', { icon: './src/assets/images/notificationIcon.png', color: '#FF5059' }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-video',
    ['@intercom/intercom-react-native', { useManualInit: true }],
    './scripts/nativeProjects.js',
    // Needs what the Firebase project gives out for its iPhone app.
    ...(env.TAVO_GOOGLE_IOS_SCHEME
      ? [
          [
            '@react-native-google-signin/google-signin',
            { iosUrlScheme: env.TAVO_GOOGLE_IOS_SCHEME },
          ],
        ]
      : []),
  ],
};
