/** Every other scheme starts something on the phone: the store, the dialler, a screen of this app. */
export const isWebAddress = (url: string | undefined): url is string =>
  /^https?:\/\//i.test(url ?? '');

export const isPageAddress = (url: string): boolean =>
  url.startsWith('about:') || isWebAddress(url);
