/*
 * Holds the tiles of the education sheet as plain data, so a tile is added or moved here without
 * touching the components. The types tie each entry to existing texts, icons and help pages, and a
 * wrong name fails to compile.
 */
import { logoInstagramColored, logoSafariColored, tavoPlateImage } from '#/assets/images';
import type { helpPages } from '#/core/helpPages';
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';
import type { TextKey } from '#/i18n';
import type { IconName } from '#/ui/icon/Icon';

type HelpPage = keyof typeof helpPages;
/**
 * `Extract` keeps just names that the preference type has, so a guide that is dropped there breaks
 * the tiles below at compile time.
 */
type ImportGuide = Extract<UserPreferenceSaveRecipesFrom, 'Instagram' | 'Tiktok'>;

/**
 * Readers tell the variants apart with `in`, so the key that is present decides, not its value.
 */
export type EducationTile = {
  title: TextKey;
  picture: { icon: IconName } | { image: number };
  /** A page in the app's own browser, or the app's guide to a source. */
  opens: { page: HelpPage } | { guide: ImportGuide };
};

export const APP_TILES: readonly EducationTile[] = [
  {
    title: 'WelcomeToTavo.AddShortcut',
    picture: { image: tavoPlateImage },
    opens: { page: 'addShortcut' },
  },
  {
    title: 'WelcomeToTavo.ShareToTavo',
    picture: { icon: 'PaperPlane' },
    opens: { page: 'importing' },
  },
];

/**
 * Drawn from left to right in this order. Facebook and the browser open help pages because
 * `ImportGuide` has no entry for them.
 */
export const SOURCE_TILES: readonly EducationTile[] = [
  {
    title: 'WelcomeToTavo.Instagram',
    picture: { image: logoInstagramColored },
    opens: { guide: 'Instagram' },
  },
  {
    title: 'WelcomeToTavo.TikTok',
    picture: { icon: 'TiktokIcon' },
    opens: { guide: 'Tiktok' },
  },
  {
    title: 'WelcomeToTavo.Facebook',
    picture: { icon: 'LogoFacebookColored' },
    opens: { page: 'importingFromFacebook' },
  },
  {
    title: 'WelcomeToTavo.Browser',
    picture: { image: logoSafariColored },
    opens: { page: 'importingFromBrowser' },
  },
];
