import type * as phone from './digest';

/** The browser's own digest works on secure pages only, which a phone in the same network doesn't get. */
export const sha256: typeof phone.sha256 = async (text) => {
  const { sha256: digest } = await import('@noble/hashes/sha2.js');
  const bytes = digest(new TextEncoder().encode(text));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
};
