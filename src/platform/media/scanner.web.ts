import { pickPhotos } from './photos';
import type * as phone from './scanner';

/** A browser's camera takes photos as they are; without one it offers files. */
export const scanPages: typeof phone.scanPages = async (most) =>
  (await pickPhotos({ source: 'camera', most, isOnlyRead: true })).map(({ uri }) => uri);

/** They are addresses of this page. */
export const forgetScans: typeof phone.forgetScans = async () => {};
