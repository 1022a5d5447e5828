import type * as phone from './typingOnly';

/** A browser knows at once what the app has done to a field. */
export const useTypingOnly: typeof phone.useTypingOnly = (handlers) => handlers;
