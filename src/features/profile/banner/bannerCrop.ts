import type { CropArea } from '#/platform/media/images';

import {
  PROFILE_BANNER_HEIGHT,
  PROFILE_BANNER_SAVE_BOTTOM_GAP,
  PROFILE_BANNER_SAVE_BOTTOM_PADDING,
  PROFILE_BANNER_SAVE_BUTTON_BLOCK_HEIGHT,
  PROFILE_BANNER_SAVE_HEADER_HEIGHT,
} from './bannerLook';

export type ImageSize = { width: number; height: number };

/** In whole pixels of the photo. */
export type ProfileBannerCropRect = CropArea;

export interface ProfileBannerCropGeometry {
  /** The photo as drawn on the stage. */
  displayWidth: number;
  displayHeight: number;
  imageLeft: number;
  imageTop: number;
  /** The part of the stage that becomes the banner. */
  windowWidth: number;
  windowHeight: number;
  initialWindowTop: number;
  minWindowTop: number;
  maxWindowTop: number;
  clampWindowTop: (top: number) => number;
  /** The height of the veil below the window. */
  getBottomMaskHeight: (windowTop: number) => number;
  toImageCropRect: (windowTop: number) => ProfileBannerCropRect;
}

const clamp = (value: number, least: number, most: number) =>
  Math.min(Math.max(value, least), most);

/** The room for the photo on the crop screen. */
export const getProfileBannerSaveStageMaxHeight = (window: {
  windowHeight: number;
  insetTop: number;
  insetBottom: number;
}): number =>
  window.windowHeight -
  window.insetTop -
  window.insetBottom -
  PROFILE_BANNER_SAVE_BOTTOM_PADDING -
  PROFILE_BANNER_SAVE_HEADER_HEIGHT -
  PROFILE_BANNER_SAVE_BUTTON_BLOCK_HEIGHT -
  PROFILE_BANNER_SAVE_BOTTOM_GAP;

/** The window must fit, even where the stage then runs past the bottom of a short screen. */
export const getProfileBannerCropStageHeight = (maxHeight: number): number =>
  Math.max(PROFILE_BANNER_HEIGHT, maxHeight);

/** Lays the photo out on the stage and turns the place of the window into pixels of the photo. */
export function getProfileBannerCropGeometry({
  imageSize,
  screenWidth,
  stageHeight,
}: {
  imageSize: ImageSize;
  screenWidth: number;
  stageHeight: number;
}): ProfileBannerCropGeometry {
  const heightAtFullWidth = (imageSize.height / imageSize.width) * screenWidth;
  const displayHeight = Math.min(heightAtFullWidth, stageHeight);
  const displayWidth = screenWidth * (displayHeight / heightAtFullWidth);
  const imageLeft = (screenWidth - displayWidth) / 2;
  const imageTop = (stageHeight - displayHeight) / 2;

  const windowHeight = Math.min(PROFILE_BANNER_HEIGHT, displayHeight);
  const maxWindowTop = imageTop + displayHeight - windowHeight;
  const clampWindowTop = (top: number) => clamp(top, imageTop, maxWindowTop);

  return {
    displayWidth,
    displayHeight,
    imageLeft,
    imageTop,
    windowWidth: screenWidth,
    windowHeight,
    initialWindowTop: (imageTop + maxWindowTop) / 2,
    minWindowTop: imageTop,
    maxWindowTop,
    clampWindowTop,
    getBottomMaskHeight: (top) => Math.max(0, stageHeight - clampWindowTop(top) - windowHeight),
    // The window is as wide as the stage, so the banner keeps the photo's full width.
    toImageCropRect(top) {
      const scale = imageSize.height / displayHeight;
      const originY = clamp(
        Math.round((clampWindowTop(top) - imageTop) * scale),
        0,
        imageSize.height - 1,
      );
      const height = clamp(Math.round(windowHeight * scale), 1, imageSize.height - originY);
      return { originX: 0, originY, width: imageSize.width, height };
    },
  };
}
