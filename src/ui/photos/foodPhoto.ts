/** Photos of dishes are kept as they were taken. */
export const FOOD_PHOTO_PICKER_IMAGE_QUALITY = 1;

/** Dishes are shown upright, three wide and four high. */
export const getFoodPhotoFrameHeight = (width: number): number => width / 0.75;

const WIDEST_SHARE = 0.65;

/** As wide as a phone; a wide window would show no more than a strip of the dish. */
export function foodPhotoFrame(window: { width: number; height: number }) {
  const width = Math.min(window.width, window.height * WIDEST_SHARE);
  return { width, height: getFoodPhotoFrameHeight(width) };
}
