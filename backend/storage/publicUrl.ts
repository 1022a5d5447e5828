import { ownUrl } from '../server/thisMachine';
import type { BackendSettings } from '../types';

/** Where everybody can load a stored file, for fields that hold an address and not a path. */
export function publicUrl(settings: BackendSettings, path: string): string {
  const { bucket, ports } = settings;
  return `${ownUrl(settings, ports.storage)}/v0/b/${bucket}/o/${encodeURIComponent(path)}?alt=media`;
}
