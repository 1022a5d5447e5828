import { settings } from '#/platform/settings';
import type { BuildProfile } from './appLinks';
import * as appLinks from './appLinks';

export type { BuildProfile };

export const getBuildProfile = (): BuildProfile => settings.profile;

/** The web address on which this build's share and invite links live. */
export const getDeeplinkDomain = () => appLinks.getDeeplinkDomain(getBuildProfile());

export const getWebDomain = () => appLinks.getWebDomain(getBuildProfile());

/** Where this build's files lie. */
export const getCurrentBucket = () =>
  settings.useEmulators ? 'demo-tavo.appspot.com' : settings.firebase.storageBucket;

/** Everybody can read a stored file at this address. */
export function getPublicStorageUrl(path: string): string {
  const bucket = getCurrentBucket();
  if (settings.useEmulators) {
    return `http://${settings.emulatorHost}:${settings.ports.storage}/${bucket}/${path}`;
  }
  const object = encodeURIComponent(path);
  return `https://firebasestorage.googleapis.com/v0/b/${bucket}/o/${object}?alt=media`;
}
