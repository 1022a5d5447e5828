import type { SupportChatClient } from './supportChat';

/** The chat's service has no client for this. */
export const loadSupportChat = (): SupportChatClient | undefined => undefined;
