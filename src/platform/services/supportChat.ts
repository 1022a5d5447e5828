import { Platform } from 'react-native';
import { settings } from '../settings';

export interface SupportChatClient {
  initialize: (apiKey: string, appId: string) => Promise<unknown>;
  logIn: (user: { userId: string; email?: string; name?: string }) => Promise<unknown>;
  logOut: () => Promise<unknown>;
  presentMessages: () => Promise<unknown>;
}

/**
 * Undefined where the package was built without the chat, whose module then refuses to load, or with
 * the other system's key, which it doesn't take.
 */
export function loadSupportChat(): SupportChatClient | undefined {
  if (!settings.intercomAndroidApiKey.startsWith(`${Platform.OS}_sdk-`)) return undefined;
  try {
    const { default: chat, Space } =
      require('@intercom/intercom-react-native') as typeof import('@intercom/intercom-react-native');
    return {
      initialize: chat.initialize,
      logIn: chat.loginUserWithUserAttributes,
      logOut: chat.logout,
      presentMessages: () => chat.presentSpace(Space.messages),
    };
  } catch {
    return undefined;
  }
}
