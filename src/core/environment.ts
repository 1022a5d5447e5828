import { settings } from '#/platform/settings';
import type { BuildProfile } from './appLinks';
import * as appLinks from './appLinks';

export type { BuildProfile };

export const getBuildProfile = (): BuildProfile => settings.profile;

/** The web address on which this build's share and invite links live. */
export const getDeeplinkDomain = () => appLinks.getDeeplinkDomain(getBuildProfile());

export const getWebDomain = () => appLinks.getWebDomain(getBuildProfile());

/** Where this build's files lie. The hosted service's own pages show the name as an address. */
export const getCurrentBucket = () =>
  settings.useEmulators
    ? 'demo-tavo.appspot.com'
    : settings.firebase.storageBucket.replace(/^gs:\/\//, '');

/** The storage service's address for the files of this build. */
export const getStorageServiceUrl = () => {
  const origin = settings.useEmulators
    ? `http://${settings.emulatorHost}:${settings.ports.storage}`
    : 'https://firebasestorage.googleapis.com';
  return `${origin}/v0/b/${getCurrentBucket()}/o`;
};

/**
 * Each device calls the machine with the local back end by a name of its own, and its ports may
 * change: whatever an address calls them, the file is found where this device finds all others.
 */
export function toReachableAddress(address: string): string {
  if (!settings.useEmulators) return address;
  const [, file] = address.split(`/v0/b/${getCurrentBucket()}/o/`);
  return file ? `${getStorageServiceUrl()}/${file}` : address;
}

/** Everybody can read a stored file at this address. */
export function getPublicStorageUrl(path: string): string {
  if (settings.useEmulators) {
    const { emulatorHost, ports } = settings;
    return `http://${emulatorHost}:${ports.storage}/${getCurrentBucket()}/${path}`;
  }
  return `${getStorageServiceUrl()}/${encodeURIComponent(path)}?alt=media`;
}
