import type { AccessRule, Caller } from '../types';

export const everythingOpen: AccessRule[] = [
  {
    path: '{path=**}',
    get: () => true,
    list: () => true,
    create: () => true,
    update: () => true,
    delete: () => true,
  },
];

/** In these tests a token is simply the caller in writing. */
export const verify = (token: string): Caller =>
  JSON.parse(Buffer.from(token, 'base64').toString());
