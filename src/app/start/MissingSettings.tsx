import { StyleSheet, Text } from 'react-native';

import { settings } from '#/platform/settings';

const { firebase, apiBaseUrl } = settings;
const hostedServices = {
  TAVO_FIREBASE_API_KEY: firebase.apiKey,
  TAVO_FIREBASE_APP_ID: firebase.appId,
  TAVO_FIREBASE_PROJECT_ID: firebase.projectId,
  TAVO_FIREBASE_BUCKET: firebase.storageBucket,
  TAVO_FIREBASE_SENDER_ID: firebase.messagingSenderId,
  TAVO_API_URL: apiBaseUrl,
};

/** Without its key, Firebase refuses to start. */
export const lacksBackEnd = (): boolean => !settings.useEmulators && !firebase.apiKey;

/** Stands in the place of an app that was built without being told of its back end. */
export function MissingSettings() {
  const missing = Object.entries(hostedServices).flatMap(([name, value]) => (value ? [] : name));
  return (
    <Text style={styles.text}>
      {`This build knows no back end. Build it again with ${missing.join(', ')}: the README says what they are. "npm start" brings a back end of its own.`}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { padding: 32, paddingTop: 96, fontSize: 16 } });
