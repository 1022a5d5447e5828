/**
 * What stands in for a phone's own dialogues in a browser. A phone's speak its language by
 * themselves, these speak the app's once it has named their texts.
 */
export const systemTexts = {
  share: 'Share',
  copy: 'Copy',
  email: 'Email',
  close: 'Close',
  settings: 'Settings',
  phoneSettings:
    'On a phone, the system settings of Tavo open here. In a browser, the console decides about notifications.',
  browserSettings: 'Your browser keeps what this page may do in its own settings.',
  allowNotifications: 'Allow Tavo to send you notifications?',
  allow: 'Allow',
  dontAllow: 'Don’t allow',
};

export function setSystemTexts(texts: typeof systemTexts): void {
  Object.assign(systemTexts, texts);
}
