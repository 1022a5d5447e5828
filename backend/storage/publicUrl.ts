import type { BackendSettings } from '../types';

/** Where everybody can load a stored file, for fields that hold an address and not a path. */
export function publicUrl({ host, ports, bucket }: BackendSettings, path: string): string {
  const name = host === '0.0.0.0' || host === '::' ? '127.0.0.1' : host;
  return `http://${name}:${ports.storage}/v0/b/${bucket}/o/${encodeURIComponent(path)}?alt=media`;
}
