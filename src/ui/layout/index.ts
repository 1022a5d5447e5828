export { isAndroid, isIos } from './device';
export { SafeAreaContainerView } from './SafeAreaContainerView';
export { StyledHeader } from './StyledHeader';
export { StyledLine } from './StyledLine';
export { StyledPadding } from './StyledPadding';
export { StyledVerticalLine } from './StyledVerticalLine';
export { getSafeAreaBottom, getSafeAreaTop } from './safeArea';
export {
  BASE_HEIGHT,
  BASE_WIDTH,
  BOTTOM_TAB_HEIGHT,
  CUSTOM_HEADER_HEIGHT,
  EXTRA_PADDING_BOTTOM,
  IS_TABLET,
  isTablet,
  rHeight,
  rWidth,
  SCREEN_WIDTH,
  SMALL_SCREEN_HEIGHT,
  STACK_NAVI_HEADER_HEIGHT,
  STACK_NAVI_HEADER_SIDE_WIDTH,
  useResponsive,
} from './scaling';
