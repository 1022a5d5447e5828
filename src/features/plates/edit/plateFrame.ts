import { getFoodPhotoFrameHeight } from '#/ui/photos/foodPhoto';

/** Screens that show one photo large: their header, and what they keep free around the photo. */
export const FULLSCREEN_MODAL_HEADER_ROW_PX = 48;
export const PLATE_IMAGE_MODAL_BOTTOM_OVERLAY_PX = 64;
export const LIGHTBOX_IMAGE_EXTRA_TOP_INSET_PX = 20;
export const LIGHTBOX_IMAGE_EXTRA_BOTTOM_INSET_PX = 20;
export const LIGHTBOX_IMAGE_EXTRA_VERTICAL_COMPRESSION_PX = 40;

export const EDITOR_PADDING = { top: 21, bottom: 16 };
const TOGGLES_AND_BUTTON = 172;
const GAPS = 32;
const SIDE_MARGINS = 76;
const SMALLEST_ROOM = 120;

type Window = { width: number; height: number };

/** The photo in the editor: as wide as fits, and always upright three to four. */
export function editorFrame(window: Window, insets: { top: number; bottom: number }): Window {
  const taken =
    insets.top +
    insets.bottom +
    EDITOR_PADDING.top +
    EDITOR_PADDING.bottom +
    FULLSCREEN_MODAL_HEADER_ROW_PX +
    TOGGLES_AND_BUTTON +
    GAPS +
    LIGHTBOX_IMAGE_EXTRA_VERTICAL_COMPRESSION_PX;
  const room = Math.max(window.height - taken, SMALLEST_ROOM);
  const width = window.width - SIDE_MARGINS;
  const height = Math.min(getFoodPhotoFrameHeight(width), room);
  return { width: (height * width) / getFoodPhotoFrameHeight(width), height };
}
