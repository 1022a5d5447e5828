import type { BackendSettings, Services } from './types';

/** Every setting may be left out; port 0 takes a free one. */
export type PartialSettings = Partial<Omit<BackendSettings, 'ports'>> & {
  ports?: Partial<BackendSettings['ports']>;
};

export type Backend = {
  services: Services;
  /** The ports in use, also where 0 was asked for. */
  ports: BackendSettings['ports'];
  /** Addresses of the same ports, e.g. `http://127.0.0.1:4000`. */
  urls: Record<keyof BackendSettings['ports'], string>;
  close: () => Promise<void>;
};

export async function startBackend(_settings: PartialSettings = {}): Promise<Backend> {
  throw new Error('The local back end is not ready yet.');
}
