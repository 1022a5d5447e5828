const { AndroidConfig, withAndroidManifest, withPodfile } = require('expo/config-plugins');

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

/** What the generated projects of Android and iPhone need beyond the packages' own plugins. */
module.exports = (config) => firebaseFromPods(keepBackupRules(config));
