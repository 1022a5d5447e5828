import { Dimensions, PixelRatio, type ScaledSize, useWindowDimensions } from 'react-native';

/** The phone that every screen is drawn for. */
export const BASE_WIDTH = 428;
export const BASE_HEIGHT = 931;

const TABLET_CONTENT_WIDTH = 600;

/** How sizes of the design phone turn into sizes of the given window. */
export function scalingFor(window: Pick<ScaledSize, 'width' | 'height'>) {
  const isTablet = window.width > 768;
  const scaleWidth = (isTablet ? TABLET_CONTENT_WIDTH : window.width) / BASE_WIDTH;
  const scaleHeight = window.height / BASE_HEIGHT;
  return {
    scaleWidth,
    scaleHeight,
    isTablet,
    rWidth: (width: number) => PixelRatio.roundToNearestPixel(width * scaleWidth),
    rHeight: (height: number) => PixelRatio.roundToNearestPixel(height * scaleHeight),
  };
}

const windowAtStart = Dimensions.get('window');

/** Fixed at start: these don't follow a rotation or a split screen. `useResponsive` does. */
export const { isTablet, rWidth, rHeight } = scalingFor(windowAtStart);

export function useResponsive() {
  return scalingFor(useWindowDimensions());
}

/** The size of a spacer, which grows with the full window, on tablets too. */
export function spacerSize(
  { width = 0, height = 0 }: { width?: number; height?: number },
  window: Pick<ScaledSize, 'width' | 'height'> = windowAtStart,
) {
  const twoDecimals = (size: number) => Math.round(size * 100) / 100;
  return {
    width: twoDecimals((width / BASE_WIDTH) * window.width),
    height: twoDecimals((height / BASE_HEIGHT) * window.height),
  };
}

export const IS_TABLET = isTablet;
export const SCREEN_WIDTH = isTablet ? TABLET_CONTENT_WIDTH : windowAtStart.width;
export const SMALL_SCREEN_HEIGHT = 700;
export const STACK_NAVI_HEADER_SIDE_WIDTH = 54;
export const STACK_NAVI_HEADER_HEIGHT = 60;
export const CUSTOM_HEADER_HEIGHT = 72;
export const BOTTOM_TAB_HEIGHT = 60;
export const EXTRA_PADDING_BOTTOM = 160;
