/** A phone app has no address bar, so its links are its paths. */
export const toAppPath = (pagePath: string): string => pagePath;
export const toPagePath = (appPath: string): string => appPath;

/** Where in the app the page was opened, such as "/home". */
export const openedPath = (): string => '/';

/** False when the app itself put the address there, as before a reload. */
export const isOpenedByLink = (): boolean => true;

/** The machine from which the page came. An app has none, and its simulator runs beside the back end. */
export const pageHost = (): string => 'localhost';
