/** A phone app has no address bar, so its links are its paths. */
export const toAppPath = (pagePath: string): string => pagePath;
export const toPagePath = (appPath: string): string => appPath;

/** False when the app itself put the address there, as before a reload. */
export const isOpenedByLink = (): boolean => true;
