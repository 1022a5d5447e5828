import type { User } from 'firebase/auth';
import { FirebaseServices } from '#/core/backend/services';
import { createLogger } from '#/platform/logger';
import { loadSupportChat, type SupportChatClient } from '#/platform/services/supportChat';
import { settings } from '#/platform/settings';

type ChatUser = Pick<User, 'uid' | 'email' | 'displayName'>;

const logger = createLogger({ service: 'Intercom' });

let client: SupportChatClient | null | undefined;
let initialization: Promise<boolean> | undefined;
let isLoggedIn = false;

export function isIntercomConfigured(): boolean {
  return Boolean(settings.intercomAppId && settings.intercomAndroidApiKey);
}

export function isIntercomAvailable(): boolean {
  return isIntercomConfigured() && loadIntercomClient() !== null;
}

/** Tells the chat who is signed in, or that nobody is. */
export async function syncIntercomForFirebaseUser(user: ChatUser | null): Promise<void> {
  const chat = isIntercomConfigured() && loadIntercomClient();
  if (!chat) return;
  try {
    if (user) {
      if (await ensureInitialized(chat)) await logIn(chat, user);
    } else if (initialization) {
      await chat.logOut();
      isLoggedIn = false;
    }
  } catch (error) {
    logger.errorNoReport('Could not tell the chat who is signed in', {
      error,
      happensIn: 'syncIntercomForFirebaseUser',
    });
  }
}

/** Opens the messages; false when that isn't possible. */
export async function presentIntercomMessenger(): Promise<boolean> {
  const chat = isIntercomConfigured() && loadIntercomClient();
  if (!chat) return false;
  const user = FirebaseServices.auth.currentUser;
  if (!user) {
    logger.warn('presentIntercomMessenger: no signed-in Firebase user');
    return false;
  }
  try {
    if (!(await ensureInitialized(chat))) return false;
    if (!isLoggedIn) await logIn(chat, user);
    await chat.presentMessages();
    return true;
  } catch (error) {
    logger.errorNoReport('Could not open the chat', {
      error,
      happensIn: 'presentIntercomMessenger',
    });
    return false;
  }
}

/** Null for the rest of the process once it turned out that this build has no chat. */
function loadIntercomClient(): SupportChatClient | null {
  if (client === undefined) {
    client = loadSupportChat() ?? null;
    if (!client) {
      logger.errorNoReport('This build has no support chat: it needs the plug-in and its own key', {
        happensIn: 'loadIntercomClient',
      });
    }
  }
  return client;
}

/** Everyone who asks meanwhile waits for the same start; one that failed is tried again. */
function ensureInitialized(chat: SupportChatClient): Promise<boolean> {
  initialization ??= initialize(chat).catch((error) => {
    initialization = undefined;
    logger.errorNoReport('Could not start the chat', { error, happensIn: 'ensureInitialized' });
    return false;
  });
  return initialization;
}

async function initialize(chat: SupportChatClient) {
  await chat.initialize(settings.intercomAndroidApiKey, settings.intercomAppId);
  logger.info('Intercom initialized', { platform: 'android' });
  return true;
}

async function logIn(chat: SupportChatClient, { uid, email, displayName }: ChatUser) {
  await chat.logIn({
    userId: uid,
    ...(email && { email }),
    ...(displayName && { name: displayName }),
  });
  isLoggedIn = true;
}
