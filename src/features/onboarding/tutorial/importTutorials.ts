/*
 * Holds the guides that show how to import recipes from each source: a header and an ordered list
 * of steps, each with a title, a picture and, where something is to be tapped, the hotspot and the
 * hint's anchor. Positions are ratios, so one set of numbers serves picture areas of different
 * sizes. `knownSource` turns loose text into a key of the table before a lookup, and `headerName`
 * gives the name to show for that key.
 */
import {
  logoInstagramColored,
  pageHowToImportRecipesFinalStep1Fallback,
  pageHowToImportRecipesFinalStep2Fallback,
  pageHowToImportRecipesGoogleStep1Fallback,
  pageHowToImportRecipesGoogleStep2Fallback,
  pageHowToImportRecipesInstagramStep1Fallback,
  pageHowToImportRecipesInstagramStep2Fallback,
  pageHowToImportRecipesInstagramStep3Fallback,
  pageHowToImportRecipesTiktokStep1Fallback,
  pageHowToImportRecipesTiktokStep2Fallback,
  pageHowToImportRecipesTiktokStep3Fallback,
} from '#/assets/images';
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';
import type { TextKey } from '#/i18n';

import type { ImportSourceHeader } from './renderHeaderContent';

/** Where the button lies: shares of the picture area's width and height. */
export type ImportTutorialHotspot = Partial<
  Record<
    'leftRatio' | 'topRatio' | 'rightRatio' | 'bottomRatio' | 'widthRatio' | 'heightRatio',
    number
  >
>;

/** The point that the hint points at, in shares of the picture area, and on which side it lies. */
export type TapHintAnchor = { xRatio: number; yRatio: number; placement?: 'left' | 'above' };

/**
 * In the guides below `hotspot` and `tapHintAnchor` come together or not at all: the last step of
 * each guide has neither.
 */
export type ImportTutorialStep = {
  titleKey: TextKey;
  /** A picture of the app's own, or an address. */
  imageSource: number | string | { uri: string };
  /**
   * Each hotspot here gives one horizontal edge, one vertical edge and both sizes. `rightRatio:
   * 0.1` with `widthRatio: 0.35` therefore spans 0.55 to 0.9 of the width.
   */
  hotspot?: ImportTutorialHotspot;
  /**
   * Without a `placement` the hint lies to the left, its right end at the point, unless the
   * margins of the area push it elsewhere.
   */
  tapHintAnchor?: TapHintAnchor;
};

export type ImportTutorialSource = {
  header: ImportSourceHeader;
  steps: readonly ImportTutorialStep[];
};

/**
 * Shared by the first Google step and the fourth steps of Instagram and Tiktok, so a change here
 * moves the hotspot in all of them. It spans 0 to 0.65 of the width and 0.45 to 0.85 of the
 * height. `as const` keeps `placement` the literal 'above'; widened to a plain string it would not
 * fit `TapHintAnchor`.
 */
const newRecipe = {
  hotspot: { leftRatio: 0, topRatio: 0.45, widthRatio: 0.65, heightRatio: 0.4 },
  tapHintAnchor: { xRatio: 0.25, yRatio: 0.48, placement: 'above' },
} as const;

/**
 * One object under two keys, `Google` and `Other`, so both sources show the same guide.
 */
const google: ImportTutorialSource = {
  header: { type: 'icon', iconName: 'SocialGoogle' },
  steps: [
    {
      titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Google.Step1',
      imageSource: pageHowToImportRecipesGoogleStep1Fallback,
      ...newRecipe,
    },
    {
      titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Google.Step2',
      imageSource: pageHowToImportRecipesGoogleStep2Fallback,
    },
  ],
};

/**
 * The `Record` type demands a guide for every source that a preference can name, and `knownSource`
 * accepts just the keys found here. The hotspot test finds a step by its position, so adding or
 * moving a step means changing its list of buttons too.
 */
export const importTutorials: Record<UserPreferenceSaveRecipesFrom, ImportTutorialSource> = {
  Instagram: {
    header: { type: 'image', source: logoInstagramColored },
    steps: [
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Instagram.Step1',
        imageSource: pageHowToImportRecipesInstagramStep1Fallback,
        hotspot: { rightRatio: 0, bottomRatio: 0.05, widthRatio: 0.35, heightRatio: 0.25 },
        tapHintAnchor: { xRatio: 0.72, yRatio: 0.72 },
      },
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Instagram.Step2',
        imageSource: pageHowToImportRecipesInstagramStep2Fallback,
        hotspot: { leftRatio: 0.25, bottomRatio: 0.05, widthRatio: 0.6, heightRatio: 0.25 },
        tapHintAnchor: { xRatio: 0.55, yRatio: 0.78, placement: 'above' },
      },
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Instagram.Step3',
        imageSource: pageHowToImportRecipesInstagramStep3Fallback,
        hotspot: { rightRatio: 0.1, bottomRatio: 0.15, widthRatio: 0.35, heightRatio: 0.25 },
        tapHintAnchor: { xRatio: 0.58, yRatio: 0.68 },
      },
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Instagram.Step4',
        imageSource: pageHowToImportRecipesFinalStep1Fallback,
        ...newRecipe,
      },
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Instagram.Step5',
        imageSource: pageHowToImportRecipesFinalStep2Fallback,
      },
    ],
  },
  Tiktok: {
    header: { type: 'icon', iconName: 'TiktokIcon' },
    steps: [
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Tiktok.Step1',
        imageSource: pageHowToImportRecipesTiktokStep1Fallback,
        hotspot: { rightRatio: 0, bottomRatio: 0.15, widthRatio: 0.4, heightRatio: 0.2 },
        tapHintAnchor: { xRatio: 0.65, yRatio: 0.72 },
      },
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Tiktok.Step2',
        imageSource: pageHowToImportRecipesTiktokStep2Fallback,
        hotspot: { rightRatio: 0, bottomRatio: 0.15, widthRatio: 0.4, heightRatio: 0.2 },
        tapHintAnchor: { xRatio: 0.65, yRatio: 0.72 },
      },
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Tiktok.Step3',
        imageSource: pageHowToImportRecipesTiktokStep3Fallback,
        hotspot: { rightRatio: 0.1, bottomRatio: 0.1, widthRatio: 0.35, heightRatio: 0.25 },
        tapHintAnchor: { xRatio: 0.58, yRatio: 0.72 },
      },
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Tiktok.Step4',
        imageSource: pageHowToImportRecipesFinalStep1Fallback,
        ...newRecipe,
      },
      {
        titleKey: 'AppOnboarding.Pages.HowToImportRecipes.Tiktok.Step5',
        imageSource: pageHowToImportRecipesFinalStep2Fallback,
      },
    ],
  },
  Google: google,
  Other: google,
};

/** Links and old phones can name a source that there is no guide for, or none. */
export const knownSource = (source: string | undefined): UserPreferenceSaveRecipesFrom =>
  source !== undefined && Object.hasOwn(importTutorials, source)
    ? (source as UserPreferenceSaveRecipesFrom)
    : 'Other';

/** What the headers call a source. */
export const headerName = (source: UserPreferenceSaveRecipesFrom) =>
  source === 'Other' ? 'Google' : source;
