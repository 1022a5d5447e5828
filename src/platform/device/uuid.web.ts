import type * as phone from './uuid';

/** The browser's own ids are for secure pages only, which a phone in the same network doesn't get. */
export const uuid: typeof phone.uuid = () => {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  const digits = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  const group = (start: number, end?: number) => digits.slice(start, end);
  return `${group(0, 8)}-${group(8, 12)}-4${group(13, 16)}-a${group(17, 20)}-${group(20)}`;
};
