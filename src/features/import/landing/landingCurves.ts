/** One run of the highlight on a card that has just arrived. */
export const POST_IMPORT_HIGHLIGHT_TOTAL_MS = 4000;

// The run's four phases, as parts of it: corners in, picture in, picture out, corners out.
export const POST_IMPORT_PHASE_ROUND_IN_END = 0.25;
export const POST_IMPORT_PHASE_ZOOM_IN_END = 0.5;
export const POST_IMPORT_PHASE_ZOOM_OUT_END = 0.75;
const PHASE = 0.25;

export const POST_IMPORT_CARD_BORDER_RADIUS = 12;
export const POST_IMPORT_CARD_REST_BORDER_RADIUS = POST_IMPORT_CARD_BORDER_RADIUS;
export const POST_IMPORT_CARD_PEAK_BORDER_RADIUS = 32;
export const POST_IMPORT_IMAGE_ZOOM_MAX = 1.05;
export const POST_IMPORT_HIGHLIGHT_BORDER_COLOR = '#FF5059';
export const POST_IMPORT_HIGHLIGHT_GLOW_EDGE_COLOR = 'rgba(223, 117, 228, 0.3)';

/** How long the import overlay takes to fade away. */
export const POST_IMPORT_LOADING_DISMISS_FADE_MS = 380;

export function postImportEaseInOut(t: number): number {
  'worklet';
  if (t <= 0) return 0;
  if (t >= 1) return 1;
  return t < 0.5 ? 4 * t ** 3 : 1 - (2 - 2 * t) ** 3 / 2;
}

/** How far the corners are round, from 0 to 1. */
export function postImportRoundProgress(progress: number): number {
  'worklet';
  if (progress <= POST_IMPORT_PHASE_ZOOM_OUT_END) return postImportEaseInOut(progress / PHASE);
  return 1 - postImportEaseInOut((progress - POST_IMPORT_PHASE_ZOOM_OUT_END) / PHASE);
}

/** How far the picture is zoomed in, from 0 to 1. */
export function postImportZoomProgress(progress: number): number {
  'worklet';
  if (progress <= POST_IMPORT_PHASE_ZOOM_IN_END) {
    return postImportEaseInOut((progress - POST_IMPORT_PHASE_ROUND_IN_END) / PHASE);
  }
  return 1 - postImportEaseInOut((progress - POST_IMPORT_PHASE_ZOOM_IN_END) / PHASE);
}

export function postImportAnimatedBorderRadius(progress: number): number {
  'worklet';
  const growth = POST_IMPORT_CARD_PEAK_BORDER_RADIUS - POST_IMPORT_CARD_REST_BORDER_RADIUS;
  return POST_IMPORT_CARD_REST_BORDER_RADIUS + growth * postImportRoundProgress(progress);
}
