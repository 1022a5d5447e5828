/** The banner is as high on every screen. */
export const PROFILE_BANNER_HEIGHT = 321;
/** The height for which the fade is drawn. */
export const PROFILE_BANNER_REFERENCE_HEIGHT = 321;
export const PROFILE_BANNER_FADE_START_Y = 143;
export const PROFILE_BANNER_FADE_HEIGHT = 178;
/** From top to bottom: the banner melts into the page. */
export const PROFILE_BANNER_BOTTOM_FADE_COLORS = ['rgba(255, 255, 255, 0)', '#FFFFFF'] as const;
/** How far the card below is pulled up over the banner. */
export const PROFILE_BANNER_CARD_OVERLAP = 158;

export const PROFILE_BANNER_ADD_BUTTON_SIZE = 48;
export const PROFILE_BANNER_ADD_BUTTON_TOP_RATIO = 0.27;

export const PROFILE_BANNER_OVERLAY_TOP_INSET = 12;
export const PROFILE_BANNER_OVERLAY_BOTTOM_PADDING = 12;
export const PROFILE_BANNER_OVERLAY_BUTTON_SIZE = 36;
/** With its line at the bottom. */
export const getProfileBannerOverlayHeight = (insetTop: number): number =>
  insetTop +
  PROFILE_BANNER_OVERLAY_TOP_INSET +
  PROFILE_BANNER_OVERLAY_BUTTON_SIZE +
  PROFILE_BANNER_OVERLAY_BOTTOM_PADDING +
  1;
/** Scrolled this far, the floating header is opaque. */
export const PROFILE_BANNER_STICKY_HEADER_ANIMATION_END = 44;
/** How far its title rises meanwhile. */
export const PROFILE_BANNER_HEADER_TITLE_TRAVEL = 32;

export const PROFILE_BANNER_ROUND_BUTTON_BORDER = {
  borderWidth: 1,
  borderStyle: 'solid',
  borderColor: '#EBEBEB',
} as const;
export const PROFILE_BANNER_ROUND_BUTTON_SHADOW = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 6 },
  shadowOpacity: 1 / 17,
  shadowRadius: 16,
  elevation: 6,
} as const;

export const PROFILE_BANNER_PICKER_QUALITY = 1;

/** Over the parts of the photo that the banner won't show. */
export const PROFILE_BANNER_SAVE_MASK_COLOR = 'rgba(255, 255, 255, 0.65)';
export const PROFILE_BANNER_SAVE_HEADER_HEIGHT = 56;
export const PROFILE_BANNER_SAVE_BUTTON_BLOCK_HEIGHT = 52;
/** Between the stage and the button. */
export const PROFILE_BANNER_SAVE_BOTTOM_GAP = 24;
/** Under the button, above the safe area. */
export const PROFILE_BANNER_SAVE_BOTTOM_PADDING = 16;

export const getProfileBannerHeight = (): number => PROFILE_BANNER_HEIGHT;

export const getProfileBannerAddButtonTop = (height: number): number =>
  Math.round(height * PROFILE_BANNER_ADD_BUTTON_TOP_RATIO);

/** Where the white fade lies on a banner of that height. */
export const getProfileBannerFade = (height: number) => {
  const scale = height / PROFILE_BANNER_REFERENCE_HEIGHT;
  return {
    top: Math.round(PROFILE_BANNER_FADE_START_Y * scale),
    height: Math.round(PROFILE_BANNER_FADE_HEIGHT * scale),
  };
};

/** What is stored may be anything; only a text with content is an address. */
export const normalizeProfileBannerUrl = (value: unknown): string | null =>
  (typeof value === 'string' && value.trim()) || null;

export const getVisitorProfileBannerUrl = normalizeProfileBannerUrl;

export const shouldShowVisitorProfileBanner = (value: unknown): boolean =>
  getVisitorProfileBannerUrl(value) !== null;
