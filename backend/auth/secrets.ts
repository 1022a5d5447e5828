import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const KEY_LENGTH = 32;

/** Salted and slow on purpose, for passwords and for the short codes that are sent by mail. */
export function hashSecret(secret: string): string {
  const salt = randomBytes(16);
  return `${salt.toString('base64url')}.${scryptSync(secret, salt, KEY_LENGTH).toString('base64url')}`;
}

export function matchesSecret(secret: string, hash: string): boolean {
  const [salt = '', key = ''] = hash.split('.');
  const expected = Buffer.from(key, 'base64url');
  if (expected.length !== KEY_LENGTH) return false;
  return timingSafeEqual(scryptSync(secret, Buffer.from(salt, 'base64url'), KEY_LENGTH), expected);
}
