import { settings } from '#/platform/settings';
import { getWebDomain } from './appLinks';

/** The web site with the pages below: the local back end has them too. */
function webSite(): string {
  if (settings.webSiteUrl) return settings.webSiteUrl.replace(/\/+$/, '');
  return settings.useEmulators ? settings.consoleUrl : `https://${getWebDomain('production').main}`;
}

const page = (path: string) => webSite() + path;

/** Addresses of the web pages that the app opens. Read them when you need them: ports may differ. */
export const helpPages = {
  get helpCentre() {
    return page('/help');
  },
  /** Adding the app to the phone's share menu and home screen. */
  get addShortcut() {
    return page('/help/shortcut');
  },
  get importing() {
    return page('/help/import');
  },
  get importingFromInstagram() {
    return page('/help/import#instagram');
  },
  get importingFromTikTok() {
    return page('/help/import#tiktok');
  },
  get importingFromFacebook() {
    return page('/help/import#facebook');
  },
  get importingFromBrowser() {
    return page('/help/import#browser');
  },
  get cookieNotice() {
    return page('/cookie-notice');
  },
  /** A recipe with a film: newcomers try on it how a page is saved. */
  get demoRecipe() {
    return page('/demo/lemon-chicken');
  },
};
