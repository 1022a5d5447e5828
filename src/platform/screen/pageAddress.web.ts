import Constants from 'expo-constants';

/** The folder in which the page lies, such as "/app". */
const base = (Constants.expoConfig?.experiments?.baseUrl ?? '').replace(/\/$/, '');

export const toAppPath = (pagePath: string): string =>
  pagePath.startsWith(`${base}/`) ? pagePath.slice(base.length) : pagePath;

export const toPagePath = (appPath: string): string => base + appPath;

export const openedPath = (): string => toAppPath(location.pathname);

/** False when the app itself put the address there, as before a reload. */
export const isOpenedByLink = (): boolean => !history.state?.id;

export const pageHost = (): string => location.hostname;
